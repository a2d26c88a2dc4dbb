import { fetchStatus, navigatorScreens } from "@/core/constants";
import { CourseType } from "@/core/enums";
import type { NavigationChange, SomeParams } from "@/navigation";
import { placeHolderCourseId } from "../../constants";
import { toFetchAgain } from "./entries";
import { toAccessingLesson } from "./lessonState";
import type { CoursesData } from "./state";
import { type NamedProduct, setCourseIdAndBundleId } from "./titles";

const screens = navigatorScreens;

/**
 * Screens of a product. Going back from one of them closes the product, except when it leads to
 * `STAYING_SCREENS`.
 */
const PRODUCT_SCREENS: readonly (string | null)[] = [
  screens.COURSE_DETAILS,
  screens.LESSON_PLAYER,
  screens.BATCH_DASHBOARD,
  screens.BATCH_SCHEDULE,
  screens.BATCH_CONTENT,
  screens.BATCH_DISCUSSION_CIRCLE,
  screens.CHECKOUT,
];
const STAYING_SCREENS: readonly string[] = [
  screens.COURSE_DETAILS,
  screens.LESSON_PLAYER,
  screens.COURSE_ANALYTICS,
  screens.SUBSCRIPTIONS,
  screens.NOTES,
  screens.DISCUSSION,
];
/** These screens show a single slide of the open lesson, so the product and the lesson stay open. */
const SLIDE_SCREENS: readonly (string | null)[] = [
  screens.STANDALONE_PDF_PLAYER,
  screens.STANDALONE_STH_PLAYER,
];

/** Reads the product and the lesson from route parameters. */
function readRoute({ params }: NavigationChange) {
  const idOf = (name: keyof SomeParams) => Number(params[name]) || 0;
  const textOf = (name: keyof SomeParams) => {
    const value = params[name];
    return typeof value === "string" ? value : "";
  };
  const courseId = idOf("courseId");
  const bundleId = idOf("bundleId") || idOf("batchId");
  const titles = [textOf("productSeo"), textOf("subProductSeo")] as const;
  const isByTitle = courseId === placeHolderCourseId || (!courseId && !bundleId && titles.some(Boolean));
  return {
    bundleId,
    /** The placeholder id if the route has only the product's name. */
    courseId: isByTitle ? placeHolderCourseId : courseId,
    isFromBundle: Boolean(courseId && bundleId),
    /** The route is about a bundle, and not about a course in it. */
    isBundleAlone: Boolean(bundleId && !courseId && !titles[1]),
    isByTitle,
    productSeo: titles[0] || null,
    subProductSeo: titles[1] || null,
    courseType: idOf("courseType") as CourseType | 0,
    analyticsSectionId: idOf("testSeriesAnalyticsSectionId"),
    lesson: toAccessingLesson({
      sectionId: params.sectionId,
      lessonId: params.lessonId,
      autoScrollLessonTs: params.autoScrollLessonTs,
      initialSlideIdx: params.initialSlideIdx,
      initialSlideSeekPos: params.initialSlideSeekPos,
    }),
  };
}
type Route = ReturnType<typeof readRoute>;

/** Marks a pending or failed name lookup as done, because its result isn't needed any more. */
const forgetLookUp = ({ seoToIdFetchStatus: status }: CoursesData) =>
  status === fetchStatus.IN_PROGRESS || status === fetchStatus.FAILED ? fetchStatus.SUCCESS : status;

const leaveProduct = (state: CoursesData): CoursesData => ({
  ...state,
  seoToIdFetchStatus: forgetLookUp(state),
  currentCourseId: 0,
  currentCourseSeo: null,
  currentBundleId: 0,
  currentBundleSeo: null,
  currentCourseAccessBundleId: 0,
  updateLeaderBoardStatus: fetchStatus.IDLE,
});

