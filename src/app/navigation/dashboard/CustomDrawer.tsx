/*
 * Connects the drawer's view to the store, the school's configuration and the navigation. The
 * outer component decides when the content is rendered and reacts to "back" while the drawer is
 * open. Inside it, the page collects data and callbacks in two hooks and passes them to the view
 * with a small navigation handle.
 */
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
  useDrawerStatus,
} from "@react-navigation/drawer";
import { useDeferredValue, useEffect } from "react";
import { isReferralCodeRequired } from "@/account";
import { getCustomerConfig } from "@/core/config";
import { useAppStore, useStore } from "@/core/store";
import { checkOSPellumoSupport, getAppDisplayVersion } from "@/core/utils";
import { getNavigationConfigs, heldPage, navigate } from "@/navigation";
import { back } from "@/platform/back";
import { Reach } from "@/platform/reach";
import {
  type DrawerCallbacks,
  type DrawerData,
  type DrawerProps,
  DrawerView,
} from "@/ui-mobile/navigation-bars";
import { checkMandatorySignInAndNavigate, navigateToProfileEdit, navigateToSignIn } from "./drawerNavigation";
import { getSegmentStatus, isAffiliationEnabled } from "./drawerRules";
import { refresh } from "./refresh";
import { onPellumoSwitchInstitute } from "./switchInstitute";

function useDrawerData(): DrawerData {
  const learner = useStore(
    "selectSharedIsUserLoggedIn",
    "selectSharedUserProfilePhoto",
    "selectSharedUserName",
    "selectSharedUserEmail",
    "selectIsAffiliate",
  );
  // Both configurations are read by plain calls during rendering, so a change in them appears only
  // when the drawer renders again.
  const customerConfig = getCustomerConfig();
  return {
    appDisplayVersion: getAppDisplayVersion(),
    userData: {
      isUserLoggedIn: learner.sharedIsUserLoggedIn,
      userProfilePhoto: learner.sharedUserProfilePhoto,
      userName: learner.sharedUserName,
      userEmail: learner.sharedUserEmail,
    },
    drawerConfig: getNavigationConfigs(learner.sharedIsUserLoggedIn).drawerConfig,
    customerConfig,
    isSegmentEnabled: getSegmentStatus(customerConfig),
    isReferralCodeRequired: isReferralCodeRequired(customerConfig),
    isAffiliationEnabled: isAffiliationEnabled(customerConfig, learner.isAffiliate),
  };
}

function useDrawerCallbacks(isUserLoggedIn: boolean): DrawerCallbacks {
  const store = useAppStore();
  const actions = useStore("doSignoutUser", "doClearCache", "doRemoveLocalSegment", "doResetAuthState");
  return {
    // Navigation doesn't wait for the sign-out to finish. It gets a literal `false`, because
    // `isUserLoggedIn` still holds the value from the last render.
    onSignOutUser: () => {
      void actions.doSignoutUser();
      checkMandatorySignInAndNavigate(false, getNavigationConfigs().isMandatorySignInRequired);
    },
    goToSignIn: navigateToSignIn,
    goToProfileEdit: navigateToProfileEdit,
    clearCache: () => void refresh(store),
    // Spreading `actions` passes on all the store actions selected above, so removing one from
    // that list also takes it away from the institute switch.
    onPellumoSwitchInstitute: () => onPellumoSwitchInstitute({ isUserLoggedIn, ...actions }),
    checkOSPellumoSupport: () => checkOSPellumoSupport(),
  };
}

function DrawerPage({ navigation, state }: DrawerContentComponentProps) {
  const data = useDrawerData();
  const callbacks = useDrawerCallbacks(data.userData.isUserLoggedIn);
  // With tab navigation, the tabs share one drawer route. A tab's own screen name is then missing
  // from `routeNames`, and the global `navigate` opens it.
  const handle: DrawerProps["navigation"] = {
    closeDrawer: () => navigation.closeDrawer(),
    // Pages that belong to the drawer navigator open inside it. All other pages open in the root stack.
    navigate: (name, params) =>
      state.routeNames.includes(name) ? navigation.navigate<string>(name, params) : navigate(name, params),
  };
  return (
    <DrawerView
      drawerProps={{ navigation: handle, data, callbacks }}
      DrawerContentScrollView={DrawerContentScrollView}
    />
  );
}

/** The drawer's page. While the drawer is closed, opening another screen doesn't rerender it. */
const HeldDrawer = heldPage(DrawerPage);

/**
 * The drawer's content. When the app starts, it is rendered after the first screen, so that the first screen appears
 * sooner.
 */
export function CustomDrawerPage(props: DrawerContentComponentProps) {
  const { navigation } = props;
  // This is false in the first render and true in the deferred one that React schedules after it.
  // It doesn't become false again while the component is mounted.
  const isTurn = useDeferredValue(true, false);
  const isOpen = useDrawerStatus() === "open";
  // The drawer itself handles only the back key of phones, and not the browser's back button.
  useEffect(() => {
    // Returns true only if it closed the drawer. When a root stack page covers the drawer's
    // navigator, `isFocused` is false and the drawer is left as it is.
    const close = () => {
      const isInFront = navigation.isFocused();
      if (isInFront) navigation.closeDrawer();
      return isInFront;
    };
    // The subscription exists only while the drawer is open; closing it changes `isOpen`, which
    // runs the cleanup.
    return isOpen ? back.subscribe(close) : undefined;
  }, [isOpen, navigation]);
  // `Reach` gets the opposite condition to the one around the pages behind the drawer, so the two
  // aren't meant to be reachable together.
  return <Reach isOpen={isOpen}>{isTurn && <HeldDrawer isHeld={!isOpen} page={props} />}</Reach>;
}
