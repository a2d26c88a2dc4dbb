import type { CustomerConfig, DrawerConfig, TemplateScreenEntry } from "@/core/config";
import type { navigatorScreens } from "@/core/constants";
import type { ParamsOf } from "./params";
import type { RegisteredRoute, Route } from "./routes";

export interface PlannedRoute {
  routeName: Route;
  params: ParamsOf<typeof navigatorScreens.DASHBOARD>;
}

/** The part of the school's configuration that determines the navigation. */
export type NavigationSettings = Pick<
  CustomerConfig,
  "pricing_model" | "mobileTemplateConfig" | "newsfeed_enabled" | "community_enabled" | "is_mandatory_signin"
>;

export type DashboardScreen = TemplateScreenEntry & { screenName: RegisteredRoute };

export type PlannedDrawer = Required<Pick<DrawerConfig, "isDrawerRequired" | "destinationLabelDisplay">> &
  Omit<DrawerConfig, "destinations" | "divideItemsOn"> & {
    destinations: DashboardScreen[];
    divideItemsOn: number[];
    drawerPosition: "left" | "right";
  };

export interface NavigationPlan {
  dashboard: {
    isTabNavigationRequired: boolean;
    /** False if the learner is signed out and sign-in is mandatory. */
    allowInitialScreens: boolean;
    initialRouteToNavigate: PlannedRoute;
    /** The dashboard's screens in the order of the school's template. */
    initialScreenConfigs: DashboardScreen[];
  };
  /** The screens of the root stack, in the order in which they are registered. */
  navScreensToRegisterOrder: RegisteredRoute[];
  /** Despite its name, this is true if sign-in is mandatory and the learner is signed OUT. */
  isUserLoggedInWithMandatory: boolean;
  isMandatorySignInRequired: boolean;
  drawerConfig: PlannedDrawer;
  isCustomNavigationEnabled?: boolean;
  isTabBarLabelHighlighted?: boolean;
  hideAllTabBarLabels?: boolean;
  tabNavigationIndicatorEnabled?: boolean;
}
