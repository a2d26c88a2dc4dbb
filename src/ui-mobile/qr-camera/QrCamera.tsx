/*
 * Shows a live camera behind either an aiming frame or a notice that there is no camera, and
 * passes the text of a scanned code to the owner. `QrScanner` reports through `read` and `fail`. A
 * failure swaps the overlay, while the scanner itself stays mounted. Both overlays and the
 * system's back action leave through `closeModal`. A successful read doesn't close the screen, so
 * the owner has to do that in `onSuccessCallBack`.
 */
import { useCallback, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { iconConstants } from "@/assets";
import { I18n } from "@/i18n";
import { QrScanner } from "@/platform/camera";
import { haptics } from "@/platform/haptics";
import { Icon } from "@/ui-mobile/icons";
import { useBackHandler } from "@/ui-mobile/kit";
import { Toast } from "@/ui-mobile/overlay";
import { feedbackOf } from "@/ui-mobile/press";
import { Button, Text } from "@/ui-mobile/text";

export interface QrCameraProps {
  onSuccessCallBack: (text: string) => void;
  closeModal: () => void;
}

/**
 * Matches only at the start and only in lower case. Codes that begin with `https` keep their
 * scheme.
 */
const PLAIN_WEB_SCHEME = /^http:\/\//;

const NoCamera = ({ leave }: { leave: () => void }) => (
  <View style={[StyleSheet.absoluteFill, styles.centred, styles.notice]}>
    <Text category="h6" style={styles.text}>
      {I18n.t("common:noCamera")}
    </Text>
    <Text style={styles.text}>{I18n.t("common:noCameraHint")}</Text>
    <Button text={I18n.t("common:goBack")} size="small" onPress={leave} />
  </View>
);

/**
 * The veil ignores touches, so it can't block what lies below it. The back button comes later in
 * the tree and is therefore drawn above the veil.
 */
const Target = ({ leave }: { leave: () => void }) => (
  <>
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
        onPress={leave}
      >
        <Icon name={iconConstants.arrowLeft} style={styles.arrow} />
      </Pressable>
    </SafeAreaView>
  </>
);

/** Scans QR codes with a full-screen camera. The app must already have the camera permission. */
export function QrCamera({ onSuccessCallBack, closeModal }: QrCameraProps) {
  // Returning true marks the back press as handled, so that it closes only this screen.
  useBackHandler(() => {
    closeModal();
    return true;
  });
  // Nothing sets this back to false, so the notice stays until the component is mounted again.
  const [hasFailed, setFailed] = useState(false);
  const fail = useCallback(() => setFailed(true), []);
  // Vibrates for each reported code, even if it turns out to be unusable. A missing code, an empty
  // one or one that consists of the bare scheme leaves no text and leads to the toast.
  const read = (code: string) => {
    haptics.vibrate();
    const text = code?.replace(PLAIN_WEB_SCHEME, "");
    if (text) onSuccessCallBack(text);
    else Toast.showToast(I18n.t("common:cantGetQrCode"));
  };
  return (
    <View style={styles.screen}>
      <QrScanner style={StyleSheet.absoluteFill} onScanned={read} onFailed={fail} />
      {hasFailed ? <NoCamera leave={closeModal} /> : <Target leave={closeModal} />}
    </View>
  );
}

const VEIL = "rgba(0, 0, 0, 0.5)";

/**
 * The veil measures 280 + 2 × 1000 = 2280 across, so `screen` has to clip it.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: "#000000", overflow: "hidden" },
  centred: { alignItems: "center", justifyContent: "center" },
  notice: { padding: 32, gap: 16 },
  text: { color: "#ffffff", textAlign: "center" },
  // `target` is the square for the QR code. This wide, translucent border around it darkens the rest of the screen.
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
