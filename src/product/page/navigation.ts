import { navigatorScreens as screens } from "@/core/constants";
import { navigate, push, replace } from "@/navigation";
import { CourseType } from "@/ui-mobile/enums";

/** Routes that are opened again with another time show their page afresh. */
const open = (route: string, params: object = {}) => navigate(route, { ...params, navigationId: Date.now() });

export const navigateToSignIn = () => open(screens.SIGNIN);
export const navigateToSegments = () => open(screens.SEGMENT, { isFromProfile: false });
export const navigateToSubscriptions = (courseId: number) => open(screens.SUBSCRIPTIONS, { courseId });

export function navigateToLessonPlayer(params: object, isReplacing = false): void {
  const go = isReplacing ? replace : navigate;
  go(screens.LESSON_PLAYER, { ...params, navigationId: Date.now() });
}

export const navigateToTestPlayer = (test: object) => open(screens.TEST_PLAYER, test);
export const navigateToTestAnalytics = (series: object) => open(screens.TEST_ANALYTICS, series);
export const navigateToTestResult = (attempt: object) => open(screens.TEST_RESULT, attempt);

export const navigateToCourseDetailsLessons = (courseId: number, sectionId: number, postId: unknown) =>
  open(screens.COURSE_DETAILS_LESSONS, { courseId, sectionId, postId });

export const navigateToNewsfeedEmbedPlayer = (lesson: object) => open(screens.NEWSFEED_EMBED_PLAYER, lesson);

/** Takes the place of the page in view. */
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
  replace(screens.COURSE_DETAILS, { ...place, ...ids, ...kind, navigationId: Date.now() });
}

/** The classroom's page about a batch, which has none here, takes the place of the page in view. */
export const replaceByBatch = (bundleId: number, courseSeo: string | null, backName: string) =>
  replace(screens.BATCH_DASHBOARD, { backName, courseId: 0, bundleId, courseSeo, navigationId: Date.now() });

export const pushCourseDetailsScreen = (product: object) => push(screens.COURSE_DETAILS, { ...product });
export const pushLessonPlayerScreen = (product: object) => push(screens.LESSON_PLAYER, { ...product });

export interface Purchase {
  courseId: number;
  priceId?: number;
  /** Leads on to the dashboard. */
  navigateToDashboardAfterPurchase?: boolean;
  time?: number;
}

/** The checkout and the reports about it know the purchase by its time. */
export const navigateToFastCheckout = ({ time = Date.now(), ...purchase }: Purchase) =>
  navigate(screens.FAST_CHECKOUT, { ...purchase, navigationId: time, paymentSessionTs: time });

/** A page of the school's, in the app. */
export const navigateToWebPage = (uri: string) => navigate(screens.DEEPLINK_WEB, { uri });
