/*
 * Checks which details `constructMoreViewData` returns as `courseData`, and its defaults for an
 * empty store.
 */
import type { CourseDetails } from "@/courses";
import { constructMoreViewData } from "./moreViewData";

const course = { courseId: 1, courseType: 1 } as CourseDetails;
/**
 * This type has to count as `CourseType.BUNDLE`; otherwise the case with only a bundle would
 * return null.
 */
const bundle = { courseId: 2, courseType: 3 } as CourseDetails;

test("uses the bundle if there is no course, and null if there is neither", () => {
  expect(constructMoreViewData({})).toMatchObject({
    courseData: null,
    recentlyAddedLessonsData: [],
    recentlyAddedLessonsDataFetchStatus: null,
    isCourseReviewFetchFailedOrEmptyData: true,
  });
  expect(constructMoreViewData({ currentBundleDetails: bundle }).courseData).toBe(bundle);
  expect(
    constructMoreViewData({ currentCourseDetails: course, currentBundleDetails: bundle }).courseData,
  ).toBe(course);
});
