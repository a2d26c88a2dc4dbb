export type { PageRoute } from "./gate/inFront";
export { navigationGate } from "./gate/navigationGate";
export { navigator, withNavRouteProps, withRenderOnlyWhenScreenIsFocused } from "./gate/wrappers";
export { type NavigationChange, type NavigationState, navigationBundle } from "./navigationBundle";
export { deeplinkPushBundle } from "./notifications/deeplinkPushBundle";
export { inAppNotificationBundle } from "./notifications/inAppNotificationBundle";
export { getDrawerConfig, getInitialScreensToShow, getNavigationConfigs } from "./plan/current";
export type {
  DashboardScreen,
  NavigationParams,
  NavigationPlan,
  PlannedDrawer,
  PlannedRoute,
} from "./plan/models";
export { SCHOOL_PRICING_MODELS } from "./plan/planNavigation";
export {
  AuthenticationStackScreens,
  getScreenOptions,
  isRegisteredRoute,
  navScreenConfig,
  type RegisteredRoute,
  registeredRoutes,
} from "./plan/routes";
export {
  getCurrentRouteName,
  getNavigationParam,
  isLastScreen,
  navigate,
  navigateBack,
  navigateFromDashboard,
  navigateToInitialScreen,
  push,
  replace,
  resetNavigation,
  resetNavigationState,
  setTopLevelNavigator,
} from "./service";
export { getCurrentNavigationPath, navigateToSignIn } from "./signInPeriod";
