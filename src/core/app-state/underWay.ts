import type { AppStore } from "@/core/store";

export interface UnderWay {
  /** The type of the action that started it. */
  type: string;
  /** What is asked for. Undefined for a write, which no other request can join or replace. */
  key?: string;
  place: string;
  /** The learner's session that it belongs to. */
  session: number;
  /** A newer operation has taken its place. */
  isVoid: boolean;
  /** It adds to what is held, and leaves the renewal of that alone. */
  isFurther?: boolean;
  ended: Promise<unknown>;
  /** The states that its start has changed, as it left them. */
  marked: [bundle: string, state: unknown][];
}

/** The key of what waits for the newer answer to a read. */
export const RENEWED = "renewed";

const operations = new WeakMap<AppStore, Set<UnderWay>>();

function of(store: AppStore): Set<UnderWay> {
  const known = operations.get(store) ?? new Set();
  operations.set(store, known);
  return known;
}

const goesWith = (one: UnderWay, other: UnderWay) =>
  one !== other && one.type === other.type && one.place === other.place && one.key !== undefined;

/** The running request with the same key, made for the same learner. */
export const findEqual = (store: AppStore, wanted: UnderWay): UnderWay | undefined =>
  [...of(store)].find(
    (other) =>
      goesWith(other, wanted) &&
      !other.isVoid &&
      other.key === wanted.key &&
      other.session === wanted.session,
  );

/** Plain values, such as the clock, change with every action. */
export function noteMarks(operation: UnderWay, before: StoreStates, after: StoreStates): void {
  const known = before as unknown as Record<string, unknown>;
  operation.marked = Object.entries(after).filter(
    ([bundle, state]) => typeof state === "object" && state !== known[bundle],
  );
}

/** Whether the states may no longer show that it is under way: some start afresh with each screen. */
export const hasLostMarks = ({ marked }: UnderWay, now: StoreStates): boolean =>
  marked.some(([bundle, state]) => now[bundle as keyof StoreStates] !== state);

export const hasTwin = (store: AppStore, operation: UnderWay): boolean =>
  [...of(store)].some((other) => other !== operation && other.type === operation.type);

/** From now on the answers of older operations for the same place don't count. Gives what takes it out again. */
export function enter(store: AppStore, operation: UnderWay): () => void {
  const all = of(store);
  const isReplaced = (other: UnderWay) =>
    goesWith(other, operation) && !(operation.isFurther && other.key === RENEWED);
  for (const other of all) if (operation.key !== undefined && isReplaced(other)) other.isVoid = true;
  all.add(operation);
  return () => void all.delete(operation);
}
