/*
 * Shows an externally hosted form inside a web view. The page, its style and its start script come
 * from `webForm`, while this component supplies the prefilled values, the theme and the ways out.
 * Closing the modal by hand calls `close` alone, whereas a submitted form goes through `leave`.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { getCustomerConfig } from "@/core/config-state";
import { useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { MathJaxComponent } from "@/ui-mobile/html-view";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { startWebForm, webFormPage, webFormStyle } from "./webForm";

/** Web form for technical issues. After the form has been submitted, the screen that opened it is closed, too. */
export function SupportWebForm({ close }: { close: () => void }) {
  const { t } = useTranslation("support");
  const { logReportUrl, sharedUserEmail } = useStore("selectLogReportUrl", "selectSharedUserEmail");
  const { isDarkMode = false } = useTavoroCtx();
  const linkColor = String(useKittenTheme()["color-primary-500"]);
  const { height } = useWindowDimensions();
  // The keys are the `name` attributes of the form's fields. The page looks up each one and skips
  // those it can't find, so a key must match the form exactly. Missing values become empty
  // strings, because `webFormPage` accepts only strings.
  const values = {
    "TICKET.s3_log_link": logReportUrl ?? "",
    email: sharedUserEmail ?? "",
    "0-2/domain": String(getCustomerConfig().WEB_URL ?? ""),
  };
  // Receives control once the web view reports the submission, which the page announces 1500 ms
  // after the form was submitted. It removes the modal first and then leaves the screen below it.
  const leave = () => {
    close();
    navigateBack();
  };
  return (
    <Modal visible isFullScreen propagateSwipe onClose={close}>
      <Layout level="4" style={styles.page}>
        <TopNavBar
          title={t("raiseATicket")}
          alignment="center"
          navigationIcon="close"
          navigationAction={close}
        />
        <ScrollView>
          <MathJaxComponent
            isMathJax={false}
            containerData={webFormPage(values, t("common:pleaseCheckInternetConnection"))}
            containerCss={webFormStyle(linkColor, isDarkMode)}
            bgColor="white"
            zoomValue="1"
            scrollEnabled
            initialHeight={height}
            loadingStyle={styles.loading}
            injectedJavaScript={startWebForm}
            onHubSpotFormSubmitted={leave}
          />
        </ScrollView>
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { alignItems: "center", justifyContent: "center", height: "100%" },
});
