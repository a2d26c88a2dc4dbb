/*
 * Lets a learner enrol in the current product or buy it, and chooses the way to pay from the
 * school's configuration. A purchase settles on a plan, reports its start, and then goes to the
 * checkout, the phone's app store, a web page or the sign-in page. If a visitor has to sign in
 * first, the intended action is kept in the store, where `onResumePurchase` finds it later. The
 * callbacks read the store when they are called, so they follow the current product, but they
 * share one picked plan for as long as they exist.
 */
import type { PricingSummary, SetVariablePriceSummary } from "@/catalog";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus, paymentType } from "@/core/constants";
import { CourseType, PricingPlanType, userEnrollActionType } from "@/core/enums";
import { addPurchaseListner, removePurchaseListner, requestInappPurchase } from "@/core/purchases";
import type { AppStore } from "@/core/store";
import { getLocalisedCurrency } from "@/core/utils";
import { getWebViewAddress } from "@/core/webview";
import { isProductEnrolledOrPurchased } from "@/courses";
import { buildValues } from "@/platform/build";
import { openGroupPage } from "./groupPage";
import type { PaymentCallbacks } from "./model";
import {
  navigateToFastCheckout,
  navigateToSignIn,
  navigateToSubscriptions,
  navigateToWebPage,
} from "./navigation";
import { isVerifying } from "./payment";
import { ShowSignInAlertBeforeBuying } from "./signInAlert";

const sellsOnce = () => getCustomerConfig().pricing_model === "one_time_payment";
/**
 * The setting may be a number or text, so it is turned into text and parsed. A missing setting
 * becomes NaN, which equals nothing, so the school then counts as not selling in the phone's
 * store.
 */
const sellsInPhoneStore = () =>
  Number.parseInt(String(getCustomerConfig().PAYMENT_TYPE), 10) === paymentType.IN_APP_PAYMENT;

/** Id of the product in which the learner enrols: the open bundle, or the open course if no bundle is open. */
const productId = (app: AppStore) => app.selectCurrentBundleId() || app.selectCurrentCourseId();
/**
 * Id of the product that the checkout sells. Schools with subscriptions sell only courses in the checkout, not bundles.
 */
const checkoutId = (app: AppStore) => (sellsOnce() ? productId(app) : app.selectCurrentCourseId());

const planOf = (pricing: PricingSummary | null, priceId?: number): SetVariablePriceSummary | undefined =>
  pricing?.variablePrices.find((plan) => plan.priceId === priceId);

/** Remembers the plan that the learner has picked. The plan is ignored if the current product doesn't offer it. */
function pickedPlan(app: AppStore) {
  // Kept between calls, so it can outlive the product it was picked for. That is why `priceId`
  // looks it up in the current pricing before using it.
  let picked: { priceId?: number } | null = null;
  return {
    pick: (plan: { priceId?: number } | null) => {
      picked = plan;
    },
    /** Returns the id of the plan to buy: `named`, or else the picked plan, or else the product's default plan. */
    priceId(named?: number): number | undefined {
      const pricing = app.selectCurrentCoursePricing();
      const own = planOf(pricing, picked?.priceId);
      // An id of 0 counts as no plan named. With `named` 0 and plan 7 picked, a product offering 5
      // and 7 gives 7, while a product offering only 5 gives its default. A nonzero `named` is
      // used as it is, without checking that the product offers it.
      return named || own?.priceId || pricing?.selctedVariablePrice.priceId;
    },
  };
}

/**
 * Sends the analytics event for a purchase. An unknown plan id falls back to the default plan for
 * the price and type. The price is the discounted one if it is set and not 0, otherwise the actual
 * one: 0 and 500 report 500. An open bundle is reported as `BUNDLE`, whatever its own type.
 */
function reportStart(app: AppStore, priceId: number | undefined, time: number): void {
  const pricing = app.selectCurrentCoursePricing();
  const plan = planOf(pricing, priceId) ?? pricing?.selctedVariablePrice;
  const isBundle = Boolean(app.selectCurrentBundleId());
  app.doSendPaymentInitiatedEvent(
    productId(app),
    isBundle ? CourseType.BUNDLE : (app.selectCurrentCourseDetails()?.courseType ?? CourseType.INVALID),
    plan?.discountPrice || plan?.actualPrice || 0,
    priceId ?? 0,
    plan?.pricingType ?? "",
    time,
  );
}

