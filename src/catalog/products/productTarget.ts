import { getCustomerConfig } from "@/core/config";
import { navigatorScreens as screens } from "@/core/constants";
import { CourseType, EnrollmentState } from "@/core/enums";
import { getWebViewAddress, type PageLearner } from "@/core/webview";
import { checkIsCourseExpired, isProductEnrolledOrPurchased, type ProductParams } from "@/courses";
import { builtKey, I18n } from "@/i18n";
import type { CourseDetails } from "../models/products";

export interface TappedProduct {
  courseType: CourseType;
  id: number;
  /** If the product's data is missing, the learner counts as not enrolled. */
  product?: Pick<CourseDetails, "enrollmentState" | "courseSeoTitle" | "courseEpiryTime">;
  /**
   * If given, a messenger group that the learner has joined opens its web page, with the learner signed in.
   * In all other cases, the group's details open.
   */
  groupPage?: { learner: PageLearner; isDarkMode?: boolean };
  /** Whether an expired free purchase opens the product's details, where the learner can get the product again. */
  offersEndedAgain?: boolean;
}

type ProductScreen =
  typeof screens.BATCH_DASHBOARD | typeof screens.COURSE_DETAILS | typeof screens.LESSON_PLAYER;

export type ProductTarget =
  | { screen: ProductScreen; params: ProductParams }
  | { screen: typeof screens.DEEPLINK_WEB; params: { uri: string } };

/** Translation key of the back button's text for each kind of product. Other kinds have no page. */
const names: Partial<Record<CourseType, string>> = {
  [CourseType.COURSE]: "course",
  [CourseType.TEST]: "mockTest",
  [CourseType.TEST_SERIES]: "series",
  [CourseType.BUNDLE]: "bundle",
  [CourseType.SUBSCRIPTION_BUNDLE]: "bundle",
  [CourseType.SUBSCRIPTION_TIER_BUNDLE]: "bundle",
  [CourseType.BATCH]: "batch",
  [CourseType.TELEGRAM]: "telegram",
};
const withCourses = ["bundle", "batch"];

function isOwned({ product, offersEndedAgain }: TappedProduct): boolean {
  if (!product || !isProductEnrolledOrPurchased(product.enrollmentState)) return false;
  const isFree = product.enrollmentState === EnrollmentState.FREE_PURCHASE;
  return !(offersEndedAgain && isFree && checkIsCourseExpired(product.courseEpiryTime));
}

function screenOf(tapped: TappedProduct): ProductScreen {
  const { pricing_model } = getCustomerConfig();
  if (tapped.courseType === CourseType.BATCH) return screens.BATCH_DASHBOARD;
  const opensLessons = isOwned(tapped) || pricing_model !== "one_time_payment";
  return tapped.courseType === CourseType.COURSE && opensLessons
    ? screens.LESSON_PLAYER
    : screens.COURSE_DETAILS;
}

/**
 * The screen that opens for a product, depending on the product's kind and the learner's access. Null if there is
 * no such screen.
 */
export function productTarget(tapped: TappedProduct): ProductTarget | null {
  const { courseType, id, product, groupPage } = tapped;
  const name = names[courseType];
  if (!name) return null;
  const courseSeo = product?.courseSeoTitle;
  if (courseType === CourseType.TELEGRAM && groupPage && isOwned(tapped)) {
    const page = `${getCustomerConfig().WEB_URL}/learn/${courseSeo}`;
    const uri = getWebViewAddress(page, "", groupPage.learner, groupPage.isDarkMode);
    return { screen: screens.DEEPLINK_WEB, params: { uri } };
  }
  const hasCourses = withCourses.includes(name);
  const params = {
    backName: I18n.t(builtKey(`common:${name}`)),
    courseId: hasCourses ? 0 : id,
    bundleId: hasCourses ? id : 0,
    courseSeo,
  };
  return { screen: screenOf(tapped), params };
}
