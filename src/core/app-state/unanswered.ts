import type { AppStore } from "@/core/store";
import type { UnderWay } from "./underWay";

type Retry = () => unknown;

/** Unanswered reads that wait for the network, by action type and by the part of the state that they fill. */
const waiting = new WeakMap<AppStore, Map<string, Retry>>();

const placeOf = ({ type, place }: UnderWay) => `${type} ${place}`;
const returnedAt = (store: AppStore) => (store.getState() as Partial<StoreStates>).networkStatus?.returnedAt;

function awaitNetwork(store: AppStore): Map<string, Retry> {
  const retries = new Map<string, Retry>();
  const before = returnedAt(store);
  const stop = store.subscribe(() => {
    if (returnedAt(store) === before) return;
    stop();
    waiting.delete(store);
    for (const retry of retries.values()) retry();
  });
  waiting.set(store, retries);
  return retries;
}

/** Repeats an unanswered read when a lost network has returned. */
export function repeatLater(store: AppStore, operation: UnderWay, retry: Retry): void {
  (waiting.get(store) ?? awaitNetwork(store)).set(placeOf(operation), retry);
  (store as Partial<AppStore>).doDoubtNetwork?.();
}

/** Cancels the repetition for the same part of the state, because a new request replaces it. */
export const dropRepeat = (store: AppStore, operation: UnderWay): unknown =>
  waiting.get(store)?.delete(placeOf(operation));
