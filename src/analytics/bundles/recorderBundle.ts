import { appConfigApiActions, notifications } from "@/core/constants";
import { crashReporter } from "@/core/log";
import type { Action, AppStore, Bundle } from "@/core/store";

/** Gets each action with the state before it. */
type Listener = (action: Action, before: StoreStates) => void;

/** Types of actions that create analytics events, but may be dispatched before the analytics code has loaded. */
const early: readonly string[] = [
  appConfigApiActions.CREATE_NEW_SESSION_ID,
  notifications.USER_SIGNEDIN,
  notifications.USER_SIGNEDOUT,
  notifications.AUTH_TOKEN_EXPIRED,
];

const listeners = new WeakMap<AppStore, Listener[]>();
const missed = new WeakMap<AppStore, [Action, StoreStates][]>();

/** An error in analytics code must not stop the dispatch of an action, so it is only reported. */
function tell(listener: Listener, action: Action, before: StoreStates): void {
  try {
    listener(action, before);
  } catch (error) {
    crashReporter.notify(error);
  }
}

/**
 * Calls the listener for every action from now on, and first for those that were recorded before analytics had
 * loaded.
 */
export function listenToActions(store: AppStore, listener: Listener): void {
  listeners.set(store, [...(listeners.get(store) ?? []), listener]);
  for (const [action, before] of missed.get(store) ?? []) tell(listener, action, before);
  // The analytics store bundles call `listenToActions` directly after one another, and each of them needs the
  // actions in `missed`. They are therefore deleted in a microtask, which runs after all the calls.
  queueMicrotask(() => missed.delete(store));
}

/**
 * Passes all actions to the analytics code. This store bundle is loaded at the start of the app, the rest of
 * the analytics code later.
 */
export const analyticsRecorder: Bundle = {
  name: "analyticsRecorder",
  getMiddleware: () => (store) => (next) => (action) => {
    const before = store.getState();
    const result = next(action);
    const heard = listeners.get(store);
    if (heard) for (const listener of heard) tell(listener, action, before);
    else if (early.includes(action.type)) missed.set(store, [...(missed.get(store) ?? []), [action, before]]);
    return result;
  },
};
