export * from "./constants";
export * from "./diagnostics";
export * from "./mediaKinds";
export * from "./models";
export * from "./store/actions";
export {
  PlayerStoreProvider,
  useCurrentSlide,
  usePlayerState,
  usePlayerStore,
  useSlideState,
} from "./store/binding";
export { createPlayerStore, getPlayerStore, type PlayerStore } from "./store/playerStore";
export type * from "./store/state";
export { DefaultTheme, type PlayerTheme } from "./theme";
