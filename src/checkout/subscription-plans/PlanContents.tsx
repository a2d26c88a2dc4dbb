/*
 * Turns the contents of the current plan into pressable rows, using the shared counts and the
 * navigation callback of the subscription view.
 */
import { iconConstants } from "@/assets";
import { CourseType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { ListItems } from "@/ui-mobile/lists";
import { useKittenTheme } from "@/ui-mobile/theme";
import { countsOf } from "../plans/planFacts";
import type { SubscriptionsView } from "../plans/useSubscriptions";

/**
 * Shows how many courses, tests and test series the plan contains, with one row for each kind. A press on a row opens
 * the list of these products.
 */
export function PlanContents({ data, callbacks }: SubscriptionsView) {
  const { t } = useTranslation("common");
  const tint = useKittenTheme()["color-primary-500"];
  // Without a current plan, the empty object makes all counts 0, so no row is shown.
  const { currentSubscriptionDetails: plan = {} } = data;
  const { courseCount, testCount, testSeriesCount } = countsOf(plan);
  // Each entry holds the count, the label, the course type and the filter for the product list.
  // With 4 courses, 0 tests and 1 test series, the first and last entries become rows.
  const rows = [
    [courseCount, t("course_plural"), CourseType.COURSE, "course"],
    [testCount, t("mockTest_plural"), CourseType.TEST, "test"],
    [testSeriesCount, t("series_plural"), CourseType.TEST_SERIES, "testSeries"],
  ] as const;
  return rows.map(([count, kind, courseType, entityFilter]) => {
    // Used for the row and for its arrow icon, so both open the same list, limited to this plan by
    // its id and to one kind by the filter.
    const open = () =>
      callbacks.navigateToCourseDetails({
        backName: plan.title,
        bundleId: plan.id,
        templateVariant: "productList",
        courseType,
        entityFilter,
      });
    return count ? (
      <ListItems
        key={courseType}
        listItemType="one-line"
        supportedVisualType="icon"
        supportedVisualSource={iconConstants.check}
        supportedVisualStyleColor={tint}
        primaryText={`${count} ${kind}`}
        dividerOptions={{ variant: "full-bleed" }}
        metaDataType="icon"
        metaDataOptions={{ iconName: iconConstants.right, onPress: open }}
        onPress={open}
      />
    ) : null;
  });
}
