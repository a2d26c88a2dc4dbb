import { httpBundle } from "@/core/http";
import { persistBundle } from "@/core/persist";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { navigationBundle } from "@/navigation";
import { authBundle } from "../authBundle";

/** What other features know of the learner, as far as authentication asks them. */
const others: Bundle = {
  name: "others",
  selectVisitorSegmentId: () => 5,
  selectIsOnline: () => true,
  selectSharedIsUserLoggedIn: ({ authenticationData }) => authenticationData.userLoginStatus === 3,
};

/** A store with the bundle of signing in alone. */
export function openAuth(restored?: Parameters<typeof authBundle>[0], more: Bundle[] = []) {
  const actions: Action[] = [];
  const recorder: Bundle = {
    name: "recorder",
    getMiddleware: () => () => (next) => (action) => {
      actions.push(action);
      return next(action);
    },
  };
  const store = composeStore([
    recorder,
    httpBundle,
    authBundle(restored),
    navigationBundle(),
    appTimeBundle,
    persistBundle,
    others,
    ...more,
  ]);
  const record = () => store.getState().authenticationData;
  const types = () => actions.map(({ type }) => type);
  return { store, record, actions, types };
}
