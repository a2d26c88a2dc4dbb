import { firstBundles } from "@/app/store/bundles";
import { laterBundles } from "@/app/store/laterBundles";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { composeStore } from "@/core/store";
import { courseAnalyticsActions, coursesActions } from "@/courses";
import { ratio } from "./measure";

const FIRST = 1001;
/** Courses with limited play time, of which each report keeps a record. */
const LIMITED = 5;
const REPORTS = 200;

const course = (id: number) => ({
  id,
  course_type: 1,
  title: "Mosses",
  seo_title: `mosses-${id}`,
  is_bought: true,
  enc_key: "k",
  total_allocated_time: id < FIRST + LIMITED ? 36000 : 0,
  current_time: new Date().toISOString(),
  sections: [{ id: 3, title: "Seeing" }],
  lessons: Array.from({ length: 50 }, (_, index) => ({ id: index + 1, section_id: 3, lesson_type: 1 })),
});

function holding(count: number) {
  const store = composeStore([...firstBundles({}), ...laterBundles()]);
  for (let id = FIRST; id < FIRST + count; id++)
    store.dispatch({ type: coursesActions.COURSE_FETCH_SUCCESS, courseId: id, response: course(id) });
  return store;
}

const report = {
  courseId: FIRST,
  lessonId: 1,
  fileId: 5,
  timeWatched: 1,
  mediaType: 1,
  hasCourseTimeRestriction: true,
  currentPosition: { currentSlide: 0, currentVideoTime: 12 },
};

/** What the player tells every few seconds, with 500 courses held, against 5. */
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
