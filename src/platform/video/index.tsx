export type { VideoFault, VideoHandle, VideoProps } from "./contract";
export { SoundStage, VideoPlayer } from "./SoundStage";

/** The phone's player is part of the app. */
export const prepareVideo = (): void => undefined;
