import type { AppStore } from "@/core/store";
import type { UnderWay } from "./underWay";

type Retry = () => unknown;

const FIRST_WAIT = 5000;
const LONGEST_WAIT = 300_000;

/** Scheduled retries of unanswered reads, by action type and by the part of the state that they fill. */
const waiting = new WeakMap<AppStore, Map<string, Retry>>();

const placeOf = ({ type, place }: UnderWay) => `${type} ${place}`;
const returnedAt = (store: AppStore) => (store.getState() as Partial<StoreStates>).networkStatus?.returnedAt;

/** Resolves when a lost connection returns or, if the phone is online, after the given time. */
function untilDue(store: AppStore, wait: number): Promise<void> {
  const before = returnedAt(store);
  const isOnline = (store as Partial<AppStore>).selectIsOnline?.() ?? true;
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const timer = isOnline ? setTimeout(end, wait) : undefined;
    // In tests and scripts, this timer must not keep the process alive.
    (timer as { unref?: () => void } | undefined)?.unref?.();
    const stop = store.subscribe(() => {
      if (returnedAt(store) !== before) end();
    });
  });
}

/**
 * Retries only one of the failed reads, at growing intervals. Once this read has got a response, all others are
 * retried, too. This avoids many requests to a server that is down for long.
 */
async function keepAsking(store: AppStore, retries: Map<string, Retry>): Promise<void> {
  for (let wait = FIRST_WAIT; retries.size; wait = Math.min(2 * wait, LONGEST_WAIT)) {
    // Finds out whether the network is lost or the server is down.
    void (store as Partial<AppStore>).doCheckNetworkSpeed?.();
    await untilDue(store, wait);
    const [first] = retries;
    if (!first) break;
    const [place, retry] = first;
    retries.delete(place);
    await Promise.allSettled([retry()]);
    if (retries.has(place)) continue;
    const others = [...retries.values()];
    retries.clear();
    await Promise.allSettled(others.map((other) => other()));
  }
  waiting.delete(store);
}

/** Schedules a retry for a read that got no response. */
export function repeatLater(store: AppStore, operation: UnderWay, retry: Retry): void {
  const known = waiting.get(store);
  const retries = known ?? new Map<string, Retry>();
  retries.set(placeOf(operation), retry);
  if (known) return;
  waiting.set(store, retries);
  void keepAsking(store, retries);
}

/** Cancels the scheduled retry for the same part of the state, because a new request replaces it. */
export const dropRepeat = (store: AppStore, operation: UnderWay): unknown =>
  waiting.get(store)?.delete(placeOf(operation));
