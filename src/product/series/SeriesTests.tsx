/*
 * Draws the tests of a series by section, leaving the arrangement to `TestSeriesSyllabus` and
 * supplying the functions that draw a section and a test. For each test, `onHandleTakeTest`
 * receives the lesson, the course and two alert functions, and returns the offer that the card
 * displays.
 */
import { memo } from "react";
import type { CourseDetails, Lesson } from "@/courses";
import { type TextKey, useTranslation } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { useRedrawAt } from "../layout/useRedrawAt";
import type { LearningCallbacks, ProductViewProps } from "../page/model";
import { SeriesSectionCard } from "../test-cards/SeriesSectionCard";
import { SeriesTestCard } from "../test-cards/SeriesTestCard";
import { TestSeriesSyllabus } from "../test-cards/TestSeriesSyllabus";

/** Returns a function that tells the learner in an alert why the test isn't available. */
function useQuestion(title: TextKey<"product">, message: TextKey<"product">) {
  const { t } = useTranslation("product");
  // Calling the hook shows nothing yet. The alert appears when the returned function is called.
  return () => alerts.alert(t(title), t(message), [{ text: t("oK") }], { cancelable: true });
}

interface TestRowProps {
  lesson: Lesson;
  course: CourseDetails;
  isBought: boolean;
  onHandleTakeTest: LearningCallbacks["testSeriesCallbacks"]["onHandleTakeTest"];
}

/** A test with its available actions. It is memoized, so that other changes on the page don't re-render it. */
const TestRow = memo(({ lesson, course, isBought, onHandleTakeTest }: TestRowProps) => {
  const { t } = useTranslation();
  const askToEnrol = useQuestion("enrollQuestion", "enrollToAccessTest");
  const askToBuy = useQuestion("buyQuestion", "buyToAccessTest");
  // A lesson without `mockTestId` is looked up under 0, so `test` can be undefined and its dates
  // are read with `?.`.
  const test = course.mockTests.mockTestDetails[lesson.mockTestId ?? 0];
  // A memoized row doesn't render again merely because time passes, so the start and end of the
  // test have to trigger it. Otherwise a scheduled test would still look scheduled after its
  // start.
  useRedrawAt([test?.scheduleStartDate, test?.scheduleEndDate]);
  // Runs during rendering, not on a press, so each redraw works out the offer again.
  const offer = onHandleTakeTest({
    renderData: lesson,
    courseDetails: course,
    t,
    enrollQuestionAlertCallback: askToEnrol,
    buyQuestionAlertCallback: askToBuy,
  });
  return <SeriesTestCard lesson={lesson} mockTests={course.mockTests} isBought={isBought} offer={offer} />;
});

export function SeriesTests({ data, callbacks }: ProductViewProps) {
  const { courseData, courseAccessData } = data;
  // `onHandleTakeTest` is handed to `TestRow` unwrapped. A new arrow function around it would be a
  // changed prop on each render and defeat the memoization.
  const { onHandleTakeTest, onLoadTestSeriesList } = callbacks.testSeriesCallbacks;
  const course = courseData.courseDetails;
  if (!course) return null;
  return (
    <TestSeriesSyllabus
      sections={courseData.currentCourseSections}
      lessons={courseData.currentCourseLessons}
      currentSectionId={courseData.currentCourseSectionId}
      wantedTestId={courseData.wantedLessonId}
      drawTest={(lesson) => (
        <TestRow
          lesson={lesson}
          course={course}
          isBought={courseAccessData.isCoursePurchased}
          onHandleTakeTest={onHandleTakeTest}
        />
      )}
      drawSection={(section, index, isOpen, toggle) => (
        <SeriesSectionCard
          section={section}
          index={index}
          counts={onLoadTestSeriesList(section, course)}
          isOpen={isOpen}
          onSectionSelected={toggle}
        />
      )}
    />
  );
}
