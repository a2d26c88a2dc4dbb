/*
 * Calculates the next value of single members of the courses state from their current value, the
 * route's parameters and the screen. On screens that don't concern a member, its reducer mostly
 * returns the current value. The functions for product records take the whole map and return
 * either a changed copy or the same object if nothing has to change. Nothing here dispatches
 * actions or keeps state of its own.
 */
import {
  cacheRestoreState,
  fetchStatus,
  mixPanelEventNames,
  mixpanelEventProperties as names,
  navigatorScreens as screens,
} from "@/core/constants";
import { CourseType } from "@/core/enums";
import type { SomeParams } from "@/navigation";
import { placeHolderCourseId } from "../../constants";
import type { CourseDetails } from "../../models/product";
import { type Courses, changeEntry, freshCourse, noError } from "./entries";
import type { CoursesData } from "./state";

// Reducers for single members of the state. `navigationReset` updates the whole state when the screen
// changes.

type Screen = string | null;

/**
 * A `null` screen equals none of the names, so it counts as a screen without a product.
 */
const isOn = (screen: Screen, ...others: string[]) => others.includes(screen as string);
const showsProduct = (screen: Screen) =>
  isOn(screen, screens.COURSE_DETAILS, screens.LESSON_PLAYER, screens.TEST_ANALYTICS);
/**
 * The review screen updates the titles but not the bundle id, which follows `showsProduct` alone.
 */
const showsTitle = (screen: Screen) => showsProduct(screen) || isOn(screen, screens.COURSE_REVIEW);
/**
 * Route parameters may be text or missing: "12" gives 12, while `undefined`, "" and "abc" give 0.
 */
const numberOf = (value: unknown) => Number(value) || 0;

/**
 * Returning `IDLE` makes the name lookup due again. This happens on product screens if the route
 * has a name but no id, or if its course id is the placeholder, even when a bundle id is present.
 */
export function setSeoToIdFetchStatus(
  status: CoursesData["seoToIdFetchStatus"],
  { courseId, bundleId, productSeo, subProductSeo }: SomeParams,
  screen: Screen,
) {
  const isNamed = !courseId && !bundleId && Boolean(productSeo || subProductSeo);
  const isUnknown = isNamed || Number(courseId) === placeHolderCourseId;
  return showsProduct(screen) && isUnknown ? fetchStatus.IDLE : status;
}

export function setCurrentCourseId(current: number, courseId: unknown, screen: Screen): number {
  // This list is wider than `showsProduct`, but doesn't contain `TEST_ANALYTICS`, where the open
  // course therefore stays the same.
  const isFollowed = isOn(
    screen,
    screens.LESSON_PLAYER,
    screens.COURSE_DETAILS,
    screens.COURSE_DETAILS_SECTIONS,
    screens.COURSE_DETAILS_LESSONS,
    screens.NEWSFEED_EMBED_PLAYER,
    screens.ADD_REVIEW,
    screens.SUBSCRIPTIONS,
    screens.COURSE_ANALYTICS,
  );
  if (!isFollowed) return current;
  // The placeholder must not be stored as a real id. A missing id also gives 0, so following a
  // route without a course closes the previous one.
  return Number(courseId) === placeHolderCourseId ? 0 : numberOf(courseId);
}

/**
 * On a product screen a missing id gives 0. Opening a course without a bundle thus clears the
 * bundle of the previous route.
 */
const followId = (current: number, id: unknown, screen: Screen) =>
  showsProduct(screen) ? numberOf(id) : current;
export const setCurrentAnalyticsSectionId = followId;
export const setCurrentBundleId = followId;

/**
 * Unlike the ids, the kind is kept when the route doesn't contain one.
 */
export const setCurrentProductTypeOnNavigation = (current: number, type: unknown, screen: Screen) =>
  type && showsProduct(screen) ? Number(type) : current;

/**
 * The current value is ignored: the result is true only on a product screen whose route has both
 * ids, and false on other screens.
 */
