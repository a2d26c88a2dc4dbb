import { createContext, type ReactNode, useContext, useRef, useSyncExternalStore } from "react";
import type { PlayerStore } from "./playerStore";
import type { PlayerState, SlidePlayState, SliderState } from "./state";

const PlayerStoreContext = createContext<PlayerStore | null>(null);

export function PlayerStoreProvider({ store, children }: { store: PlayerStore; children: ReactNode }) {
  return <PlayerStoreContext.Provider value={store}>{children}</PlayerStoreContext.Provider>;
}

/** Returns the store of the lesson that contains the component. */
export function usePlayerStore(): PlayerStore {
  const store = useContext(PlayerStoreContext);
  if (!store) throw new Error("This view is drawn outside a lesson's player");
  return store;
}

function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== "object" || typeof other !== "object" || !one || !other) return false;
  const members = Object.entries(one);
  return (
    members.length === Object.keys(other).length &&
    members.every(([name, value]) => Object.is(value, (other as Record<string, unknown>)[name]))
  );
}

/**
 * Reads a value from the lesson's store. The component re-renders only if the value or one of its members changes.
 */
export function usePlayerState<Value>(read: (state: PlayerState) => Value): Value {
  const store = usePlayerStore();
  const last = useRef<Value>(undefined);
  const readNow = () => {
    const value = read(store.getState());
    if (!isSame(last.current, value)) last.current = value;
    return last.current as Value;
  };
  return useSyncExternalStore(store.subscribe, readNow, readNow);
}

/** Same as `usePlayerState`, for the state of a single slide. */
export const useSlideState = <Value,>(
  slideId: number,
  read: (slide: SlidePlayState, slider: SliderState) => Value,
): Value => usePlayerState(({ playerState, sliderState }) => read(playerState[slideId], sliderState));

/** Same as `usePlayerState`, for the slide that is currently shown. */
export const useCurrentSlide = <Value,>(
  read: (slide: SlidePlayState, slider: SliderState, state: PlayerState) => Value,
): Value =>
  usePlayerState((state) => {
    const { sliderState, playerState } = state;
    return read(playerState[sliderState.current_slide], sliderState, state);
  });
