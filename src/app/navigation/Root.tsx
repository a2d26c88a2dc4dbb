/*
 * Builds the frame around all screens: status bar, inactivity tracking, navigation container and
 * root stack. The sign-in state from the store selects the stack's content, and the container's
 * callbacks feed the route reports. Start-up steps that need mounted screens wait for the
 * container's `onReady`.
 */
import { NavigationContainer } from "@react-navigation/native";
import { useEffect, useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { useAppStore, useStore } from "@/core/store";
import { goBack, setTopLevelNavigator } from "@/navigation";
import { back } from "@/platform/back";
import { StatusBarComponent } from "@/ui-mobile/bars";
import { SafeAreaStatusBar } from "@/ui-mobile/headers";
import { NetworkRound } from "@/ui-mobile/images";
import { useKittenTheme } from "@/ui-mobile/theme";
import { containerTheme } from "./containerTheme";
import { RootStack } from "./RootStack";
import { MobileInActivityTrackerWrapperComponent } from "./reports/MobileInActivityTrackerWrapperComponent";
import { useRouteReports } from "./reports/useRouteReports";
import { endUnfinishedSignIn } from "./start-up/endUnfinishedSignIn";
import { navigateToInitialScreens } from "./start-up/navigateToInitialScreens";
import { SituationWatch } from "./start-up/SituationWatch";
import { useReopening } from "./useReopening";
import { useSignInChanges } from "./useSignInChanges";

interface RootProps {
  currentModeIsDark: boolean;
  /** Called when the first screen is mounted. */
  onScreensMounted: () => void;
}

/**
 * The configuration is read each time a title is formatted, so this constant doesn't go stale. The
 * formatter ignores the route, which gives all pages the same title.
 */
const documentTitle = { formatter: () => getCustomerConfig().school_name ?? getCustomerConfig().NAME };

/**
 * The navigation container. It also reports the current screen to the store, and opens another screen when the
 * learner's status requires it (see `SituationWatch`).
 */
function RootNavigator({ currentModeIsDark, onScreensMounted }: RootProps) {
  const store = useAppStore();
  const { sharedIsUserLoggedIn, networkReturnedAt } = useStore(
    "selectSharedIsUserLoggedIn",
    "selectNetworkReturnedAt",
  );
  const reports = useRouteReports();
  const colors = useKittenTheme();
  // `containerTheme` builds a new object on each call. Without the memo, each render would hand
  // the container a new theme and rerender everything that reads it.
  const theme = useMemo(() => containerTheme(colors, currentModeIsDark), [colors, currentModeIsDark]);
  useSignInChanges(sharedIsUserLoggedIn);
  useReopening();
  useEffect(() => back.subscribe(goBack), []);

  // The order matters: an unfinished sign-in is ended before the initial screens are chosen from
  // the same store. That navigation isn't awaited, so `reports.onReady` doesn't wait for it to
  // finish.
  const onReady = () => {
    endUnfinishedSignIn(store);
    onScreensMounted();
    void navigateToInitialScreens(store);
    reports.onReady();
  };
  // `RootStack` is memoised and takes only the sign-in state, so the network's return doesn't
  // rerender it through its props; `NetworkRound` carries that value. `SituationWatch` sits beside
  // the stack, so it stays mounted when screens change.
  return (
    <SafeAreaStatusBar>
      <StatusBarComponent currentModeIsDark={currentModeIsDark} />
      <MobileInActivityTrackerWrapperComponent
        doUpdateUserInactivity={store.doUpdateUserInactivity}
        doNotifyUserActiveState={store.doNotifyUserActiveState}
        getUserActivityBundleData={() => store.getState().userActivityData}
      >
        <NavigationContainer
          ref={setTopLevelNavigator}
          theme={theme}
          documentTitle={documentTitle}
          onReady={onReady}
          onStateChange={reports.onStateChange}
        >
          <NetworkRound value={networkReturnedAt}>
            <RootStack isUserLoggedIn={sharedIsUserLoggedIn} />
          </NetworkRound>
          <SituationWatch />
        </NavigationContainer>
      </MobileInActivityTrackerWrapperComponent>
    </SafeAreaStatusBar>
  );
}

export { RootNavigator as Root };
