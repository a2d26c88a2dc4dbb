import { CommonActions, type NavigationContainerRef, StackActions } from "@react-navigation/native";
import { navigatorScreens } from "@/core/constants";
import { getNavigationConfigs } from "./plan/current";
import type { NavigationParams } from "./plan/models";
import { type RootRoute, rootRoutesFor } from "./plan/rootRoutes";

// biome-ignore lint/suspicious/noExplicitAny: the routes' parameters are read where they arrive
type Navigator = NavigationContainerRef<any>;
let navigator: Navigator | null = null;

/** The root navigator hands in its container here, and nothing when it goes away. */
export const setTopLevelNavigator = (container: Navigator | null): void => {
  navigator = container;
};

/** A call before there is a navigator is dropped, not kept for later. */
function withNavigator<Result>(use: (ready: Navigator) => Result): Result | undefined {
  if (navigator?.isReady()) return use(navigator);
  console.log("Navigator is null. Not navigating");
  return undefined;
}

/** Opens a screen, or returns to it when it is already open beneath. */
export const navigate = (routeName: string, params?: NavigationParams): void =>
  withNavigator((ready) =>
    ready.dispatch(CommonActions.navigate({ name: routeName, params: { ...params }, pop: true })),
  );

/** Opens a screen on top, also when it is open already. */
export const push = (routeName: string, params?: NavigationParams): void =>
  withNavigator((ready) => ready.dispatch(StackActions.push(routeName, { ...params })));

export const replace = (routeName: string, params?: NavigationParams): void =>
  withNavigator((ready) => ready.dispatch(StackActions.replace(routeName, { ...params })));

export const navigateBack = (): void =>
  withNavigator((ready) => {
    if (ready.canGoBack()) ready.dispatch(CommonActions.goBack());
  });

const resetTo = (ready: Navigator, routes: RootRoute[]) =>
  ready.resetRoot({ ...ready.getRootState(), index: routes.length - 1, routes } as never);

/** Leaves the learner with the request to reopen the app. */
export const resetNavigation = (): void =>
  withNavigator((ready) =>
    ready.resetRoot({ index: 0, routes: [{ name: navigatorScreens.APP_REFRESH_SCREEN }] }),
  );

interface SignedIn {
  isUserLoggedIn: boolean;
}

const startOf = (isUserLoggedIn: boolean) =>
  getNavigationConfigs(isUserLoggedIn).dashboard.initialRouteToNavigate;

/** Leaves only the screen with which the app starts. */
export const resetNavigationState = ({ isUserLoggedIn }: SignedIn): void =>
  withNavigator((ready) => {
    const { routeName, params } = startOf(isUserLoggedIn);
    resetTo(ready, [{ name: routeName, params }]);
  });

export const navigateToInitialScreen = (isUserLoggedIn: boolean): void => {
  const { routeName, params } = startOf(isUserLoggedIn);
  replace(routeName, params);
};

/** Opens the target of a link or a push message with the dashboard beneath it. */
export const navigateFromDashboard = ({
  routeName,
  params,
  isUserLoggedIn,
}: SignedIn & { routeName: string; params?: NavigationParams }): void =>
  withNavigator((ready) =>
    resetTo(ready, rootRoutesFor(getNavigationConfigs(isUserLoggedIn), routeName, params)),
  );

/** The parameters that the root route in front carries for the screen inside it. */
export const getNavigationParam = (): NavigationParams =>
  withNavigator((ready) => {
    const state = ready.getRootState();
    return (state?.routes[state.index]?.params as { params?: NavigationParams } | undefined)?.params;
  }) ?? {};

export const isLastScreen = (): boolean =>
  withNavigator((ready) => ready.getRootState()?.routes.length === 1) ?? false;

/** The route in front, however deep it lies. */
export const getCurrentRouteName = (): string =>
  (navigator?.isReady() && navigator.getCurrentRoute()?.name) || "";
