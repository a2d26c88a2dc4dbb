/*
 * Builds the player for streamed and downloaded media. The slide passes through the wrappers from
 * the outside in, from lazy loading to the DRM switch, and the innermost component hands the
 * result of `useMedia` to the native player.
 */
import { View } from "react-native";
import { VideoPlayer } from "@/platform/video";
import { connectPlayerControls } from "../../controls";
import { connectLazyLoader, isMediaAudio } from "../../core";
import {
  connectDrmSwitch,
  connectPreparation,
  connectSlideStatus,
  connectTavoroLiveStatus,
  connectThumbnail,
  connectWatermark,
  type ReadySlideProps,
} from "../../gates";
import { useMedia } from "./useMedia";

/**
 * `isTavoroLive` becomes `isLive` in `useMedia`, which then neither resumes at a stored position
 * nor reports completion.
 */
function StreamingPlayer(props: ReadySlideProps & { isTavoroLive?: boolean }) {
  const media = useMedia(props, { isLive: props.isTavoroLive });
  return (
    <View style={{ flex: 1 }}>
      <VideoPlayer {...media} isAudioOnly={isMediaAudio(props.data.type)} />
    </View>
  );
}

/** Player for video and audio, both streamed and downloaded. */
export default connectLazyLoader(
  connectSlideStatus(
    connectPreparation(
      connectPlayerControls(
        connectWatermark(connectThumbnail(connectTavoroLiveStatus(connectDrmSwitch(StreamingPlayer)))),
      ),
    ),
  ),
);
