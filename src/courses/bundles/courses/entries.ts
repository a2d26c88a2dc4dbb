import type { RequestFailure } from "@/core/app-state";
import { cacheRestoreState, fetchStatus } from "@/core/constants";
import type { Course, CourseDetails } from "../../models/product";
import type { AccessWay } from "../../models/ways";
import { isHeld } from "../../status/ways";

// These functions update the state of single products. They never create `courseDetails`, because a partial record
// would be treated as a fully loaded product.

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

/** Changes the details of a product if they are loaded. Otherwise returns the same record. */
export function changeDetails(
  courses: Courses,
  id: number,
  change: (details: CourseDetails) => Partial<CourseDetails>,
): Courses {
  const details = courses[id]?.courseDetails;
  if (!details) return courses;
  return changeEntry(courses, id, { courseDetails: { ...details, ...change(details) } });
}

/** Marks a product as stale. Its page fetches it again, and the loaded details stay visible until then. */
export const toFetchAgain = (courses: Courses, id: number): Courses =>
  changeEntry(courses, id, {
    fetchStatus: fetchStatus.IDLE,
    courseAccessFetchStatus: fetchStatus.IDLE,
    cacheRestoreState: cacheRestoreState.NOT_RESTORED,
    error: noError,
  });

/**
 * Marks all products as stale. Each is fetched again when a page shows it, and its details stay visible until then.
 */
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

/** Ignores the response if the product was fetched again while the access request was pending. */
export const setCourseAccessData = (courses: Courses, ways: AccessWay[], id: number): Courses =>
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
 * Marks a product's details as stale. If a failed fetch has left no details, the fetch status is reset instead, so that
 * the product is fetched again. `ways` is cleared unless it contains full access, because the learner may have gained
 * access in the meantime.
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

/** Marks the given products as stale. Products that were never requested are left out. */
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
