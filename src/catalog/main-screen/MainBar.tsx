/*
 * Adapts the nested `data` and `callbacks` of a main screen to the flat props of `SchoolBar`.
 * Values pass down unchanged except for the title, which is translated here, and presses come back
 * through the callbacks. `SchoolBar` renders the account button only without a drawer, so the
 * sign-in state, photo and settings callback have no visible effect while `isDrawerEnabled` is
 * true.
 */
import type { ReactNode, Ref } from "react";
import { iconConstants } from "@/assets";
import type { CustomerConfig } from "@/core/config";
import { builtKey, useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { Icon } from "@/ui-mobile/icons";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { SchoolBar } from "./SchoolBar";

interface Learner {
  sharedIsUserLoggedIn: boolean;
  sharedUserProfilePhoto?: string | null;
}

interface MainScreen {
  data: {
    isDrawerEnabled: boolean;
    isOTPMode: boolean;
    screenLabel?: string;
    customerConfigData: CustomerConfig;
    appDisplayVersion: string;
    userData: Learner;
  };
  callbacks: {
    onHandleMenu: () => void;
    onClearCache: () => Promise<void>;
    navigateToGlobalSearch: () => void;
    navigateToSettings: () => void;
    navigateToSignIn: () => void;
  };
}

/**
 * The extra arrow function around `onPress` keeps whatever the bar action passes to its handler
 * from reaching the navigation callback as an argument.
 */
function Search({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation("common");
  const tintColor = useKittenTheme()["background-alternative-color-4"];
  return (
    <TopNavigationAction
      accessibilityLabel={t("search")}
      icon={<Icon name={iconConstants.search} style={{ height: 24, tintColor }} />}
      onPress={() => onPress()}
    />
  );
}

interface MainBarProps extends MainScreen {
  /** The first action in the bar. `MainBar` adds the other actions after it. */
  children: ReactNode;
  ref?: Ref<TopNavBarHandle>;
}

/** The navigation bar of main screens with products. */
export function MainBar({ data, callbacks, children, ref }: MainBarProps) {
  const { t } = useTranslation("product");
  const { sharedIsUserLoggedIn, sharedUserProfilePhoto } = data.userData;
  // A missing or empty `screenLabel` gives an empty title instead of a translation lookup. `ref`
  // ends up on the `TopNavBar` inside `SchoolBar`. "basic" replaces the "primary" status that
  // `AccountAction` would otherwise use.
  return (
    <SchoolBar
      ref={ref}
      title={data.screenLabel ? t(builtKey(data.screenLabel)) : ""}
      hasDrawer={data.isDrawerEnabled}
      onMenu={callbacks.onHandleMenu}
      clearCache={callbacks.onClearCache}
      customerConfigData={data.customerConfigData}
      appDisplayVersion={data.appDisplayVersion}
      isSignedIn={sharedIsUserLoggedIn}
      photo={sharedUserProfilePhoto}
      onSettings={callbacks.navigateToSettings}
      onSignIn={callbacks.navigateToSignIn}
      signInStatus="basic"
    >
      {children}
      {data.isOTPMode && <Search onPress={callbacks.navigateToGlobalSearch} />}
    </SchoolBar>
  );
}
