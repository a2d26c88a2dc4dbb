import { lookUp, QUICK_LOOK } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { navigatorScreens, OS } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { openExternal } from "@/core/links";
import { KvoLogger } from "@/core/log";
import { showToast } from "@/core/services";
import type { ActionContext, AppStore, Bundle } from "@/core/store";
import { API_URLS, checkIsCourseExpired } from "@/courses";
import { t } from "@/i18n";
import { appState } from "@/platform/app-state";
import { paymentActions as actions } from "../../constants";
import { constructExtraParamsForNativeWebView } from "../../conversion/webCheckout";
import { leadToProduct } from "../../navigation";
import { announcePurchase, payedProductId, soldWith } from "./product";

/** Calls `act` once, when the learner comes back from the browser. */
function onReturn(act: () => void): void {
  let hasLeft = false;
  const stop = appState.subscribe((phase) => {
    if (phase === "background") hasLeft = true;
    if (phase !== "active" || !hasLeft) return;
    stop();
    act();
  });
}

interface Access {
  is_bought?: boolean;
  end_date?: string | null;
}

function findAccess(context: ActionContext, productId: number): Promise<Access> {
  const url = `${API_URLS.COURSE_DETAILS_AND_ACCESS_API}access_data/${productId}`;
  // A cached response may be older than the purchase.
  const query = { school_id: getCustomerConfig().SCHOOL_ID, device_type: OS, forceRefresh: true };
  return lookUp(context, url, query, QUICK_LOOK);
}

/**
 * For each product, the learner's access and the number of paid instalments at the time when the app opened the
 * school's website. If they have changed when the learner comes back, the learner has paid there.
 */
const before = new Map<number, { access?: Promise<Access | undefined>; instalments: number }>();

const paidInstalments = (store: AppStore) => store.selectCheckoutCourseData().paidInstalmentCount ?? 0;

async function hasNewAccess(context: ActionContext, productId: number): Promise<boolean> {
  // While the first request is pending, an equal one would be refused.
  const known = await before.get(productId)?.access;
  const access = await findAccess(context, productId);
  const isKnown = known?.is_bought && known.end_date === access.end_date;
  return Boolean(access.is_bought) && !checkIsCourseExpired(access.end_date) && !isKnown;
}

const CHECKOUTS: readonly (string | null)[] = [navigatorScreens.FAST_CHECKOUT, navigatorScreens.CHECKOUT];

/** Whether a signed-in learner is on the checkout of this product. */
const isAboutToPay = (store: AppStore, productId: number): boolean =>
  store.selectSharedIsUserLoggedIn() &&
  CHECKOUTS.includes(store.selectNavigationCurrentScreen()) &&
  payedProductId(store) === productId;

/**
 * Checks whether the learner has bought the product on the school's website. The check only works for
 * signed-in learners, so it is repeated after a visitor has signed in and returned to the checkout.
 */
async function lookForPurchase(store: AppStore, productId: number): Promise<void> {
  await store.doLookForPurchase(productId);
  if (store.selectSharedIsUserLoggedIn()) return;
  const stop = store.subscribe(() => {
    // Opening the product's page needs its SEO title, which arrives with the price.
    if (!isAboutToPay(store, productId) || !store.selectCheckoutCourseData().courseSeoTitle) return;
    stop();
    void store.doLookForPurchase(productId);
  });
}

export const websiteActions: Pick<Bundle, "doRedirectWebPayment" | "doLookForPurchase"> = {
  doRedirectWebPayment: (purchase) => async (context) => {
    const { productId, bundleCourseIds, website, priceId, couponCode, walletCredits, learner } = purchase;
    const toPage = (query?: string) =>
      constructExtraParamsForNativeWebView(productId, website, priceId, couponCode, walletCredits, query);
    announcePurchase(context, soldWith(productId, bundleCourseIds));
    const address = toPage(learner);
    const isSignedIn = context.store.selectSharedIsUserLoggedIn();
    const access = isSignedIn ? findAccess(context, productId).catch(() => undefined) : undefined;
    before.set(productId, { access, instalments: paidInstalments(context.store) });
    if (await openExternal(address)) return onReturn(() => void lookForPurchase(context.store, productId));
    KvoLogger.warn("WebPayment", "redirecting", `failed for url : ${toPage()}`);
    showToast(t("payment:tryAgain"));
  },
  /**
   * The app isn't notified of purchases on the website. If the learner has the product by now, or has paid another
   * instalment, this opens the product. Otherwise the learner can go on buying. Cached data of the product is marked as
   * stale in both cases.
   */
  doLookForPurchase: (productId) => async (context) => {
    const { dispatch, store } = context;
    announcePurchase(context, soldWith(productId, store.selectAllBundleCourseIds()));
    const isAwaited = () => isAboutToPay(store, productId);
    if (!isAwaited()) return false;
    dispatch({ type: actions.PAYMENT_VERIFY_REQUEST });
    try {
      let isBought = await hasNewAccess(context, productId);
      if (!isAwaited()) return isBought;
      if (!isBought) {
        const code = store.selectCouponData()?.couponCode;
        await store.doFetchCourseDetailsCheckout(productId, code, store.selectCurrentPriceId());
        isBought = paidInstalments(store) > (before.get(productId)?.instalments ?? Number.POSITIVE_INFINITY);
      }
      if (isBought && isAwaited()) leadToProduct(store);
      return isBought;
    } catch (reason) {
      const { error } = reason as ApiError;
      if (isAwaited()) dispatch({ type: actions.PAYMENT_VERIFY_FAILED, error, isUnanswered: true });
      return false;
    }
  },
};
