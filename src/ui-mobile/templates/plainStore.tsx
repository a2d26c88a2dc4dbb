import { createContext, type ReactNode, useContext, useEffect, useRef, useSyncExternalStore } from "react";

export interface StateChange<State> {
  type: string;
  state?: State;
}

/** A small store for one part of the screen, separate from the app's store. */
export interface PlainStore<State> {
  getState(): State;
  dispatch(action: StateChange<State>): void;
  subscribe(listener: () => void): () => void;
}

export const CHANGE_STATE = "CHANGE_STATE";

/** Stores a single record, which the action "CHANGE_STATE" replaces as a whole. */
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
  /** Replaces the state without notifying the listeners, because all of them have just rendered with this state. */
  const hold = (next: State) => {
    state = next;
  };
  return { ...store, hold };
}

/**
 * React may discard a render, so the caller must not update the store before the render is committed. Until
 * then, the components of this render read the new state from `seen`. After the commit, the caller updates
 * the store and calls `show`, and `seen` then reads the state from the store.
 */
export function drawingOf<State>(store: PlainStore<State>, state: State) {
  let isShown = false;
  const seen: PlainStore<State> = { ...store, getState: () => (isShown ? store.getState() : state) };
  const show = () => {
    isShown = true;
  };
  return { seen, show };
}

// biome-ignore lint/suspicious/noExplicitAny: each reader names the type of the state that it expects
const PlainStoreContext = createContext<PlainStore<any> | null>(null);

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

/**
 * Wraps a selector. If all members of the selected record are the same as before, the wrapper returns the previous
 * record, so that the component doesn't render again.
 */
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

/**
 * Returns a part of the nearest store's state. The component renders again if a member of the selected part changes.
 */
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
