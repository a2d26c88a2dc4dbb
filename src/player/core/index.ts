export { constructBookMarkDataForPlayer } from "./bookmarks";
export * from "./constants";
export * from "./diagnostics";
export { isAlone, leaveFullScreen, stayFullScreen, turnFullScreen } from "./fullScreen";
export { Back, Title } from "./headerPieces";
export { getVimeoVideoId, getYoutubeVideoTime, getYVVideoDetails } from "./hostedVideos";
export { connectLazyLoader, type SlideProps } from "./lazyLoader";
export { getlivePlayerState } from "./liveClasses";
export { markLesson } from "./markLesson";
export * from "./mediaKinds";
export * from "./models";
export { isLateReport, seekSlide } from "./seek";
export { useSlideNotice } from "./slideNotice";
export { ConnectStandalonePlayer, lendSlide, takeSlidesBack } from "./standalone";
export * from "./store/actions";
export {
  PlayerStoreProvider,
  useCurrentSlide,
  usePlayerState,
  usePlayerStore,
  useSlideState,
} from "./store/binding";
export { createPlayerStore, type PlayerStore } from "./store/playerStore";
export type * from "./store/state";
export { DefaultTheme, type PlayerTheme } from "./theme";