/** Starts a purchase in the phone's app store. The result goes to the purchase listeners. */
export async function buyInPhoneStore(app: AppStore, id: number): Promise<void> {
  // A visitor is stopped only if the school requires signing in first. This comes before
  // `doPaymentInitiated`, so the alert leaves no payment marked as started.
  const isSignInNeeded = getCustomerConfig().mandatory_signIn_required_before_buying;
  if (!app.selectSharedIsUserLoggedIn() && isSignInNeeded) {
    ShowSignInAlertBeforeBuying(navigateToSignIn);
    return;
  }
  app.doPaymentInitiated({});
  try {
    // This only makes the request. A completed purchase reaches the store through the listeners
    // that `addPurchaseListner` registers.
    await requestInappPurchase(app.selectPricing()[id]?.productId || null);
  } catch (refusal) {
    // A refused request is recorded as a failed payment instead of rejecting the promise, so
    // callers can start this without awaiting it.
    app.doPaymentFailure(refusal);
  }
}

function buySignedIn(app: AppStore, priceId: number | undefined, time: number): void {
  // The purchase is going ahead now, so a stored action is dropped. Otherwise a stored "buy" would
  // make `onResumePurchase` start it again.
  if (app.selectAutoEnrollmentData().userEnrollActionType) app.doUnsetUserEnrollAction();
  const { pricing_model, IS_PELLUMO_APP, SCHOOL_ID, WEB_URL } = getCustomerConfig();
  const id = checkoutId(app);
  if (!sellsInPhoneStore()) {
    navigateToFastCheckout({
      courseId: id,
      priceId,
      navigateToDashboardAfterPurchase: pricing_model === "combined_type",
      time,
    });
    return;
  }
  // Both ids are converted to numbers, so "12" and 12 match. Without a match, the learner pays on
  // the school's web page, which gets the plan and the signed-in learner.
  const isOwnSeller =
    !IS_PELLUMO_APP || Number(SCHOOL_ID) === Number(buildValues.IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID);
  if (isOwnSeller) return void buyInPhoneStore(app, id);
  const page = `${WEB_URL}/learn/fast-checkout/${id}`;
  navigateToWebPage(getWebViewAddress(page, `priceId=${priceId ?? ""}`, app.selectSignedInLearner()));
}

/**
 * Covers a learner who isn't signed in. The phone store comes first because `buyInPhoneStore`
 * decides for itself whether to ask for signing in, so no action is stored on that path.
 */
function buyAsVisitor(app: AppStore, priceId: number | undefined, time: number): void {
  const id = checkoutId(app);
  if (sellsInPhoneStore()) return void buyInPhoneStore(app, id);
  // Stored before navigating, because `onResumePurchase` continues only if it finds a `BUY`
  // action.
  app.doSetUserEnrollAction(id, userEnrollActionType.BUY, app.selectAllBundleCourseIds());
  if (getCustomerConfig().is_fast_checkout_enabled) navigateToFastCheckout({ courseId: id, priceId, time });
  else navigateToSignIn();
}

