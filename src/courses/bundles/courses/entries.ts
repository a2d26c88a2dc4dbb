import type { RequestFailure } from "@/core/app-state";
import { cacheRestoreState, fetchStatus } from "@/core/constants";
import type { Course, CourseDetails } from "../../models/product";
import type { Way } from "../../models/ways";
import { isHeld } from "../../status/ways";

// Changes of what is known of single products. Without details, none are made up: half a record passes for a product.

export type Courses = Record<number, Course>;

export const noError: RequestFailure = Object.freeze({ errorCode: 0, errorMessage: "" });

export const freshCourse: Course = Object.freeze({
  fetchStatus: fetchStatus.IDLE,
  courseAccessFetchStatus: fetchStatus.IDLE,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  error: noError,
  courseDetails: null,
});

export const changeEntry = (courses: Courses, id: number, change: Partial<Course>): Courses => ({
  ...courses,
  [id]: { ...(courses[id] ?? freshCourse), ...change },
});

/** Changes the details of a product that is loaded; gives the same record for any other. */
export function changeDetails(
  courses: Courses,
  id: number,
  change: (details: CourseDetails) => Partial<CourseDetails>,
): Courses {
  const details = courses[id]?.courseDetails;
  if (!details) return courses;
  return changeEntry(courses, id, { courseDetails: { ...details, ...change(details) } });
}

/** Coming forward to a product fetches it again, while what was known of it stays in view. */
export const toFetchAgain = (courses: Courses, id: number): Courses =>
  changeEntry(courses, id, {
    fetchStatus: fetchStatus.IDLE,
    courseAccessFetchStatus: fetchStatus.IDLE,
    cacheRestoreState: cacheRestoreState.NOT_RESTORED,
    error: noError,
  });

/** Every product is fetched again as soon as a page shows it, and what was known of it stays in view. */
export const fetchAllAgain = (courses: Courses): Courses =>
  Object.fromEntries(
    Object.entries(courses).map(([id, course]) => [id, { ...course, fetchStatus: fetchStatus.IDLE }]),
  );

export const setFetchProgress = (courses: Courses, id: number) =>
  changeEntry(courses, id, { fetchStatus: fetchStatus.IN_PROGRESS });

export const setCourseAccessDataFetchProgress = (courses: Courses, id: number) =>
  changeEntry(courses, id, { courseAccessFetchStatus: fetchStatus.IN_PROGRESS });

export const setFetched = (courses: Courses, courseDetails: CourseDetails): Courses =>
  changeEntry(courses, courseDetails.courseId, {
    fetchStatus: fetchStatus.SUCCESS,
    courseAccessFetchStatus: fetchStatus.IDLE,
    cacheRestoreState: cacheRestoreState.RESTORED,
    error: noError,
    courseDetails,
  });

/** An access answer counts while it is waited for: details that came meanwhile know better. */
export const setCourseAccessData = (courses: Courses, ways: Way[], id: number): Courses =>
  courses[id]?.courseAccessFetchStatus === fetchStatus.IN_PROGRESS
    ? changeEntry(courses, id, { courseAccessFetchStatus: fetchStatus.SUCCESS, ways })
    : courses;

export const setAccessDataError = (courses: Courses, id: number, error: RequestFailure): Courses =>
  changeEntry(courses, id, { courseAccessFetchStatus: fetchStatus.FAILED, error });

export const setError = (courses: Courses, id: number, error: RequestFailure): Courses =>
  changeEntry(
    changeDetails(courses, id, () => ({ isDirtyData: false })),
    id,
    { fetchStatus: fetchStatus.FAILED, error },
  );

/**
 * Where a fetch has failed, nothing is there that could be marked as old, yet it may be had now. What the learner holds
 * stays open; what they didn't hold may be theirs by now.
 */
function toDirty(course: Course): Course {
  if (course.courseDetails)
    return {
      ...course,
      courseDetails: { ...course.courseDetails, isDirtyData: true },
      ways: course.ways?.some(isHeld) ? course.ways : undefined,
    };
  return course.fetchStatus === fetchStatus.FAILED ? { ...course, fetchStatus: fetchStatus.IDLE } : course;
}

/** Has the products fetched again; those that nobody asked for yet stay unknown. */
export function setDirtyFlag(courses: Courses, ids: readonly number[] = []): Courses {
  const known = ids.filter((id) => courses[id]);
  return { ...courses, ...Object.fromEntries(known.map((id) => [id, toDirty(courses[id])])) };
}

export const clearCache = (courses: Courses): Courses =>
  Object.fromEntries(
    Object.entries(courses).map(([id, course]) => [
      id,
      {
        ...course,
        fetchStatus: fetchStatus.IDLE,
        courseAccessFetchStatus: fetchStatus.IDLE,
        courseDetails: null,
        ways: undefined,
      },
    ]),
  );
