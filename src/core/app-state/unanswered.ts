import type { AppStore } from "@/core/store";
import type { UnderWay } from "./underWay";

type Retry = () => unknown;

/** Milliseconds until the first connection test for a waiting read. `doDoubtNetwork` ignores more frequent calls. */
const DOUBT_INTERVAL = 60_000;

/** Longer intervals for reads that stay unanswered after connection tests, so that the server gets fewer requests. */
const intervals = new WeakMap<object, number>();

/** Unanswered reads that wait for the network, by action type and by the part of the state that they fill. */
const waiting = new WeakMap<AppStore, Map<string, Retry>>();

const placeOf = ({ type, place }: UnderWay) => `${type} ${place}`;
const returnedAt = (store: AppStore) => (store.getState() as Partial<StoreStates>).networkStatus?.returnedAt;
const doubtNetwork = (store: AppStore) => (store as Partial<AppStore>).doDoubtNetwork?.();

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

/** Repeats an unanswered read when a lost network has returned. `read` is the same object in each repetition. */
export function repeatLater(store: AppStore, operation: UnderWay, retry: Retry, read: object): void {
  const place = placeOf(operation);
  const interval = intervals.get(read) ?? DOUBT_INTERVAL;
  (waiting.get(store) ?? awaitNetwork(store)).set(place, retry);
  doubtNetwork(store);
  // On phones, the network can be lost and return without an event. Only a connection test then notices the return.
  const timer = setInterval(() => {
    if (waiting.get(store)?.get(place) !== retry) return clearInterval(timer);
    // While the phone is offline, `doDoubtNetwork` does nothing, so the interval stays the same.
    if ((store as Partial<AppStore>).selectIsOnline?.()) intervals.set(read, 2 * interval);
    doubtNetwork(store);
  }, interval);
  // In tests and scripts, this timer must not keep the process alive.
  (timer as { unref?: () => void }).unref?.();
}

/** Cancels the repetition for the same part of the state, because a new request replaces it. */
export const dropRepeat = (store: AppStore, operation: UnderWay): unknown =>
  waiting.get(store)?.delete(placeOf(operation));
