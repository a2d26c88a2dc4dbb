/*
 * Keeps the route to open after the sign-in, together with the progress of its restore from
 * storage. On a new start the reactor finds no route and the state NOT_RESTORED, and calls
 * doSetPostSigninRoute without an argument, which loads the stored route. The reducer holds the
 * route until a navigation reaches its path. It then raises a flag that makes persistFunc store
 * the cleared state.
 */
import { cacheVersions, notifications } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector, type PersistItem } from "@/core/store";
import { getCurrentPathName } from "../device/webSession";
import {
  POST_SIGNIN_RESTORE_STATE,
  type PostSignInRoute,
  type PostSignInRouteState,
  postSiginInRouteActions,
} from "./models";
import { getPostSignInRoutePersistData, POST_SIGIN_ROUTE_PERSIST_KEY } from "./stored";

const { SET_POST_SIGNIN_ROUTE, NAVIGATION_CHANGED } = notifications;
const {
  POST_SIGNIN_ROUTE_RESTORING,
  POST_SIGNIN_ROUTE_RESTORED,
  POST_SIGNIN_ROUTE_RESTORE_FAILED,
  POST_SIGNIN_ROUTE_NO_DATA_TO_RESTORE,
} = postSiginInRouteActions;

/**
 * Merged into the global store interfaces, so that this bundle's state, selectors, action and
 * messages are typed wherever the store is used.
 */
declare global {
  interface StoreStates {
    postSignInRouteState: PostSignInRouteState;
  }
  interface StoreSelectors {
    selectPostSigninRoute: PostSignInRoute | null;
    selectPostSignInRouteData: PostSignInRouteState;
  }
  interface StoreActions {
    doSetPostSigninRoute(route?: PostSignInRoute | null): Promise<void>;
  }
  interface StoreMessages {
    [notifications.SET_POST_SIGNIN_ROUTE]: { route: PostSignInRoute | null };
    [postSiginInRouteActions.POST_SIGNIN_ROUTE_RESTORING]: Bare;
    [postSiginInRouteActions.POST_SIGNIN_ROUTE_RESTORED]: Bare;
    [postSiginInRouteActions.POST_SIGNIN_ROUTE_RESTORE_FAILED]: Bare;
    [postSiginInRouteActions.POST_SIGNIN_ROUTE_NO_DATA_TO_RESTORE]: Bare;
  }
}

const initial: PostSignInRouteState = {
  postSigninRoute: null,
  postSignInRouteRestoreState: POST_SIGNIN_RESTORE_STATE.NOT_RESTORED,
};

/**
 * Maps each restore action to the state that it leads to. The reducer ignores types that have no
 * entry here.
 */
const restoreStates: Record<string, PostSignInRouteState["postSignInRouteRestoreState"]> = {
  [POST_SIGNIN_ROUTE_RESTORING]: POST_SIGNIN_RESTORE_STATE.RESTORING,
  [POST_SIGNIN_ROUTE_RESTORED]: POST_SIGNIN_RESTORE_STATE.RESTORED,
  [POST_SIGNIN_ROUTE_RESTORE_FAILED]: POST_SIGNIN_RESTORE_STATE.RESTORE_FAILED,
  [POST_SIGNIN_ROUTE_NO_DATA_TO_RESTORE]: POST_SIGNIN_RESTORE_STATE.NO_DATA_TO_RESTORE,
};

/**
 * Clears the route when the learner has reached it. This only happens on the school's website, which shares
 * this code, because the current path is always null in this app.
 */
function afterNavigation(state: PostSignInRouteState): PostSignInRouteState {
  const path = state.postSigninRoute?.href?.pathname;
  // The path must not be empty, so a route such as {} is never cleared by a navigation.
  const isReached = Boolean(path) && path === getCurrentPathName();
  // The flag is raised in the same step that clears the route, so persistFunc sees both and
  // overwrites the stored route for this navigation.
  if (isReached) return { ...state, postSigninRoute: null, shouldRemoveFromPersist: true };
  // The next navigation lowers the flag, so that the cleared state isn't written again each time.
  // If it is already false, the same object is returned and nothing counts as changed.
  return state.shouldRemoveFromPersist === false ? state : { ...state, shouldRemoveFromPersist: false };
}

function reducer(state: PostSignInRouteState = initial, action: Action): PostSignInRouteState {
  const { type } = action;
  if (action.type === SET_POST_SIGNIN_ROUTE) return { ...state, postSigninRoute: action.route ?? null };
  if (type === NAVIGATION_CHANGED) return afterNavigation(state);
  // hasOwn keeps inherited names such as "toString" from being found as restore actions.
  const restored = Object.hasOwn(restoreStates, type) ? restoreStates[type] : undefined;
  return restored === undefined ? state : { ...state, postSignInRouteRestoreState: restored };
}

/**
 * After the route was reached, the stored value is overwritten, so that the next start doesn't use it again.
 */
const persistFunc = (_name: string, state: PostSignInRouteState, { type }: Action): PersistItem[] =>
  type === SET_POST_SIGNIN_ROUTE || state.shouldRemoveFromPersist
    ? [{ key: POST_SIGIN_ROUTE_PERSIST_KEY, value: state }]
    : [];

/**
 * Remembers the given route, or restores the stored one if there is none. Null and undefined both
 * ask for the restore.
 */
const doSetPostSigninRoute: Bundle["doSetPostSigninRoute"] =
  (route) =>
  async ({ dispatch }) => {
    // This read is awaited even if a route is given, so callers must await the action before they
    // rely on the route being in the state.
    const stored = (await getPostSignInRoutePersistData(cacheVersions))?.postSigninRoute;
    const remember = (it: PostSignInRoute) => dispatch({ type: SET_POST_SIGNIN_ROUTE, route: it });
    if (route) {
      remember(route);
      return;
    }
    // Covers a missing record as well as one with a null route, which is what remains after the
    // route was reached. The dispatch leaves NOT_RESTORED, so the reactor doesn't ask again.
    if (!stored) {
      dispatch({ type: POST_SIGNIN_ROUTE_NO_DATA_TO_RESTORE });
      return;
    }
    // Leaves NOT_RESTORED before the route is set, so the reactor's condition no longer holds
    // while the restore runs.
    dispatch({ type: POST_SIGNIN_ROUTE_RESTORING });
    try {
      remember(stored);
      dispatch({ type: POST_SIGNIN_ROUTE_RESTORED });
    } catch {
      dispatch({ type: POST_SIGNIN_ROUTE_RESTORE_FAILED });
    }
  };

/**
 * The route that the learner wanted to open when they had to sign in. It is stored, so that it survives a
 * restart.
 */
export const postSignInRouteBundle = (): Bundle => ({
  name: "postSignInRouteState",
  getReducer: () => reducer,
  persistActions: [NAVIGATION_CHANGED, SET_POST_SIGNIN_ROUTE],
  persistVersion: cacheVersions.POST_SIGNIN_ROUTE,
  persistFunc,
  selectPostSigninRoute: (state) => state.postSignInRouteState.postSigninRoute,
  selectPostSignInRouteData: (state) => state.postSignInRouteState,
  doSetPostSigninRoute,
  reactorShouldRestorePostSignInRoute: createSelector(
    "selectPostSigninRoute",
    "selectPostSignInRouteData",
    (route, { postSignInRouteRestoreState }) =>
      !route && postSignInRouteRestoreState === POST_SIGNIN_RESTORE_STATE.NOT_RESTORED
        ? { actionCreator: "doSetPostSigninRoute" }
        : undefined,
  ),
});
