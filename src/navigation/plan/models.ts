import type { CustomerConfig, DrawerConfig, TemplateScreenEntry } from "@/core/config";
import type { navigatorScreens } from "@/core/constants";
import type { ParamsOf } from "./params";
import type { RegisteredRoute, Route } from "./routes";

export interface PlannedRoute {
  routeName: Route;
  params: ParamsOf<typeof navigatorScreens.DASHBOARD>;
}

/** What the school's configuration says about navigation. */
export type NavigationSettings = Pick<
  CustomerConfig,
  "pricing_model" | "mobileTemplateConfig" | "newsfeed_enabled" | "community_enabled" | "is_mandatory_signin"
>;

/** A screen of the dashboard; its name is that of a registered route. */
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
    /** False where a signed-out learner may only see the sign-in screens. */
    allowInitialScreens: boolean;
    initialRouteToNavigate: PlannedRoute;
    /** The dashboard's screens in the template's order. */
    initialScreenConfigs: DashboardScreen[];
  };
  /** The root stack's own screens, in the order in which they are registered. */
  navScreensToRegisterOrder: RegisteredRoute[];
  /** True when sign-in is mandatory and the learner is signed OUT, whatever the name says. */
  isUserLoggedInWithMandatory: boolean;
  isMandatorySignInRequired: boolean;
  drawerConfig: PlannedDrawer;
  isCustomNavigationEnabled?: boolean;
  isTabBarLabelHighlighted?: boolean;
  hideAllTabBarLabels?: boolean;
  tabNavigationIndicatorEnabled?: boolean;
}
