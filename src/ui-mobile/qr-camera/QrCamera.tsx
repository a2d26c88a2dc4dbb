import { Pressable, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { iconConstants } from "@/assets";
import { I18n } from "@/i18n";
import { QrScanner } from "@/platform/camera";
import { haptics } from "@/platform/haptics";
import { feedbackOf, Icon } from "@/ui-mobile/controls";
import { useBackHandler } from "@/ui-mobile/kit";
import { Toast } from "@/ui-mobile/overlay";

export interface QrCameraProps {
  onSuccessCallBack: (text: string) => void;
  closeModal: () => void;
}

const PLAIN_WEB_SCHEME = /^http:\/\//;

/** Reads QR codes over the whole screen. The camera right must be held. */
export function QrCamera({ onSuccessCallBack, closeModal }: QrCameraProps) {
  useBackHandler(() => {
    closeModal();
    return true;
  });
  const read = (code: string) => {
    haptics.vibrate();
    const text = code?.replace(PLAIN_WEB_SCHEME, "");
    if (text) onSuccessCallBack(text);
    else Toast.showToast(I18n.t("common:cantGetQrCode"));
  };
  return (
    <View style={styles.screen}>
      <QrScanner style={StyleSheet.absoluteFill} onScanned={read} />
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centred]}>
        <View style={styles.veil}>
          <View style={styles.target} />
        </View>
      </View>
      <SafeAreaView edges={["top"]}>
        <Pressable
          role="button"
          accessibilityLabel={I18n.t("common:goBack")}
          style={(state) => [styles.back, feedbackOf(state)]}
          onPress={closeModal}
        >
          <Icon name={iconConstants.arrowLeft} style={styles.arrow} />
        </Pressable>
      </SafeAreaView>
    </View>
  );
}

const VEIL = "rgba(0, 0, 0, 0.5)";

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: "#000000", overflow: "hidden" },
  centred: { alignItems: "center", justifyContent: "center" },
  // Its wide rim darkens all that lies outside the target.
  veil: { borderWidth: 1000, borderColor: VEIL },
  target: { width: 280, height: 280, borderWidth: 2, borderColor: "#ffffff" },
  back: {
    width: 48,
    height: 48,
    margin: 8,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: VEIL,
  },
  arrow: { height: 24, tintColor: "#ffffff" },
});
