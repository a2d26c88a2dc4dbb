export type { VideoFault, VideoHandle, VideoProps } from "./contract";
export { SoundStage, VideoPlayer } from "./SoundStage";

/** On phones, the player is part of the app and needs no preloading. */
export const prepareVideo = (): void => undefined;
