/*
 * Shows the figures of a test series as a row, as a list and as an analytics panel. The row and
 * the list read the same `testSeriesStats`, while the panel gets values that the page's `helper`
 * calculates from the mock tests and sections of the course.
 */
import { capitaliseText } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { ProductStatsBoard } from "@/ui-mobile/product-page";
import { PointList } from "../layout/PointList";
import type { ProductViewProps } from "../page/model";
import { TestSeriesAnalytics } from "../test-cards/TestSeriesAnalytics";

/**
 * Used when there are no stats at all: the row then shows zeros and the list disappears.
 */
const none = { totalMocks: 0, totalMinutes: 0, totalQuestions: 0 };

/** The number of tests, the total time and the number of questions in one row. */
export function SeriesStats({ data, helper }: ProductViewProps) {
  const { t } = useTranslation("common");
  const { totalMocks, totalMinutes, totalQuestions } = data.courseData.testSeriesStats ?? none;
  return (
    <ProductStatsBoard
      value={{ one: totalMocks, two: totalMinutes, three: totalQuestions }}
      labels={{ one: t("mocks"), three: t("question_plural") }}
      getDisplayTimeInMinSec={helper.getDisplayTimeInMinSec}
    />
  );
}

/** The number of tests, the total time and the number of questions as a list. Values of 0 are left out. */
export function SeriesIncludes({ data }: ProductViewProps) {
  const { t } = useTranslation("product");
  const { totalMocks, totalMinutes, totalQuestions } = data.courseData.testSeriesStats ?? none;
  const points = [
    { text: t("common:mocks"), value: totalMocks },
    { text: capitaliseText(t("common:minute_plural")), value: totalMinutes },
    { text: capitaliseText(t("common:question_plural")), value: totalQuestions },
  ].filter(({ value }) => value);
  // Totals of 10, 0 and 50 leave two points. If all three are 0, the title is left out as well.
  return points.length ? <PointList title={t("thisCourseIncludes")} points={points} /> : null;
}

export function SeriesAnalytics({ data, callbacks, helper }: ProductViewProps) {
  const course = data.courseData.courseDetails;
  // `courseSections` is used only if the course has no `sections` object. An object with an empty
  // id list still takes precedence.
  const sections = course?.sections ?? data.courseData.courseSections;
  if (!course) return null;
  return (
    <TestSeriesAnalytics
      average={helper.calculateAvgPercent(course.mockTests)}
      completion={helper.getTestCompletionPercentage(sections)}
      counts={helper.getTestCountData(sections)}
      onHandleTestSeriesStatsButton={callbacks.testSeriesCallbacks.onHandleTestSeriesStatsButton}
    />
  );
}
