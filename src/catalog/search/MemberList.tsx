/*
 * Turns the products of a bundle into rows with a picture, a title and a line of details, and
 * passes a tap on to `onOpen`. The rows are returned as a plain array, so all of them are mounted
 * at once and scrolling is left to the parent.
 */
import { useWindowDimensions } from "react-native";
import { CourseType } from "@/core/enums";
import { capitaliseText } from "@/core/utils";
import type { ProductSummary } from "@/courses";
import { type Translate, useTranslation } from "@/i18n";
import { ListItems } from "@/ui-mobile/lists";
import { EmptyComponent } from "@/ui-mobile/states";
import { bulletCharacter, useTavoroCtx } from "@/ui-mobile/theme";

const separator = ` ${bulletCharacter} `;

/**
 * Builds the second line of a row. A course with 4 lessons, 2 of them free, gives "Course • 4
 * Lessons • 2 Free". With no free lessons the last part is an empty string, which the filter
 * removes together with its bullet.
 */
function detailsOf({ courseType, ...counts }: ProductSummary, t: Translate<"product">): string {
  if (courseType === CourseType.TELEGRAM) return t("common:telegram");
  const free = counts.trialLessonCount
    ? `${counts.trialLessonCount} ${capitaliseText(t("product:free"))}`
    : "";
  // Courses and tests are looked up by type. A type without an entry falls through to the series
  // text with its number of tests, so a new product type is described as a series until it gets an
  // entry here.
  const kind = {
    [CourseType.COURSE]: [t("common:course"), `${counts.lessonCount} ${t("product:lessons")}`],
    [CourseType.TEST]: [t("common:mockTest")],
  }[courseType as number] ?? [t("common:series"), `${counts.testCount} ${t("common:mockTest_plural")}`];
  return [...kind, free].filter(Boolean).join(separator);
}

interface MemberListProps {
  members: readonly ProductSummary[];
  /** Hides the number of free lessons, and shows the school's picture for products that have no picture. */
  isPlain?: boolean;
  onOpen: (type: CourseType, id: number, seoTitle: string | null, isDarkMode?: boolean) => unknown;
}

/** Lists products of a bundle: either all products, or those that match a search. */
export function MemberList({ members, isPlain, onOpen }: MemberListProps) {
  const { t } = useTranslation("product");
  const { height } = useWindowDimensions();
  const isDarkMode = Boolean(useTavoroCtx().isDarkMode);
  if (!members.length) return <EmptyComponent title={t("noContent")} style={{ height: height / 2 }} />;
  // The course id is the React key, so `members` must not hold the same id twice. For plain rows
  // the free count is set to 0 on a copy, which leaves the caller's product unchanged.
  return members.map((member) => (
    <ListItems
      key={member.courseId}
      supportedVisualType="large-thumbnail"
      supportedVisualSource={member.courseImageUrl || (isPlain ? "featuregraphics" : null)}
      primaryText={member.courseTitle}
      numberOfLines={2}
      secondaryText={detailsOf(isPlain ? { ...member, trialLessonCount: 0 } : member, t)}
      dividerOptions={{ variant: "full-bleed" }}
      onPress={() => onOpen(member.courseType, member.courseId, member.courseSeoTitle, isDarkMode)}
    />
  ));
}