export const setIsCurrentCourseFromBundle = (
  _current: boolean,
  courseId: unknown,
  bundleId: unknown,
  screen: Screen,
) => showsProduct(screen) && Boolean(numberOf(courseId) && numberOf(bundleId));

type Title = string | null;

/**
 * A route without a type leaves open whether its name belongs to a course or a bundle. In that
 * case both this function and `setCurrentBundleSeo` return the given title. With type 3, a bundle,
 * this one returns `null`.
 */
export function setCurrentCourseSeo(current: Title, title: Title, type: unknown, screen: Screen): Title {
  if (!showsTitle(screen)) return current;
  return Number(type) === CourseType.BUNDLE ? null : title || null;
}

export function setCurrentBundleSeo(current: Title, title: Title, type: unknown, screen: Screen): Title {
  if (!showsTitle(screen)) return current;
  return type && Number(type) !== CourseType.BUNDLE ? null : title || null;
}

/**
 * Resets the status of a product whose request failed, so that the product is fetched again. On screens that list
 * products, the status of a loaded product is reset, too.
 */
export function resetErrorAndFetchStatus(courses: Courses, id: number, screen: Screen): Courses {
  const course = courses[id];
  // Id 0 means that no product is open, so no record may be created for it.
  if (!id) return courses;
  if (!course) return { ...courses, [id]: freshCourse };
  const { IDLE, FAILED } = fetchStatus;
  // The conditions from here on are tried in order, and at most one reset is made in a call.
  if (course.courseDetails && isOn(screen, screens.STORE, screens.HOME, screens.VIEW_ALL))
    return changeEntry(courses, id, { fetchStatus: IDLE, cacheRestoreState: cacheRestoreState.NOT_RESTORED });
  if (course.courseAccessFetchStatus === FAILED)
    return changeEntry(courses, id, { courseAccessFetchStatus: IDLE, error: noError });
  // Returning the same object shows that nothing has changed.
  return course.fetchStatus === FAILED
    ? changeEntry(courses, id, { fetchStatus: IDLE, error: noError })
    : courses;
}

/**
 * Cached details count as loaded because of `SUCCESS`; `RESTORED` marks that they came from the
 * cache.
 */
export const restoreFromCache = (courses: Courses, courseDetails: CourseDetails, id: number): Courses =>
  changeEntry(courses, id, {
    courseDetails,
    cacheRestoreState: cacheRestoreState.RESTORED,
    fetchStatus: fetchStatus.SUCCESS,
  });

interface ProductList {
  data: { courses: { id: number }[] };
}

/** Adds an empty record for each product in the list that has none. */
export function createInitialCourseDetails(state: CoursesData, { data }: ProductList): CoursesData {
  // All new entries share the one `freshCourse` object, so records must be replaced and not
  // mutated.
  const fresh = Object.fromEntries(data.courses.map(({ id }) => [id, freshCourse]));
  // Existing records are spread last and win: with 12 loaded and a list of 12 and 13, only 13 gets
  // the empty record.
  return { ...state, coursesDetails: { ...fresh, ...state.coursesDetails } };
}

interface WatchedVideo {
  courseName?: string;
  bundleName?: string;
  lessonName?: string;
  sectionName?: string;
  isCourseFree?: boolean;
}

/** The analytics event for a watched video. Missing names are left out. */
export function getVideoWatchEventDetails({
  courseName,
  bundleName,
  lessonName,
  sectionName,
  isCourseFree,
}: WatchedVideo) {
  // Spreading an `undefined` or empty name adds no property. The course type is always sent, and
  // is "Paid" if `isCourseFree` is unknown.
  return {
    eventName: mixPanelEventNames.VIDEO_WATCHED,
    eventProperties: {
      ...(courseName && { [names.COURSE_NAME]: courseName }),
      ...(bundleName && { [names.BUNDLE_NAME]: bundleName }),
      ...(lessonName && { [names.LESSON_NAME]: lessonName }),
      ...(sectionName && { [names.SECTION_NAME]: sectionName }),
      [names.COURSE_TYPE]: isCourseFree ? names.COURSE_TYPE_FREE : names.COURSE_TYPE_PAID,
    },
  };
}
