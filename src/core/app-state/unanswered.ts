import type { AppStore } from "@/core/store";
import type { UnderWay } from "./underWay";

type Retry = () => unknown;

const FIRST_WAIT = 5000;
const LONGEST_WAIT = 300_000;

/** The reads that got no answer, by what they are for. */
const waiting = new WeakMap<AppStore, Map<string, Retry>>();

const placeOf = ({ type, place }: UnderWay) => `${type} ${place}`;
const returnedAt = (store: AppStore) => (store.getState() as Partial<StoreStates>).networkStatus?.returnedAt;

/** Ends when a lost network is back, and after the given time if the phone is connected. */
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
    // In a test or a script the wait alone must not keep the process alive.
    (timer as { unref?: () => void } | undefined)?.unref?.();
    const stop = store.subscribe(() => {
      if (returnedAt(store) !== before) end();
    });
  });
}

/** Repeats one read at growing intervals, and the others once it is answered: the server may be down for long. */
async function keepAsking(store: AppStore, retries: Map<string, Retry>): Promise<void> {
  for (let wait = FIRST_WAIT; retries.size; wait = Math.min(2 * wait, LONGEST_WAIT)) {
    // Tells a lost network from a server that is down.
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

/** Has a read that got no answer repeated. */
export function repeatLater(store: AppStore, operation: UnderWay, retry: Retry): void {
  const known = waiting.get(store);
  const retries = known ?? new Map<string, Retry>();
  retries.set(placeOf(operation), retry);
  if (known) return;
  waiting.set(store, retries);
  void keepAsking(store, retries);
}

/** What is asked for now takes the place of what failed there before. */
export const dropRepeat = (store: AppStore, operation: UnderWay): unknown =>
  waiting.get(store)?.delete(placeOf(operation));
