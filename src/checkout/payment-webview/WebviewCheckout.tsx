import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useAppStore } from "@/core/store";
import { isRecord, safeJsonParse } from "@/core/utils";
import { t } from "@/i18n";
import { navigateBack, useBackKey, WebPage } from "@/navigation";
import type { PageMessage } from "@/platform/webview";
import { Layout } from "@/ui-mobile/layout";
import { alert } from "@/ui-mobile/overlay";
import { noteGatewayReport } from "../bundles/payment/ledger";
import { payedProductId } from "../bundles/payment/product";
import { tellsFailure } from "../conversion/statusPage";
import { getWebviewSource } from "../payment/forms";
import { retryVerifyPayment } from "../payment/paymentMethods";
import { isStatusPage } from "./statusPage";
import { WebViewCheckoutUtils } from "./WebViewCheckoutUtils";

/**
 * On the web, the app can't read the URL of a page in an iframe, so the school's page with the result of the
 * payment sends its URL in a message. A message with a URL of another origin than the page is ignored.
 */
function addressIn({ text, pageUrl }: PageMessage): string {
  const message = safeJsonParse(text);
  if (!isRecord(message) || typeof message.url !== "string" || !pageUrl) return "";
  return URL.canParse(message.url) && new URL(message.url).origin === new URL(pageUrl).origin
    ? message.url
    : "";
}

const warn = (leave: () => void) =>
  alert(
    "Warning",
    t("payment:doNotGoBackMessage"),
    [
      { text: t("payment:cancel"), style: "cancel" },
      { text: t("payment:goBack"), onPress: leave },
    ],
    { cancelable: false },
  );

/** Shows the gateway's payment page in a web view. The screen closes as soon as the payment succeeds or fails. */
export function WebviewCheckout() {
  const app = useAppStore();
  const [source] = useState(() => getWebviewSource(app.selectOrderSummaryData()));
  const isOver = useRef(false);
  const end = (report: () => void) => {
    if (isOver.current) return;
    isOver.current = true;
    report();
    navigateBack();
  };
  const judge = (address: string) => {
    if (!isStatusPage(address)) return;
    end(() => {
      if (!tellsFailure(address))
        return app.doPaymentVerifySuccess(address, payedProductId(app), app.selectAllBundleCourseIds());
      const order = app.selectOrderSummaryData();
      if (order) noteGatewayReport(order, "closed");
      app.doPaymentVerifyFailure(address);
    });
  };
  useBackKey(() => {
    const { isPaymentVerifySuccessfull } = WebViewCheckoutUtils.constructData({
      currentPaymentState: app.selectCurrentPaymentState(),
      paymentFetchStatus: app.selectPaymentFetchStatus(),
    });
    if (isPaymentVerifySuccessfull) end(() => {});
    // The learner may have paid before leaving the page, so the server is asked whether the payment has arrived.
    else warn(() => end(() => void retryVerifyPayment(app)));
    return true;
  });
  return (
    <Layout style={styles.page}>
      {source?.uri && (
        <WebPage
          source={source}
          needsSuccess
          style={styles.page}
          onNavigation={({ url }) => judge(url)}
          onMessage={(message) => judge(addressIn(message))}
        />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
