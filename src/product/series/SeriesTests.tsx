import type { Lesson } from "@/courses";
import { type TextKey, useTranslation } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { SeriesSectionCard, SeriesTestCard, TestSeriesSyllabus } from "@/ui-mobile/test-series";
import { useRedrawAt } from "../layout/useRedrawAt";
import type { ProductViewProps } from "../page/model";

/** Says what is missing for a test. */
function useQuestion(title: TextKey<"product">, message: TextKey<"product">) {
  const { t } = useTranslation("product");
  return () => alerts.alert(t(title), t(message), [{ text: t("oK") }], { cancelable: true });
}

/** The tests of a series by section, with what can be done with each. */
export function SeriesTests({ data, callbacks }: ProductViewProps) {
  const { t } = useTranslation();
  const { courseData, courseAccessData } = data;
  const { onHandleTakeTest, onLoadTestSeriesList } = callbacks.testSeriesCallbacks;
  const askToEnrol = useQuestion("enrollQuestion", "enrollToAccessTest");
  const askToBuy = useQuestion("buyQuestion", "buyToAccessTest");
  const course = courseData.courseDetails;
  const tests = Object.values(course?.mockTests.mockTestDetails ?? {});
  useRedrawAt(tests.flatMap((test) => [test.scheduleStartDate, test.scheduleEndDate]));
  if (!course) return null;
  const drawTest = (lesson: Lesson) => (
    <SeriesTestCard
      key={lesson.id}
      lesson={lesson}
      mockTests={course.mockTests}
      isBought={courseAccessData.isCoursePurchased}
      offer={onHandleTakeTest({
        renderData: lesson,
        courseDetails: course,
        t,
        enrollQuestionAlertCallback: askToEnrol,
        buyQuestionAlertCallback: askToBuy,
      })}
    />
  );
  return (
    <TestSeriesSyllabus
      sections={courseData.currentCourseSections}
      lessons={courseData.currentCourseLessons}
      currentSectionId={courseData.currentCourseSectionId}
      drawTest={drawTest}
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
