import { CourseAccessType, CourseType, EnrollmentState, serverDeviceType } from "@/core/enums";
import { type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { device } from "@/platform/device";
import { bundleTypes } from "../constants";
import type { CourseAccessTypes, SubscriptionAccessDetails } from "../models/productFacts";
import type { PlatformTime } from "../models/times";
import type { AccessAnswer, ProductAnswer } from "./answers";

type MaybeTime = TimeValue | null | undefined;

export function getEnrollmentState({
  is_bought,
  is_enrolled,
  activation_type,
}: AccessAnswer): EnrollmentState {
  if (activation_type) return activation_type;
  if (is_bought) return EnrollmentState.PURCHASED;
  return is_enrolled ? EnrollmentState.ENROLLED : EnrollmentState.NOT_ENROLLED;
}

export function setCourseAccessTypes(bits?: number | null): CourseAccessTypes {
  const held = bits ?? 0;
  return {
    online: held & CourseAccessType.ONLINE,
    inAppDownload: held & CourseAccessType.INAPP_DOWNLOAD,
    downloadLink: held & CourseAccessType.DOWNLOAD_LINK,
    sdCard: held & CourseAccessType.SDCARD,
  };
}

/** Whether a subscription contains the course, or else whether the learner navigated to it from a bundle. */
export function getBundleType(isBundledCourse: boolean, subscription?: SubscriptionAccessDetails | null) {
  if (subscription?.subscriptionId) return bundleTypes.SUBSCRIPTION_BUNDLE;
  return isBundledCourse ? bundleTypes.PRODUCT_BUNDLE : "";
}

/** Whether the course may be played on this kind of device. Browsers count as Android phones. */
export const checkCurrentCourseHasAccessToPlayOnCurrentDevice = (devices?: number | null): boolean =>
  Boolean((devices ?? 0) & (device.isIos ? serverDeviceType.IOS : serverDeviceType.ANDROID));

const timeOf = (time: TimeValue) => toDate(time).getTime();

/** A test expires at its exact end time. All other products expire at the end of the day of `expiryDate`. */
export function checkIsCourseExpired(expiryDate?: MaybeTime, testEndTime?: MaybeTime): boolean {
  if (testEndTime) return timeOf(testEndTime) < timeAtSchool();
  return expiryDate ? toDate(expiryDate).setHours(23, 59, 59, 999) < timeAtSchool() : false;
}

interface Access {
  enrollmentState: EnrollmentState;
  studentCourseExpiryDate?: MaybeTime;
  testEndTime?: MaybeTime;
}

/**
 * Whether a trial or free plan has expired and the learner never paid. A test that has ended is excluded, because
 * nobody can take it any more.
 */
export const isTrialOver = ({ enrollmentState, studentCourseExpiryDate, testEndTime }: Access): boolean =>
  (enrollmentState === EnrollmentState.ENROLLED || enrollmentState === EnrollmentState.FREE_PURCHASE) &&
  checkIsCourseExpired(studentCourseExpiryDate) &&
  !checkIsCourseExpired(null, testEndTime);

/**
 * Returns whether a fetched product makes the learner a trial user or a paid user. Only a purchased product that isn't
 * free makes the learner a paid user.
 */
export function getUserActivationType(product?: ProductAnswer | null) {
  const nobody = { isTrialUser: false, isPaidUser: false };
  if (!product) return nobody;
  if (!product.is_bought) return { ...nobody, isTrialUser: Boolean(product.is_enrolled) };
  const testEnd = product.course_type === CourseType.TEST ? product.quizzes?.[0]?.end_time : null;
  if (checkIsCourseExpired(product.end_date, testEnd)) return nobody;
  return { isTrialUser: true, isPaidUser: !product.is_free };
}

interface Bought {
  is_bought?: unknown;
  end_date?: PlatformTime | null;
}

export interface SubscriptionAnswer {
  subscription_access?: ({ subscription_id?: number } & Bought) | null;
  tier_access?: ({ tier_id: number } & Bought)[] | null;
  course_access?: Bought | null;
  course_not_in_subscription?: boolean | null;
}

/** A subscription stays valid for one day after its end date. */
function isStillRunning({ is_bought, end_date }: Bought): boolean {
  if (!is_bought || !end_date) return false;
  const end = toDate(end_date);
  return end.setDate(end.getDate() + 1) > timeAtSchool();
}

export function setSubscriptionAccessDetails(answer: SubscriptionAnswer): SubscriptionAccessDetails {
  const { subscription_access: subscription, tier_access: tiers, course_access: single } = answer;
  const subscriptionId = subscription?.subscription_id ?? 0;
  const tierIds = (tiers ?? []).filter(isStillRunning).map(({ tier_id }) => tier_id);
  return {
    purchasedIds:
      subscription && subscriptionId && isStillRunning(subscription) ? [subscriptionId, ...tierIds] : tierIds,
    subscriptionId,
    isIndividualPurchased: Boolean(
      single?.is_bought && single.end_date && timeOf(single.end_date) > timeAtSchool(),
    ),
    isCourseNotInSubscription: answer.course_not_in_subscription ?? false,
  };
}
