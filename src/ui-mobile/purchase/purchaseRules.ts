import { CourseType, EnrollmentState } from "@/core/enums";
import type { TextKey } from "@/i18n";
import type { PurchaseData, PurchaseMode } from "./models";

const { ENROLLED, PURCHASED, FREE_PURCHASE } = EnrollmentState;
const held: readonly (EnrollmentState | undefined)[] = [ENROLLED, PURCHASED, FREE_PURCHASE];

function buyLabel({ schoolPricingModel, courseData }: PurchaseData, mode: PurchaseMode, isOwned: boolean) {
  const { bundleDetails: bundle } = courseData;
  if (mode === "single") return "buyNow";
  if (isOwned) return "goToDashboard";
  if (schoolPricingModel !== "one_time_payment") return "goPremium";
  if (bundle?.courseType === CourseType.BATCH) return "buyBatch";
  return bundle ? "buyBundle" : "buyNow";
}

function noticeOf({
  isCourseExpired,
  isCoursePrivate,
}: PurchaseData["courseAccessData"]): TextKey<"product"> {
  if (isCourseExpired) return "courseHasExpired";
  return isCoursePrivate ? "privateCourse" : "courseNotAvailableForPurchase";
}

/** Label of the button to enrol. Below a lesson, it also says if the course is free. */
function enrolLabel({ paymentData, courseData }: PurchaseData, mode: PurchaseMode) {
  if (paymentData.isEnrolling) return "enrolling";
  return mode === "player" && !courseData.coursePricing?.actualPrice ? "enrollForFree" : "enrollNow";
}

/** Decides which buttons a product gets (enrol, try, buy), their labels, and the notice if it can't be bought. */
export function purchaseRules(data: PurchaseData, mode: PurchaseMode) {
  const { schoolPricingModel, courseData, courseAccessData: access, paymentData, enrollmentState } = data;
  const sellsOnce = schoolPricingModel === "one_time_payment";
  const isOwned = held.includes(enrollmentState);
  const isSoldAlone = Boolean(courseData.isSellIndividualEnabled);
  const isBlocked = access.isCourseExpired || (sellsOnce && access.isCoursePrivate);
  // Whether the course itself must be for sale. A school with subscriptions sells plans that include the
  // course. Only the page for buying a single course (mode "single") sells the course itself.
  const needsToBeSoldAlone = sellsOnce || mode === "single";
  const isOpen = isOwned && !access.isCourseExpired;
  const isRefused = !isOpen && (isBlocked || (needsToBeSoldAlone && !isSoldAlone));
  const offersTrial = access.isCourseAvailableForTrial && !isBlocked;
  return {
    isEnrolDue:
      access.showEnrollButton && mode !== "single" && !(mode === "player" && access.hasAccessToPlay),
    buyLabel: buyLabel(data, mode, isOwned) as TextKey<"product">,
    enrolLabel: enrolLabel(data, mode) as TextKey<"product">,
    isOwnedTelegram: isOwned && courseData.courseDetails?.courseType === CourseType.TELEGRAM,
    isDisabled: paymentData.isEnrolling || isRefused,
    notice: isRefused ? noticeOf(access) : undefined,
    hasTrialOnPage: offersTrial && isSoldAlone && sellsOnce && !isOwned,
    hasTrialInBar: offersTrial && !isSoldAlone,
  };
}
