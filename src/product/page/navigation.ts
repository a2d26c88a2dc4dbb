import { navigatorScreens as screens } from "@/core/constants";
import { CourseType } from "@/core/enums";
import type { ProductParams, RouteId } from "@/courses";
import { navigate, push, replace } from "@/navigation";

export const navigateToSignIn = () => navigate(screens.SIGNIN);
export const navigateToSegments = () => navigate(screens.SEGMENT, { isFromProfile: false });
export const navigateToSubscriptions = (courseId: number) => navigate(screens.SUBSCRIPTIONS, { courseId });

export function navigateToLessonPlayer(
  lesson: RouteParams[typeof screens.LESSON_PLAYER],
  isReplacing = false,
): void {
  const go = isReplacing ? replace : navigate;
  go(screens.LESSON_PLAYER, lesson);
}

export const navigateToTestPlayer = (test: RouteParams[typeof screens.TEST_PLAYER]) =>
  navigate(screens.TEST_PLAYER, test);
export const navigateToTestAnalytics = (series: RouteParams[typeof screens.TEST_ANALYTICS]) =>
  navigate(screens.TEST_ANALYTICS, series);
export const navigateToTestResult = (attempt: RouteParams[typeof screens.TEST_RESULT]) =>
  navigate(screens.TEST_RESULT, attempt);

export const navigateToCourseDetailsLessons = (courseId: number, sectionId: number, postId: RouteId) =>
  navigate(screens.COURSE_DETAILS_LESSONS, { courseId, sectionId, postId });

export const navigateToNewsfeedEmbedPlayer = (lesson: RouteParams[typeof screens.NEWSFEED_EMBED_PLAYER]) =>
  navigate(screens.NEWSFEED_EMBED_PLAYER, lesson);

/** Replaces the current page with the page of the given product. */
export function navigateToCourseDetails(
  productSeo: string | null,
  productId: number,
  lessonId?: number | null,
  sectionId?: number | null,
  courseType?: CourseType | null,
  backName?: string,
): void {
  const ids = courseType === CourseType.BUNDLE ? { bundleId: productId } : { courseId: productId };
  const kind = courseType ? { courseType } : {};
  const place = { productSeo, lessonId, sectionId, backName };
  replace(screens.COURSE_DETAILS, { ...place, ...ids, ...kind });
}

/** Replaces the current page with the page of a batch, which is a group of learners with a common schedule. */
export const replaceByBatch = (bundleId: number, courseSeo: string | null, backName: string) =>
  replace(screens.BATCH_DASHBOARD, { backName, courseId: 0, bundleId, courseSeo });

export const pushCourseDetailsScreen = (product: ProductParams) => push(screens.COURSE_DETAILS, product);
export const pushLessonPlayerScreen = (product: ProductParams) => push(screens.LESSON_PLAYER, product);

export interface Purchase {
  courseId: number;
  priceId?: number;
  navigateToDashboardAfterPurchase?: boolean;
  time?: number;
}

/** The checkout and its analytics events identify a purchase by the time at which it was started. */
export const navigateToFastCheckout = ({ time = Date.now(), ...purchase }: Purchase) =>
  navigate(screens.FAST_CHECKOUT, { ...purchase, navigationId: time, paymentSessionTs: time });

/** Opens one of the school's web pages inside the app. */
export const navigateToWebPage = (uri: string) => navigate(screens.DEEPLINK_WEB, { uri });
