import { httpBundle } from "@/core/http";
import { persistBundle } from "@/core/persist";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { navigationBundle } from "@/navigation";
import { authBundle } from "../authBundle";

/** Stubs for selectors of other store bundles. */
const others: Bundle = {
  name: "others",
  selectVisitorSegmentId: () => 5,
  selectIsOnline: () => true,
  selectSharedIsUserLoggedIn: ({ authenticationData }) => authenticationData.userLoginStatus === 3,
};

/** Creates a store for tests of the sign-in. It contains only the store bundles that the sign-in needs. */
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
