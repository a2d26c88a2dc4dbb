import type { AppStore } from "@/core/store";
import type { UnderWay } from "./underWay";

type Retry = () => unknown;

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

/** Has a read that failed without a network repeated when there is one. */
export function repeatLater(store: AppStore, operation: UnderWay, retry: Retry): void {
  (waiting.get(store) ?? awaitNetwork(store)).set(placeOf(operation), retry);
  (store as Partial<AppStore>).doDoubtNetwork?.();
}

/** What is asked for now takes the place of what failed there before. */
export const dropRepeat = (store: AppStore, operation: UnderWay): unknown =>
  waiting.get(store)?.delete(placeOf(operation));
