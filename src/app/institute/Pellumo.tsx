/*
 * Builds the screen on which a learner picks an institute, and decides which of three views is
 * visible: the camera, the help steps or the code form. `useInstituteChoice` does the connecting,
 * `useScanner` tracks the camera, and the typed code is held here. A scanned text and a typed code
 * both end in the choice hook, whose error and disabled state flow back into the form.
 */
import { useEffect, useState } from "react";
import { ScrollView, StatusBar, StyleSheet } from "react-native";
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { cameraAccessType, navigatorScreens } from "@/core/constants";
import { getCameraPermission } from "@/core/permissions";
import { I18n } from "@/i18n";
import { haptics } from "@/platform/haptics";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Layout } from "@/ui-mobile/layout";
import { alert } from "@/ui-mobile/overlay";
import { QrCamera } from "@/ui-mobile/qr-camera";
import { ColorThemeProvider, getDarkColorTheme } from "@/ui-mobile/theme";
import { CodeForm } from "./CodeForm";
import { Promises } from "./Promises";
import { ShowMoreComponent } from "./ShowMoreComponent";
import { type InstituteChoiceProps, useInstituteChoice } from "./useInstituteChoice";

export interface PellumoProps extends InstituteChoiceProps {
  doSendNavChangeEvent: StoreActions["doSendNavChangeEvent"];
}

/**
 * Built once when the module loads, so each render gives the theme provider the same object.
 */
const dark = getDarkColorTheme();

const showTheToast = () => alert("Access Permission", I18n.t("common:cameraPermissionDenied"));

/**
 * Keeps the wish to scan apart from the camera permission. The camera appears only when both are
 * true, so a refused permission leaves the form on the screen.
 */
function useScanner() {
  const [isScanRequested, setScanRequested] = useState(false);
  const [isCameraAllowed, setCameraAllowed] = useState(false);
  // A refusal ends in an alert instead of a rejected promise, so `open` needs no error handling
  // for it.
  const getCameraAccess = () =>
    getCameraPermission(cameraAccessType.QR_CODE_SCANNER).then(() => setCameraAllowed(true), showTheToast);
  return {
    isScanRequested,
    isScanning: isScanRequested && isCameraAllowed,
    open: async () => {
      // Once access has been granted, later scans skip this step for as long as the screen stays
      // mounted.
      if (!isCameraAllowed) await getCameraAccess();
      setScanRequested(true);
    },
    close: () => setScanRequested(false),
  };
}

/**
 * The first screen of the app that serves many institutes. The learner chooses the institute to which the app connects.
 */
export function Pellumo({ doSendNavChangeEvent, ...props }: PellumoProps) {
  const choice = useInstituteChoice(props);
  const scanner = useScanner();
  const [isShowInfoModalEnable, setIsShowInfoModalEnabled] = useState(false);
  // Kept here because the form unmounts while the camera or the help steps are visible, and would
  // otherwise lose the typed code.
  const [code, setCode] = useState("");
  useEffect(() => {
    doSendNavChangeEvent(navigatorScreens.PELLUMO_STARTUP_SCREEN, null, Date.now(), {}, false, false);
  }, [doSendNavChangeEvent]);

  // Closes the camera first, so that the form is back to show the progress or an error while the
  // scanned text is handled.
  const onScanned = (text: string) => {
    scanner.close();
    void choice.onScanned(text);
  };
  // An error message stays while the learner corrects the code, for example from "42" to "4", and
  // goes when the field becomes empty.
  const changeCode = (text: string) => {
    setCode(text);
    if (!text) choice.clearError();
  };
  const showSteps = () => {
    haptics.tick();
    setIsShowInfoModalEnabled(true);
  };

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar barStyle="dark-content" />
      <ColorThemeProvider theme={dark}>
        {scanner.isScanning ? (
          <QrCamera onSuccessCallBack={onScanned} closeModal={scanner.close} />
        ) : (
          <KeyboardFrame>
            <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
              <Promises isHeld={scanner.isScanRequested} />
              <Layout level="2" style={styles.panel}>
                <SafeAreaView edges={["bottom"]} style={styles.column}>
                  {isShowInfoModalEnable ? (
                    <ShowMoreComponent {...{ isShowInfoModalEnable, setIsShowInfoModalEnabled }} />
                  ) : (
                    <CodeForm
                      defaultValue={code}
                      schoolConfigError={{ errorMsg: choice.errorMsg }}
                      disabled={choice.disabled}
                      onChangeCode={changeCode}
                      onSumbit={choice.onSumbit}
                      onScanPress={scanner.open}
                      onKnowHowPress={showSteps}
                    />
                  )}
                </SafeAreaView>
              </Layout>
            </ScrollView>
          </KeyboardFrame>
        )}
      </ColorThemeProvider>
    </SafeAreaProvider>
  );
}

/**
 * `flexGrow` lets a short page fill the screen, while a taller one can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  panel: {
    padding: 24,
    paddingBottom: 16,
    marginTop: -24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  column: { width: "100%", maxWidth: 480, alignSelf: "center" },
});
