import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { StoreProvider } from "@/core/store";
import { deInitNotifications, entrance, initNotifications } from "@/navigation";
import { crash } from "@/platform/crash";
import { GestureRoot } from "@/platform/gestures";
import { splash } from "@/platform/splash";
import { BusySign } from "@/ui-mobile/loading";
import { OverlayHost } from "@/ui-mobile/overlay";
import { ColorThemeProvider, EvaColorTheme, TavorProvider, ThemeProvider } from "@/ui-mobile/theme";
import { PellumoStartUpScreen } from "./institute/PellumoStartUpScreen";
import { PageBoundary } from "./navigation/PageBoundary";
import { Root } from "./navigation/Root";
import { beginAhead } from "./start/beginAhead";
import { startAfresh } from "./start/startAfresh";
import { styleScales } from "./start/styleScales";
import { useDeviceSetup } from "./start/useDeviceSetup";
import { useNextStart } from "./start/useNextStart";
import { useSchool } from "./start/useSchool";
import { getKvoStore } from "./store/kvoStore";

/**
 * Runs when the first screen is shown. Before this point, an uncaught error must crash the app, so that a broken update
 * of the app's code is noticed and rolled back. Push messages are set up last, because no screen needs them.
 */
function onScreensMounted(): void {
  splash.hide();
  crash.keepAlive();
  initNotifications().then(
    (result) => console.log("initNotifications complete, result: ", result),
    (error) => console.log("initNotifications exception!!!!!!", error),
  );
}

function onScreensClosed(): void {
  deInitNotifications();
  entrance().forgetOpening();
}

/** The root component. If any part of it fails to render, the learner can restart the app. */
export const App = () => (
  <PageBoundary isWholeApp onRetry={startAfresh}>
    <SchoolStart />
  </PageBoundary>
);

/** Renders the app with the stored school configuration. If no configuration is stored, loads it first. */
function SchoolStart() {
  useDeviceSetup();
  useEffect(() => onScreensClosed, []);
  const school = useSchool(beginAhead);
  if (!school.isSchoolConfigFetched && school.schoolToLoad !== null) return <Spinner />;
  return <SchoolApp school={school} />;
}

const Spinner = () => (
  <View style={styles.centred}>
    <BusySign size="large" color={EvaColorTheme["color-primary-500"]} />
  </View>
);

function SchoolApp({ school }: { school: ReturnType<typeof useSchool> }) {
  const [store] = useState(getKvoStore);
  useNextStart(school);
  const { tavoroContext, kittenTheme } = school;
  return (
    <GestureRoot style={styles.full}>
      <StoreProvider store={store}>
        <TavorProvider tavorCtx={tavoroContext}>
          <ThemeProvider theme={styleScales}>
            <ColorThemeProvider theme={kittenTheme}>
              <OverlayHost>
                <PellumoStartUpScreen getSchoolConfigData={school.getSchoolConfigData}>
                  <Root
                    currentModeIsDark={Boolean(tavoroContext.isDarkMode)}
                    onScreensMounted={onScreensMounted}
                  />
                </PellumoStartUpScreen>
              </OverlayHost>
            </ColorThemeProvider>
          </ThemeProvider>
        </TavorProvider>
      </StoreProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  centred: { flex: 1, alignItems: "center", justifyContent: "center" },
});