/** Functions for enrolling in the current product and for buying it. */
export function createPaymentCallbacks(app: AppStore) {
  // One instance serves enrolling and buying, so a plan picked on the page applies to both.
  const plan = pickedPlan(app);
  const openGroup = (isDarkMode?: boolean) =>
    openGroupPage(app, [app.selectCurrentCourseSeoTitle()], isDarkMode);

  const checkSinginAndEnrolUserToCourse: PaymentCallbacks["checkSinginAndEnrolUserToCourse"] = (
    priceId,
    isDarkMode,
  ) => {
    // Ignores further presses while a payment or an enrolment is running, which would otherwise
    // send a second request.
    if (app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS || app.selectIsEnrolling()) return;
    const ids = app.selectAllBundleCourseIds();
    const pricingId = plan.priceId(priceId);
    if (!app.selectSharedIsUserLoggedIn()) {
      // Stores the product, so that the learner is enrolled after signing in.
      app.doSetUserEnrollAction(productId(app), userEnrollActionType.ENROLL, ids, pricingId);
      navigateToSignIn();
      return;
    }
    // The enrolment isn't awaited, so for a `TELEGRAM` product the group page opens without
    // waiting for the server's answer.
    void app.doEnrollToCourse(productId(app), ids, pricingId);
    if (app.selectCurrentCourseType() === CourseType.TELEGRAM) openGroup(isDarkMode);
  };
  const onBuyNow: PaymentCallbacks["onBuyNow"] = (_unused, named) => {
    // No second purchase may start while the result of the last one is pending.
    if (isVerifying(app)) return;
    const priceId = plan.priceId(named);
    // Remembers the plan, so that a visitor who has to sign in first continues with the same plan.
    plan.pick({ priceId });
    // Taken once and passed on, so the event and the checkout carry the same time and can be
    // matched.
    const time = Date.now();
    reportStart(app, priceId, time);
    if (app.selectSharedIsUserLoggedIn()) buySignedIn(app, priceId, time);
    else buyAsVisitor(app, priceId, time);
  };
  // Opens the subscription plans for the course. If the course isn't part of a subscription, it
  // only calls the given callback, if there is one.
  const onGoPremium: PaymentCallbacks["onGoPremium"] = (onNotInSubscription) => {
    if (app.selectIsCourseNotInSubscription()) onNotInSubscription?.();
    else navigateToSubscriptions(app.selectCurrentCourseId());
  };
  const checkSigninAndGoToCheckout: PaymentCallbacks["checkSigninAndGoToCheckout"] = (
    onAlert,
    onNotInSubscription,
    priceId,
    isOwnedTelegram = false,
    isDarkMode = false,
  ) => {
    // A group that the learner already has is opened instead of sold. Otherwise the school's
    // pricing model decides between a purchase and a subscription.
    if (isOwnedTelegram) openGroup(isDarkMode);
    else if (sellsOnce()) onBuyNow(onAlert, priceId);
    else onGoPremium(onNotInSubscription);
  };

  const paymentCallbacks: PaymentCallbacks = {
    onSetVariablePricing: plan.pick,
    checkSinginAndEnrolUserToCourse,
    checkSigninAndGoToCheckout,
    onBuyNow,
    onGoPremium,
    onRenewProduct() {
      // Without a renewal plan both values are undefined. The renewal then takes the paid path,
      // where a purchase uses the picked or default plan.
      const { priceId, pricingType } = app.selectCurrentCoursePricing()?.renewPricingPlan ?? {};
      if (pricingType === PricingPlanType.FREE) checkSinginAndEnrolUserToCourse(priceId);
      else checkSigninAndGoToCheckout(null, null, priceId);
    },
    onResumePurchase(resume) {
      if (app.selectAutoEnrollmentData().userEnrollActionType !== userEnrollActionType.BUY) return;
      // Cleared before `resume` runs, so a second call finds nothing to continue, and an action
      // that `resume` itself stores isn't wiped out.
      app.doUnsetUserEnrollAction();
      resume();
    },
    onCloseIosRedirectModal: () => app.doCloseIosRedirectModal(),
    navigateToSignIn,
    checkOwnership() {
      // If the course itself failed to load, its details are fetched again; otherwise asking for
      // the access data is enough.
      const isMissing = app.selectCurrentCourseFetchStatus() === fetchStatus.FAILED;
      const ask = isMissing ? app.doFetchCourseDetails : app.doFetchCourseAccessData;
      void ask(app.selectCurrentCourseId());
    },
    addPurchaseListner: () =>
      void addPurchaseListner(
        (purchase) => app.doPaymentSuccess({ ...purchase }),
        (error) => app.doPaymentFailure(error),
      ),
    removePurchaseListner: () => void removePurchaseListner(),
    checkPaymentSuccess: (purchase) => app.doPaymentSuccess(purchase),
    checkPaymentFailure: (error) => app.doPaymentFailure(error),
    doSetCurrentPriceId: (priceId) => app.doSetCurrentPriceId(priceId),
    getLocalisedCurrency,
  };
  return {
    paymentCallbacks,
    // The default of 0 names no plan, so the picked or default one is used.
    handleEnrollOrPurchaseToCourse(priceId = 0, isFree = false) {
      // Does nothing for a learner who already has the product, unless a trial has run out. In
      // that case enrolling or buying is possible again.
      if (isProductEnrolledOrPurchased(app.selectUserEnrollmentState()) && !app.selectIsTrialOver()) return;
      if (isFree) checkSinginAndEnrolUserToCourse(priceId);
      else checkSigninAndGoToCheckout(null, null, priceId);
    },
  };
}
