/*
 * Renders one pressable card for the current course, or nothing. Everything comes from the shared
 * view: the course, its entry in the price map and the facts that decide whether the card appears.
 * A press leaves through the view's callbacks, so the component keeps no state of its own.
 */
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { ListItems } from "@/ui-mobile/lists";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { SubscriptionsView } from "../plans/useSubscriptions";

/**
 * Offers the course that the learner viewed before opening the plans, if the school also sells courses without a plan.
 */
export function SingleCoursePurchase({ data, callbacks }: SubscriptionsView) {
  const { t } = useTranslation("subscription");
  const colors = useKittenTheme();
  const { currentCourseId: courseId, currentCourseDetails: course, customerConfig } = data;
  // This can be undefined if the map has no price for the course, which the check below covers.
  // With an actual price of 600 and a discount price of 0, the card shows the localized actual
  // price.
  const price = data.pricing[courseId];
  const isSoldAlone = customerConfig.pricing_model === SCHOOL_PRICING_MODELS.COMBINED_TYPE;
  const isHeld = data.isCurrentCourseAvailableInPurchasedPlans;
  // The hooks run above this return because React needs the same hooks on each render. An actual
  // price of 0 hides the card too.
  if (!course || isHeld || !isSoldAlone || !price?.actualPrice) return null;
  const open = () => callbacks.navigateToCourseDetails({ templateVariant: "coursePurchase", courseId });
  return (
    <>
      <Text category="h6" role="heading">
        {t("buyThisCourseOnly")}
      </Text>
      <ListItems
        listItemType="two-line"
        supportedVisualType="large-thumbnail"
        supportedVisualSource={course.courseImageUrl}
        primaryText={course.courseTitle}
        secondaryText={price.discountPrice ? price.localizedDiscountPrice : price.localizedActualPrice}
        metaDataType="icon"
        metaDataOptions={{ iconName: iconConstants.right, onPress: open }}
        dividerOptions={{ shouldNotHaveDivider: true }}
        customBackgroundColor={colors["background-basic-color-1"]}
        customCardStyle={[styles.card, { borderColor: colors["border-basic-color-4"] }]}
        onPress={open}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8, paddingHorizontal: 12, overflow: "hidden" },
});
