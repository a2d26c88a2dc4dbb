import type { AppStore } from "@/core/store";
import type { UnderWay } from "./underWay";

type Retry = () => unknown;

/**
 * Milliseconds between connection tests while reads wait. The pause doubles each time that repeated reads get no
 * response again, so that an overloaded server gets fewer requests. `doDoubtNetwork` ignores calls within a minute of
 * the last test.
 */
const FIRST_PAUSE = 30_000;
const LONGEST_PAUSE = 3_600_000;

/** The pause that follows if the reads that are being repeated get no response again. */
const nextPauses = new WeakMap<AppStore, number>();

/** Unanswered reads that wait for the network, by action type and by the part of the state that they fill. */
const waiting = new WeakMap<AppStore, Map<string, Retry>>();

const placeOf = ({ type, place }: UnderWay) => `${type} ${place}`;
const returnedAt = (store: AppStore) => (store.getState() as Partial<StoreStates>).networkStatus?.returnedAt;
const doubtNetwork = (store: AppStore) => (store as Partial<AppStore>).doDoubtNetwork?.();

function awaitNetwork(store: AppStore): Map<string, Retry> {
  const retries = new Map<string, Retry>();
  const before = returnedAt(store);
  const pause = nextPauses.get(store) ?? FIRST_PAUSE;
  // On phones, the network can be lost and return without an event. Only a connection test then notices the return.
  const timer = setInterval(() => retries.size && doubtNetwork(store), pause);
  // In tests and scripts, this timer must not keep the process alive.
  (timer as { unref?: () => void }).unref?.();
  const stop = store.subscribe(async () => {
    // If new requests have replaced all waiting reads, the next unanswered read starts with the first pause.
    if (returnedAt(store) === before && retries.size) return;
    stop();
    clearInterval(timer);
    waiting.delete(store);
    nextPauses.set(store, Math.min(2 * pause, LONGEST_PAUSE));
    await Promise.all([...retries.values()].map((retry) => retry()));
    nextPauses.delete(store);
  });
  waiting.set(store, retries);
  return retries;
}

/** Repeats an unanswered read when a lost network has returned. */
export function repeatLater(store: AppStore, operation: UnderWay, retry: Retry): void {
  (waiting.get(store) ?? awaitNetwork(store)).set(placeOf(operation), retry);
  doubtNetwork(store);
}

/** Cancels the repetition for the same part of the state, because a new request replaces it. */
export const dropRepeat = (store: AppStore, operation: UnderWay): unknown =>
  waiting.get(store)?.delete(placeOf(operation));
