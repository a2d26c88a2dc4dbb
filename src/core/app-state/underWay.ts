import type { AppStore } from "@/core/store";

export interface UnderWay {
  /** Type of the action that started the operation. */
  type: string;
  /** Reads with the same key share one request. Writes have no key, because each write must be sent. */
  key?: string;
  place: string;
  /** The `learnerSession` in which the operation was started. */
  session: number;
  /** True if a newer operation has replaced this one. The response to this operation is then ignored. */
  isVoid: boolean;
  /** The operation fetches a further page of a list. It doesn't cancel a pending refresh of the loaded pages. */
  isFurther?: boolean;
  ended: Promise<unknown>;
  /** The store bundles that the start action changed, each with its new state. */
  marked: [bundle: string, state: unknown][];
}

/** Key of an operation that has shown a cached response and is waiting for the newer response. */
export const RENEWED = "renewed";

const operations = new WeakMap<AppStore, Set<UnderWay>>();

function of(store: AppStore): Set<UnderWay> {
  const known = operations.get(store) ?? new Set();
  operations.set(store, known);
  return known;
}

const goesWith = (one: UnderWay, other: UnderWay) =>
  one !== other && one.type === other.type && one.place === other.place && one.key !== undefined;

/** Returns the pending request with the same key, made for the same learner. */
export const findEqual = (store: AppStore, wanted: UnderWay): UnderWay | undefined =>
  [...of(store)].find(
    (other) =>
      goesWith(other, wanted) &&
      !other.isVoid &&
      other.key === wanted.key &&
      other.session === wanted.session,
  );

/**
 * Stores which states the start action changed. States that are plain numbers or texts are skipped, because
 * some, such as `appTime`, change with every action.
 */
export function noteMarks(operation: UnderWay, before: StoreStates, after: StoreStates): void {
  const known = before as unknown as Record<string, unknown>;
  operation.marked = Object.entries(after).filter(
    ([bundle, state]) => typeof state === "object" && state !== known[bundle],
  );
}

/** Whether the state may no longer show the operation as pending, for example because a screen reset it. */
export const hasLostMarks = ({ marked }: UnderWay, now: StoreStates): boolean =>
  marked.some(([bundle, state]) => now[bundle as keyof StoreStates] !== state);

export const hasTwin = (store: AppStore, operation: UnderWay): boolean =>
  [...of(store)].some((other) => other !== operation && other.type === operation.type);

/**
 * Registers an operation. A new read replaces older reads that fill the same part of the state. Returns a
 * function that unregisters the new operation.
 */
export function enter(store: AppStore, operation: UnderWay): () => void {
  const all = of(store);
  const isReplaced = (other: UnderWay) =>
    goesWith(other, operation) && !(operation.isFurther && other.key === RENEWED);
  for (const other of all) if (operation.key !== undefined && isReplaced(other)) other.isVoid = true;
  all.add(operation);
  return () => void all.delete(operation);
}
