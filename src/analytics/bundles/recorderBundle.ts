import { appConfigApiActions, notifications } from "@/core/constants";
import { crashReporter } from "@/core/log";
import type { Action, AppStore, Bundle } from "@/core/store";

/** Hears of an action, with the state before it. */
type Listener = (action: Action, before: StoreStates) => void;

/** Actions that make events and may be dispatched before the code of analytics has loaded. */
const early: readonly string[] = [
  appConfigApiActions.CREATE_NEW_SESSION_ID,
  notifications.USER_SIGNEDIN,
  notifications.USER_SIGNEDOUT,
  notifications.AUTH_TOKEN_EXPIRED,
];

const listeners = new WeakMap<AppStore, Listener[]>();
const missed = new WeakMap<AppStore, [Action, StoreStates][]>();

/** What can't be told must not undo what the learner did. */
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
  // Listeners come together, and each has to hear of it.
  queueMicrotask(() => missed.delete(store));
}

/** Lets analytics see what the learner does. It is there from the start and small; the rest comes later. */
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