/** Returns the names of the open course and the open bundle, according to the route parameters. */
function titlesInView(
  { courseType, isBundleAlone, productSeo, subProductSeo }: Route,
  { currentCourseSeo }: CoursesData,
) {
  const isBundle = courseType === CourseType.BUNDLE || courseType === CourseType.BATCH;
  return {
    currentCourseSeo: isBundle || isBundleAlone ? null : (subProductSeo ?? productSeo ?? currentCourseSeo),
    currentBundleSeo: courseType && !isBundle ? null : productSeo,
  };
}

/**
 * Returns the products whose names are in the route, if all of them are loaded. In this case, the ids of the products
 * don't have to be fetched.
 */
function findByTitle({ coursesDetails }: CoursesData, { productSeo, subProductSeo }: Route): NamedProduct[] {
  const titles = [productSeo, subProductSeo].filter((title) => title !== null);
  const loaded = Object.values(coursesDetails).flatMap(({ courseDetails }) => courseDetails ?? []);
  const found = titles.flatMap(
    (title) => loaded.find(({ courseSeoTitle }) => courseSeoTitle === title) ?? [],
  );
  if (found.length < titles.length) return [];
  return found.map(({ courseId, courseType, courseSeoTitle }) => ({
    id: courseId,
    course_type: courseType,
    seo_title: courseSeoTitle,
  }));
}

/**
 * If a route has only product names, their ids have to be fetched, unless the learner goes back to products
 * that are still loaded.
 */
function resolveTitles(next: CoursesData, route: Route, isForward: boolean): CoursesData {
  if (!route.isByTitle)
    return route.courseId || route.bundleId ? { ...next, seoToIdFetchStatus: forgetLookUp(next) } : next;
  const known = isForward ? [] : findByTitle(next, route);
  if (!known.length) return { ...next, currentCourseId: 0, seoToIdFetchStatus: fetchStatus.IDLE };
  const inView = setCourseIdAndBundleId(known, { currentCourseId: 0, currentBundleId: route.bundleId });
  return { ...next, ...inView, seoToIdFetchStatus: fetchStatus.SUCCESS };
}

function enterProduct(state: CoursesData, route: Route, isForward: boolean): CoursesData {
  const { courseId, courseType, lesson } = route;
  const opened = state.currentAccesingLessons;
  // Going back returns to the lesson that was open last, not to the lesson in the route parameters.
  const isLessonNamed = isForward || !(route.isByTitle || opened[courseId]);
  const next: CoursesData = {
    ...state,
    ...titlesInView(route, state),
    coursesDetails:
      courseId && isForward ? toFetchAgain(state.coursesDetails, courseId) : state.coursesDetails,
    currentCourseType: courseType || state.currentCourseType || undefined,
    currentProductType: courseType || state.currentProductType,
    isCurrentCourseFromBundle: route.isFromBundle,
    currentCourseId: courseId || (route.isBundleAlone ? 0 : state.currentCourseId),
    currentBundleId: route.bundleId,
    currentAccesingLessons:
      isLessonNamed && courseId && lesson.sectionId ? { ...opened, [courseId]: lesson } : opened,
    currentTestSeriesAnalyticsSectionId:
      route.analyticsSectionId || state.currentTestSeriesAnalyticsSectionId,
    updateLeaderBoardStatus: fetchStatus.IDLE,
    updateTelegramJoinLinkTimer: false,
  };
  return resolveTitles(next, route, isForward);
}

/** Updates which product and lesson are open when the screen changes. */
export function resetCourseBundleStateOnNavigationChanged(
  state: CoursesData,
  change: NavigationChange,
): CoursesData {
  const { currentScreen, prevScreen, isForwardNavigation: isForward = false } = change;
  const isBack = !isForward;
  if (SLIDE_SCREENS.includes(currentScreen) || (isBack && SLIDE_SCREENS.includes(prevScreen))) return state;
  if (isBack && PRODUCT_SCREENS.includes(prevScreen) && !STAYING_SCREENS.includes(currentScreen))
    return leaveProduct(state);
  return enterProduct(state, readRoute(change), isForward);
}
