import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { composeStore } from "@/core/store";
import { courseAnalyticsActions } from "@/courses";
import { courseAnswer, lessonAnswer, productFetched } from "@/courses/testing/products";
import { ratio } from "./measure";

const FIRST = 1001;
/**
 * Number of courses with a play time limit. Each time the player reports progress, the app stores the rest of
 * the allowed play time for all of these courses.
 */
const LIMITED = 5;
const REPORTS = 200;

const course = (id: number) =>
  courseAnswer({
    id,
    seo_title: `mosses-${id}`,
    total_allocated_time: id < FIRST + LIMITED ? 36000 : 0,
    lessons: Array.from({ length: 50 }, (_, index) => lessonAnswer(index + 1)),
  });

function holding(count: number) {
  const store = composeStore([...firstBundles({}), ...laterBundles()]);
  for (let id = FIRST; id < FIRST + count; id++) store.dispatch(productFetched(course(id)));
  return store;
}

const report = {
  bundleId: 0,
  isTrial: false,
  courseId: FIRST,
  lessonId: 1,
  fileId: 5,
  timeWatched: 1,
  mediaType: 1,
  hasCourseTimeRestriction: true,
  currentPosition: { currentSlide: 0, currentVideoTime: 12 },
};

/**
 * Measures how long the store takes to process the player's regular progress report. Compares a learner who has 500
 * courses with a learner who has 5.
 */
export async function reportPlayTime() {
  replaceConfig({ customerConfig: { ...getCustomerConfig(), is_watchtime_restriction_enabled: true } });
  const [many, few] = [holding(500), holding(5)].map((store) => async () => {
    const start = performance.now();
    for (let count = 0; count < REPORTS; count++)
      store.dispatch({ type: courseAnalyticsActions.COURSE_TIME_CONSUMED, data: report });
    return performance.now() - start;
  });
  return ratio(many, few, 16);
}
