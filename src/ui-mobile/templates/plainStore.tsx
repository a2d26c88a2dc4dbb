import { createContext, type ReactNode, useContext, useRef, useSyncExternalStore } from "react";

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
  /** For use while drawing, when nobody may be told yet. */
  const hold = (next: State) => {
    state = next;
  };
  return { ...store, hold };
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

/** Part of the nearest store's state. The view is drawn again when a member of what `select` gives changes. */
export function usePlainState<State, Selected>(select: (state: State) => Selected): Selected {
  const store = usePlainStore<State>();
  const last = useRef<{ selected: Selected } | null>(null);
  const read = () => {
    const selected = select(store.getState());
    if (!last.current || !isSame(last.current.selected, selected)) last.current = { selected };
    return last.current.selected;
  };
  return useSyncExternalStore(store.subscribe, read, read);
}
