/*
 * Turns the figures of a course into a list of checked rows such as a lesson count or a number of
 * minutes. `factsOf` chooses the facts by course type and drops those without a value, and the
 * component translates and draws what is left. Course types without an entry in the table give an
 * empty list.
 */
import { View } from "react-native";
import { iconConstants } from "@/assets";
import { CourseType, ListItemTypes } from "@/core/enums";
import { capitaliseText } from "@/core/utils";
import { type TextKey, useTranslation } from "@/i18n";
import { ListItems } from "@/ui-mobile/lists";
import { useKittenTheme } from "@/ui-mobile/theme";
import { wide } from "../layout/ProductFrame";
import type { ProductPageData, ProductViewProps } from "../page/model";

/**
 * The value comes first because the filter looks only at it. The text is a translation key and
 * also serves as the key of the row, so it must not occur twice within one course type.
 */
type Fact = [value: number | string | undefined, text: TextKey];

function factsOf({ courseData }: ProductPageData, secondsToHours: (seconds: number) => string): Fact[] {
  const { courseDetails: course, testSeriesStats: series, courseTotalAllocatedTime: time } = courseData;
  const { mockTestIds = [], mockTestDetails = {} } = course?.mockTests ?? {};
  // A single test takes its facts from the first mock test of the course. Without mock tests this
  // is undefined, and so are the values read from it.
  const test = mockTestDetails[mockTestIds[0] ?? 0];
  // The entries for all three types are built on each call, whatever the course is. That is why
  // the values are read with `?.`: a test series has no single test to read from, for example.
  const facts: Partial<Record<CourseType, Fact[]>> = {
    [CourseType.COURSE]: [
      [course?.totalLessons, "common:lesson_plural"],
      [time && secondsToHours(time), "product:hoursOfWatchTime"],
    ],
    [CourseType.TEST_SERIES]: [
      [series?.totalMocks, "common:mocks"],
      [series?.totalMinutes, "common:minute_plural"],
      [series?.totalQuestions, "common:question_plural"],
    ],
    [CourseType.TEST]: [
      [test?.totalMarks, "product:mark_plural"],
      [test?.mockTestDuration, "common:minute_plural"],
      [test?.totalQuestions, "common:question_plural"],
    ],
  };
  // Both undefined and 0 are dropped, so a course with 0 lessons shows no lesson row. A missing
  // course gives an empty list.
  return (course && facts[course.courseType])?.filter(([value]) => value) ?? [];
}

/** List that tells how much content a course, a test or a test series has. */
export function IncludedFacts({ data, helper }: ProductViewProps) {
  const { t } = useTranslation();
  const color = useKittenTheme()["color-primary-500"];
  return (
    <View style={wide}>
      {factsOf(data, helper.secondsToHours).map(([value, text]) => (
        <ListItems
          key={text}
          disabled
          listItemType={ListItemTypes.ONE_LINE}
          primaryText={`${value} ${capitaliseText(t(text))}`}
          supportedVisualType="icon"
          supportedVisualSource={iconConstants.check}
          supportedVisualStyleColor={color}
          dividerOptions={{ variant: "full-bleed" }}
        />
      ))}
    </View>
  );
}
