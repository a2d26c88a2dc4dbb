export * from "./constants";
export * from "./diagnostics";
export { connectLazyLoader, type SlideProps } from "./lazyLoader";
export * from "./mediaKinds";
export * from "./models";
export { seekSlide } from "./seek";
export { ConnectStandalonePlayer, type LentSlide, lendSlide } from "./standalone";
export * from "./store/actions";
export {
  PlayerStoreProvider,
  useCurrentSlide,
  usePlayerState,
  usePlayerStore,
  useSlideState,
} from "./store/binding";
export {
  createPlayerStore,
  getPlayerStore,
  type PlayerStore,
  presentPlayerStore,
} from "./store/playerStore";
export type * from "./store/state";
export { DefaultTheme, type PlayerTheme } from "./theme";
