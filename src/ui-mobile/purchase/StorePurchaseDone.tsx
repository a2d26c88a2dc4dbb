import { Image, StyleSheet } from "react-native";
import { pictureSource } from "@/assets";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Modal } from "@/ui-mobile/overlay";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { PurchaseCallbacks } from "./models";

type Callbacks = Pick<PurchaseCallbacks, "onCloseIosRedirectModal" | "navigateToSignIn">;

/**
 * Shown after a visitor who isn't signed in has bought something in the phone's app store. Asks the visitor to sign in,
 * so that the app can find the purchase again later.
 */
export function StorePurchaseDone({ callbacks }: { callbacks: Callbacks }) {
  const { t } = useTranslation("product");
  const signIn = () => {
    callbacks.onCloseIosRedirectModal();
    callbacks.navigateToSignIn();
  };
  return (
    <Modal visible isFullScreen onClose={callbacks.onCloseIosRedirectModal}>
      <Layout level="4" style={styles.page}>
        <TopNavBar navigationIcon="back" navigationAction={callbacks.onCloseIosRedirectModal} />
        <Image source={pictureSource("logo")} resizeMode="contain" style={styles.logo} />
        <Text category="h5" style={styles.text}>
          {t("purchaseSuccessful")}
        </Text>
        <Text category="p1" style={styles.text}>
          {t("signInToRestoreIOS")}
        </Text>
        <Button text={t("common:signIn")} style={styles.button} onPress={signIn} />
      </Layout>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16 },
  logo: { width: 120, height: 120, alignSelf: "center" },
  text: { textAlign: "center", paddingHorizontal: 16 },
  button: { width: "70%", alignSelf: "center" },
});
