/*
 * Keeps the current route in the store. The two action methods log a change with redacted
 * parameters and dispatch it. For a new screen the reducer builds a fresh state, and for a
 * sub-screen it adds to the present one. Parameters of a route are stored twice, as top-level
 * fields and together in `navigationParams`, so that they can still be told apart from the
 * navigator's data. Each change of screen also starts the check of the sign-in period.
 */
import { notifications } from "@/core/constants";
import { redact } from "@/core/log";
import type { Action, Bundle } from "@/core/store";
import { openEntrance } from "./entrance/entrance";
import type { SomeParams } from "./plan/params";
import type { ScreenName } from "./plan/routes";
import { checkSignInPeriod } from "./signInPeriod";

interface Reported {
  /** The current route. Null until the first route is reported. */
  currentScreen: ScreenName | null;
  prevScreen?: ScreenName | null;
  isForwardNavigation?: boolean;
  navigationId: number;
  currentSubScreen?: number | string;
  /**
   * Holds the parameters of the last change of screen. Those of a sub-screen only become top-level
   * fields and aren't added here.
   */
  navigationParams?: SomeParams;
  currentBundleId?: number;
  currentCourseId?: number;
}

/** The current route's parameters are also top-level fields of the state. */
export type NavigationState = Reported & SomeParams;

export interface NavigationChange {
  currentScreen: ScreenName;
  prevScreen: ScreenName | null;
  navigationId: number;
  params: SomeParams;
  isServer?: boolean;
  isForwardNavigation?: boolean;
}

interface SubNavigationChange {
  currentSubScreen: number | string;
  params: SomeParams;
}

declare global {
  interface StoreStates {
    navigationData: NavigationState;
  }
  interface StoreSelectors {
    selectNavigationCurrentScreen: ScreenName | null;
    selectNavigationPrevScreen: ScreenName | null | undefined;
    selectNavigationCurrentNavId: number;
    selectNavigationCurrentSubScreen: number | string | undefined;
    selectNavigationParams: SomeParams;
    selectNavigationData: NavigationState;
  }
  interface StoreActions {
    doSendNavChangeEvent(
      currentScreen: ScreenName,
      prevScreen: ScreenName | null,
      navigationId: number,
      params: SomeParams,
      isServer?: boolean,
      isForwardNavigation?: boolean,
    ): void;
    doSendSubNavChangeEvent(currentSubScreen: number | string, params: SomeParams): void;
  }
  interface StoreMessages {
    [notifications.NAVIGATION_CHANGED]: NavigationChange;
    [notifications.SUB_NAVIGATION_CHANGED]: SubNavigationChange;
  }
}

const NavigationInitialState: NavigationState = {
  currentScreen: null,
  navigationId: 0,
  currentBundleId: 0,
  currentCourseId: 0,
  currentSubScreen: 0,
};

/**
 * A shared object, so that the selector returns the same reference each time. A new `{}` per call
 * would look like a change to code that compares references.
 */
const noParams: SomeParams = {};

/**
 * The route parameters are spread first, so that they can't overwrite the other fields. Route parameters can come from
 * a link and have any name.
 */
const stateAfter = (change: NavigationChange): NavigationState => ({
  ...change.params,
  currentScreen: change.currentScreen,
  prevScreen: change.prevScreen,
  isForwardNavigation: change.isForwardNavigation ?? false,
  navigationId: change.navigationId,
  navigationParams: { ...change.params },
});

/**
 * Merges a sub-screen into the state of the current screen. Its parameters stay as top-level
 * fields until the next change of screen, which drops them.
 */
const withSubScreen = (
  state: NavigationState,
  { currentSubScreen, params }: SubNavigationChange,
): NavigationState => {
  const { currentScreen, prevScreen, isForwardNavigation, navigationId, navigationParams } = state;
  // Spread after `params` to restore the navigator's own fields. If `navigationId` is 7 and a
  // parameter of that name is 1, the state keeps 7.
  const reported = { currentScreen, prevScreen, isForwardNavigation, navigationId, navigationParams };
  return { ...state, ...params, ...reported, currentSubScreen };
};

/** Store bundle with the current screen and its parameters. */
export const navigationBundle = (initialState = NavigationInitialState): Bundle => ({
  name: "navigationData",
  init: openEntrance,
  getReducer:
    () =>
    (state: NavigationState = initialState, action: Action) => {
      if (action.type === notifications.NAVIGATION_CHANGED) return stateAfter(action);
      // Other actions get the same state object back, so they don't count as a change.
      return action.type === notifications.SUB_NAVIGATION_CHANGED ? withSubScreen(state, action) : state;
    },

  selectNavigationCurrentScreen: (state) => state.navigationData.currentScreen,
  selectNavigationPrevScreen: (state) => state.navigationData.prevScreen,
  selectNavigationCurrentNavId: (state) => state.navigationData.navigationId,
  selectNavigationCurrentSubScreen: (state) => state.navigationData.currentSubScreen,
  selectNavigationParams: (state) => state.navigationData.navigationParams ?? noParams,
  selectNavigationData: (state) => state.navigationData,

  doSendNavChangeEvent:
    (currentScreen, prevScreen, navigationId, params, isServer, isForwardNavigation) => (context) => {
      console.log(
        "Navigation Changed ",
        prevScreen,
        ":",
        currentScreen,
        ":",
        navigationId,
        ":",
        redact(params),
      );
      // Dispatched before the sign-in check starts, so the new screen is already in the state by
      // then. The check isn't awaited and doesn't hold up navigation.
      context.dispatch({
        type: notifications.NAVIGATION_CHANGED,
        currentScreen,
        prevScreen,
        navigationId,
        params,
        isServer,
        isForwardNavigation,
      });
      // If the storage can't be read, the learner stays signed in.
      checkSignInPeriod(context, Date.now()).catch(() => undefined);
    },
  doSendSubNavChangeEvent:
    (currentSubScreen, params) =>
    ({ dispatch }) => {
      // Parameters can hold tokens from a link, so they go through `redact` here as well.
      console.log("Sub Navigation Changed ", ":", currentSubScreen, ":", redact(params));
      dispatch({ type: notifications.SUB_NAVIGATION_CHANGED, currentSubScreen, params });
    },
});
