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

/** Runs once, when the learner comes back from the browser. */
function onReturn(act: () => void): void {
  let hasLeft = false;
  const stop = appState.subscribe((phase) => {
    if (phase === "background") hasLeft = true;
    if (phase !== "active" || !hasLeft) return;
    stop();
    act();
  });
}

async function isHeld(context: ActionContext, productId: number): Promise<boolean> {
  const url = `${API_URLS.COURSE_DETAILS_AND_ACCESS_API}access_data/${productId}`;
  const query = { school_id: getCustomerConfig().SCHOOL_ID, device_type: OS };
  const access = await lookUp<{ is_bought?: boolean; end_date?: string | null }>(
    context,
    url,
    query,
    QUICK_LOOK,
  );
  return Boolean(access.is_bought) && !checkIsCourseExpired(access.end_date);
}

const CHECKOUTS: readonly (string | null)[] = [navigatorScreens.FAST_CHECKOUT, navigatorScreens.CHECKOUT];

/** Whether a learner whom the platform knows is about to pay for it. */
const isAboutToPay = (store: AppStore, productId: number): boolean =>
  store.selectSharedIsUserLoggedIn() &&
  CHECKOUTS.includes(store.selectNavigationCurrentScreen()) &&
  payedProductId(store) === productId;

/** Whoever has to sign in first has their purchase looked for when they are back on the checkout. */
async function lookForPurchase(store: AppStore, productId: number): Promise<void> {
  await store.doLookForPurchase(productId);
  if (store.selectSharedIsUserLoggedIn()) return;
  const stop = store.subscribe(() => {
    // The way to the product is known with its price.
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
    if (await openExternal(address)) return onReturn(() => void lookForPurchase(context.store, productId));
    KvoLogger.warn("WebPayment", "redirecting", `failed for url : ${toPage()}`);
    showToast(t("payment:tryAgain"));
  },
  /**
   * Of what was bought elsewhere the app hears nothing: whoever has the product by now is led to it, others may go on
   * buying. What is known of it counts no more, here and on its page.
   */
  doLookForPurchase: (productId) => async (context) => {
    const { dispatch, store } = context;
    announcePurchase(context, soldWith(productId, store.selectAllBundleCourseIds()));
    const isAwaited = () => isAboutToPay(store, productId);
    if (!isAwaited()) return false;
    dispatch({ type: actions.PAYMENT_VERIFY_REQUEST });
    try {
      const hasIt = await isHeld(context, productId);
      if (!isAwaited()) return hasIt;
      const code = store.selectCouponData()?.couponCode;
      if (hasIt) leadToProduct(store);
      else await store.doFetchCourseDetailsCheckout(productId, code, store.selectCurrentPriceId());
      return hasIt;
    } catch (reason) {
      const { error } = reason as ApiError;
      if (isAwaited()) dispatch({ type: actions.PAYMENT_VERIFY_FAILED, error, isOpen: true });
      return false;
    }
  },
};
