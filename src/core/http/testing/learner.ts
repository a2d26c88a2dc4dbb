/*
 * Builds a store from the app's HTTP, app time and persistence bundles and two minimal state
 * bundles, so that tests drive requests by dispatching actions. `signIn` and `moveTo` change the
 * token, id and `vl`, which `readSession` takes from the store. The names and shapes of the two
 * states therefore have to match what `readSession` expects.
 */
import { persistBundle } from "@/core/persist";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import type { HttpApi } from "../httpApi";
import { httpBundle } from "../httpBundle";

interface Learner {
  authToken: string | null;
  studentId: number;
}
/**
 * There is no `userLoginStatus` in this state, so `learnerOf` decides by the id and token alone.
 * Both are falsy here, which makes this a visitor.
 */
const nobody: Learner = { authToken: null, studentId: 0 };

/** The part of the sign-in state that requests depend on. */
const signInBundle = {
  name: "authenticationData",
  getReducer:
    () =>
    (state = nobody, action: Action): Learner => {
      if (action.type === "@notifications/userSignedin")
        return { authToken: action.params.data.token, studentId: action.params.data.id ?? 0 };
      return action.type === "@notifications/userSignedout" ? nobody : state;
    },
  // `handleUnauthorized` looks this method up by its name on the store. The first action leaves
  // this reducer's state unchanged. The second resets it to `nobody`, so a later response to the
  // old token no longer counts as the current learner's.
  doSetAutTokenExpired:
    () =>
    ({ dispatch }: { dispatch: (action: { type: string }) => void }) => {
      dispatch({ type: "@notifications/authTokenExpired" });
      dispatch({ type: "@notifications/userSignedout" });
    },
} as unknown as Bundle;

const LOCATED = "@userAndSchool/sessionLocationInfoSuccess";

const schoolBundle = {
  name: "userAndSchoolData",
  getReducer:
    () =>
    (state = { schoolConfigData: { vl: 3 } }, action: Action) =>
      action.type === LOCATED ? { schoolConfigData: { vl: action.data.location_properties.vl ?? 0 } } : state,
} as unknown as Bundle;

/** Creates a store for requests and storage only, and a function that signs a learner in. */
export function openApp() {
  const actions: string[] = [];
  const recorder: Bundle = {
    name: "recorder",
    getMiddleware: () => () => (next) => (action) => {
      actions.push(action.type);
      return next(action);
    },
  };
  const store = composeStore([
    httpBundle,
    signInBundle,
    schoolBundle,
    appTimeBundle,
    persistBundle,
    recorder,
  ]);
  const httpApi = store.dispatch((context) => context.httpApi) as HttpApi;
  // `signIn(1)` stores the token `token-1`, while `signIn(0, "")` results in a visitor.
  const signIn = (studentId: number, authToken = `token-${studentId}`, isSameUserReLoggedIn = false) =>
    store.dispatch({
      type: "@notifications/userSignedin",
      params: { userId: studentId, email: null, data: { token: authToken, id: studentId } },
      isSameUserReLoggedIn,
    });
  const moveTo = (vl: number) =>
    store.dispatch({
      type: LOCATED,
      data: { location_properties: { vl } },
      sessionInfoCurrentSessionId: 1,
      arePricesStale: true,
    });
  return { store, httpApi, signIn, moveTo, actions };
}
