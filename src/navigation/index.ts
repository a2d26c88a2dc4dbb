export { SCHOOL_PRICING_MODELS } from "@/core/constants";
export { navigateToAppStore } from "./appStore";
export { checkForUpdate } from "./entrance/checkForUpdate";
export { entrance, openEntrance } from "./entrance/entrance";
export { goBack, leadOn, showFirst } from "./entrance/leadOn";
export { type FirstScreen, isSignInScreen, leadsOn } from "./entrance/screenBefore";
export { WithTemplateConfigChangeListener } from "./gate/configChange";
export { heldPage } from "./gate/heldPage";
export type { PageNavigation, PageRoute } from "./gate/inFront";
export { navigationGate } from "./gate/navigationGate";
export type { PageProps, Pages } from "./gate/pageProps";
export { navigator, withNavRouteProps, withRenderOnlyWhenScreenIsFocused } from "./gate/wrappers";
export { useBackKey } from "./leaving/useBackKey";
export { standUpright, withBackHandlerListener } from "./leaving/withBackHandlerListener";
export { navigationState } from "./links/deepLinkState";
export { constructEsignRedirectUrl } from "./links/esign";
export { getQueryParams } from "./links/linkText";
export type { DeepLinkTarget } from "./links/matchPage";
export { getExchangeToken, isOwnLink } from "./links/ownLinks";
export { checkForAuthStackScreens, parseDeeplink } from "./links/parseDeeplink";
export * as webConfig from "./links/webConfig";
export {
  accessibleRoutesWithMandatorySignIn,
  redirectionRoutes,
  webRouteScreens,
  webRoutes,
} from "./links/webRoutes";
export { webRoutesAs } from "./links/webRoutesAs";
export { type NavigationChange, type NavigationState, navigationBundle } from "./navigationBundle";
export { deeplinkPushBundle } from "./notifications/device-token/deeplinkPushBundle";
export { inAppNotificationBundle } from "./notifications/in-app/inAppNotificationBundle";
export { notificationData } from "./notifications/notificationData";
export { deInitNotifications, initNotifications } from "./notifications/push-client/pushClient";
export {
  bgMessageReceiverEvent,
  sendPushMessageEvents,
} from "./notifications/push-client/sendPushMessageEvents";
export { getDrawerConfig, getInitialScreensToShow, getNavigationConfigs } from "./plan/current";
export type {
  DashboardScreen,
  NavigationPlan,
  PlannedDrawer,
  PlannedRoute,
} from "./plan/models";
export type { LinkedRoute, LinkParams, PageParams, ParamsOf, SomeParams } from "./plan/params";
export {
  AuthenticationStackScreens,
  getScreenOptions,
  isRegisteredRoute,
  navScreenConfig,
  type RegisteredRoute,
  type Route,
  registeredRoutes,
  type ScreenName,
} from "./plan/routes";
export { moveReporter } from "./school-page/moveReporter";
export { type PageEvents, SchoolPage, type SchoolPageProps } from "./school-page/SchoolPage";
export { usePageLearner } from "./school-page/usePageLearner";
export { WebPage } from "./school-page/WebPage";
export { type WebviewConfigProps, withWebviewConfigProps } from "./school-page/withWebviewConfigProps";
export {
  close,
  getCurrentRouteName,
  getNavigationParam,
  getNavigationParams,
  getRouteBeneath,
  isLastScreen,
  navigate,
  navigateBack,
  navigateFromDashboard,
  navigateNamed,
  navigateToInitialScreen,
  push,
  replace,
  resetNavigation,
  resetNavigationState,
  setTopLevelNavigator,
} from "./service";
export { getCurrentNavigationPath, navigateToSignIn } from "./signInPeriod";
