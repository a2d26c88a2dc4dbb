/*
 * Connects the community pages to the app. For each render, `toData` combines the selected store
 * state with settings that depend on the school, the learner and the route. The callbacks are
 * built from the store and the navigation, and the page receives all of it as props.
 */
import { DrawerActions, useNavigation } from "@react-navigation/native";
import { type ComponentType, useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import { userRole } from "@/core/enums";
import { type Connected, useAppStore, useStore } from "@/core/store";
import { getAppDisplayVersion } from "@/core/utils";
import { getInitialScreensToShow, getNavigationConfigs, type PageRoute } from "@/navigation";
import { type CommunityCallbacks, communityCallbacks } from "./communityCallbacks";

/**
 * Each selector arrives in `data` without its prefix, so `selectCommunitiesList` becomes
 * `communitiesList`. `as const` keeps the literal names from which the type of `data` is derived.
 */
const names = [
  "selectCommunityLoads",
  "selectCommunitiesFetchStatus",
  "selectCommunityState",
  "selectCommunityError",
  "selectCommunitiesList",
  "selectCurrentCommunityDetails",
  "selectCurrentCommunityContents",
  "selectCurrentCommunityPost",
  "selectCommunityProductsList",
  "selectCommunityUrlToken",
  "selectSharedUserId",
  "selectSharedIsUserLoggedIn",
  "selectSharedUserProfilePhoto",
  "selectSharedAuthToken",
  "selectUserRoleType",
  "selectInAppNotificationsLatestCount",
] as const;

/**
 * Roles that manage every community. Other learners need the privilege in the details of the open
 * community.
 */
const managers: readonly unknown[] = [userRole.ROOT_ADMIN, userRole.SCHOOL_ADMIN];

function toData(store: Connected<(typeof names)[number]>, route?: PageRoute) {
  const config = getCustomerConfig();
  const details = store.currentCommunityDetails;
  return {
    ...store,
    customerConfig: config,
    isSubscriptionMode: config.pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
    isManager: managers.includes(store.userRoleType) || Boolean(details?.hasManagementPrivilege),
    /** True if the screen is a tab in the app's tab bar. */
    isTab: getInitialScreensToShow().initialScreens.some(({ screenName }) => screenName === route?.name),
    isDrawerEnabled: getNavigationConfigs(store.sharedIsUserLoggedIn).drawerConfig.isDrawerRequired,
    appDisplayVersion: getAppDisplayVersion(),
  };
}

export interface CommunityProps {
  data: ReturnType<typeof toData>;
  callbacks: CommunityCallbacks & { toggleDrawer: () => void };
  route?: PageRoute;
}

/** Passes the communities in the app's state, and the callbacks that change them, to a page. */
export function CommunityAdapter(Page: ComponentType<CommunityProps>) {
  // Each call of the adapter creates a new component type, so call it once per page outside of
  // rendering. Otherwise React would remount the page and lose its state.
  const CommunityAdapterComponent = ({ route }: { route?: PageRoute }) => {
    const app = useAppStore();
    const navigation = useNavigation();
    // Memoized so that pages get the same functions on each render while the store and the
    // navigation stay the same.
    const callbacks = useMemo(
      () => ({
        ...communityCallbacks(app),
        toggleDrawer: () => navigation.dispatch(DrawerActions.toggleDrawer()),
      }),
      [app, navigation],
    );
    return <Page route={route} data={toData(useStore(...names), route)} callbacks={callbacks} />;
  };
  return CommunityAdapterComponent;
}
