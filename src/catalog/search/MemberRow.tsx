/*
 * Draws a single product of a bundle as a row and leaves the reaction to a tap to the caller.
 * `detailsOf` turns the product's type and counts into the second line, after `MemberRow` has
 * taken out the free lessons if the row is plain.
 */
import { capitaliseText } from "@/core/utils";
import type { ProductSummary } from "@/courses";
import { type Translate, useTranslation } from "@/i18n";
import { CourseType } from "@/ui-mobile/enums";
import { ListItems } from "@/ui-mobile/lists";
import { bulletCharacter } from "@/ui-mobile/theme";

const separator = ` ${bulletCharacter} `;

/**
 * The counts that appear depend on the type: lessons for a course, none for a test, tests for a
 * series. `MemberList` builds this text with its own function, so a change of wording here does
 * not reach its rows.
 */
function detailsOf({ courseType, ...counts }: ProductSummary, t: Translate<"product">): string {
  if (courseType === CourseType.TELEGRAM) return t("common:telegram");
  const free = counts.trialLessonCount
    ? `${counts.trialLessonCount} ${capitaliseText(t("product:free"))}`
    : "";
  // The fallback after `??` serves the types without an entry. A series with 12 tests gets two
  // parts, its name and the 12 with the plural of the test label.
  const kind = {
    [CourseType.COURSE]: [t("common:course"), `${counts.lessonCount} ${t("product:lessons")}`],
    [CourseType.TEST]: [t("common:mockTest")],
  }[courseType as number] ?? [t("common:series"), `${counts.testCount} ${t("common:mockTest_plural")}`];
  return [...kind, free].filter(Boolean).join(separator);
}

interface MemberRowProps {
  member: ProductSummary;
  /** Says nothing of free lessons, and shows the school's own picture where the product has none. */
  isPlain?: boolean;
  onPress: () => unknown;
}

/** A product of a bundle. */
export function MemberRow({ member, isPlain, onPress }: MemberRowProps) {
  const { t } = useTranslation("product");
  // An empty image address counts as missing, because `||` is used. Without `isPlain` the picture
  // source is then null.
  return (
    <ListItems
      supportedVisualType="large-thumbnail"
      supportedVisualSource={member.courseImageUrl || (isPlain ? "featuregraphics" : null)}
      primaryText={member.courseTitle}
      numberOfLines={2}
      secondaryText={detailsOf(isPlain ? { ...member, trialLessonCount: 0 } : member, t)}
      dividerOptions={{ variant: "full-bleed" }}
      onPress={onPress}
    />
  );
}
