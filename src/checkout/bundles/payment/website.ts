import { canOpenExternal, openExternal } from "@/core/links";
import { KvoLogger } from "@/core/log";
import { showToast } from "@/core/services";
import type { Bundle } from "@/core/store";
import { t } from "@/i18n";
import { appState } from "@/platform/app-state";
import { constructExtraParamsForNativeWebView } from "../../conversion/webCheckout";
import { announcePurchase, soldWith } from "./product";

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

/** The app hears nothing of a payment on the school's website: what was sold there is asked for anew. */
export const websiteActions: Pick<Bundle, "doRedirectWebPayment"> = {
  doRedirectWebPayment:
    (productId, bundleCourseIds, website, priceId, couponCode, walletCredits, learner) => async (context) => {
      const toPage = (query?: string) =>
        constructExtraParamsForNativeWebView(productId, website, priceId, couponCode, walletCredits, query);
      const announce = () => announcePurchase(context, soldWith(productId, bundleCourseIds));
      announce();
      const address = toPage(learner);
      if ((await canOpenExternal(address)) && (await openExternal(address))) return onReturn(announce);
      KvoLogger.warn("WebPayment", "redirecting", `failed for url : ${toPage()}`);
      showToast(t("payment:tryAgain"));
    },
};
