import { createContext, type ReactNode, useContext, useEffect, useRef, useSyncExternalStore } from "react";

export interface StateChange<State> {
  type: string;
  state?: State;
}

/** A small store for one part of the screen, apart from the app's own. */
export interface PlainStore<State> {
  getState(): State;
  dispatch(action: StateChange<State>): void;
  subscribe(listener: () => void): () => void;
}

export const CHANGE_STATE = "CHANGE_STATE";

/** Holds one record, which "CHANGE_STATE" replaces as a whole. */
export function createPlainStore<State>(initial: State) {
  let state = initial;
  const listeners = new Set<() => void>();
  const store: PlainStore<State> = {
    getState: () => state,
    dispatch: (action) => {
      if (action.type === CHANGE_STATE) state = action.state as State;
      for (const listener of [...listeners]) listener();
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  /** Tells nobody: for a state with which all readers have just been drawn. */
  const hold = (next: State) => {
    state = next;
  };
  return { ...store, hold };
}

/**
 * The store as one drawing sees it. Until that drawing is on the screen, it reads the state that it was made for, and
 * nobody else does: React may still throw it away.
 */
export function drawingOf<State>(store: PlainStore<State>, state: State) {
  let isShown = false;
  const seen: PlainStore<State> = { ...store, getState: () => (isShown ? store.getState() : state) };
  const show = () => {
    isShown = true;
  };
  return { seen, show };
}

// biome-ignore lint/suspicious/noExplicitAny: readers name the type of the state they expect
const PlainStoreContext = createContext<PlainStore<any> | null>(null);

/** Publishes a store to everything below; the nearest one counts. */
export const PlainStoreProvider = ({
  store,
  children,
}: {
  store: PlainStore<unknown>;
  children: ReactNode;
}) => <PlainStoreContext value={store}>{children}</PlainStoreContext>;

export function usePlainStore<State>(): PlainStore<State> {
  const store = useContext(PlainStoreContext);
  if (!store) throw new Error("This view is drawn outside a screen's own store");
  return store;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null;

function isSame(before: unknown, now: unknown): boolean {
  if (Object.is(before, now)) return true;
  if (!isRecord(before) || !isRecord(now) || Array.isArray(before) || Array.isArray(now)) return false;
  const names = Object.keys(now);
  return (
    names.length === Object.keys(before).length && names.every((name) => Object.is(before[name], now[name]))
  );
}

/** Gives the same record again while its members are the same, so that a view is drawn only for a real change. */
function steady<State, Selected>(
  select: (state: State) => Selected,
  shown: { current: { selected: Selected } | null },
) {
  let last: { selected: Selected } | null = null;
  return (state: State) => {
    const selected = select(state);
    const known = last ?? shown.current;
    last = known && isSame(known.selected, selected) ? known : { selected };
    return last.selected;
  };
}

/** Part of the nearest store's state. The view is drawn again when a member of what `select` gives changes. */
export function usePlainState<State, Selected>(select: (state: State) => Selected): Selected {
  const store = usePlainStore<State>();
  const shown = useRef<{ selected: Selected } | null>(null);
  const choose = steady(select, shown);
  const read = () => choose(store.getState());
  const selected = useSyncExternalStore(store.subscribe, read, read);
  useEffect(() => {
    shown.current = { selected };
  });
  return selected;
}
