import { useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { VideoPlayer } from "@/platform/video";
import { Layout } from "@/ui-mobile/layout";
import { UpNext } from "@/ui-mobile/player";
import { topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { AutoPlay, PlayerControls, PlayKeys, Progress, ProgressBar } from "../../controls";
import { type SlideProps, useSlideState } from "../../core";
import { ErrorPanel } from "../../errors/ErrorPanel";
import { shouldDisplayError } from "../../errors/messages";
import type { ReadySlideProps } from "../../gates";
import { useMedia } from "../streaming/useMedia";
import { Artwork } from "./Artwork";
import { kindOfSoundFault } from "./faults";
import { Like } from "./Like";
import { useLockScreen } from "./useLockScreen";

const MARGINS = 40;
const WIDEST = 512;
const ERROR_HEIGHT = 164;
const SMALLEST_ARTWORK = 120;

const TitleRow = (props: SlideProps) => (
  <View style={{ flexDirection: "row", alignItems: "center" }}>
    <View style={{ flex: 1 }}>
      <Text category="h6" numberOfLines={1}>
        {props.params.lessonTitle}
      </Text>
      <Text category="p1" numberOfLines={1}>
        {/* In browsers, a line that contains only a normal space has no height. */}
        {props.params.authorName || "\u00a0"}
      </Text>
    </View>
    {props.data.showLikeButton && <Like {...props} />}
  </View>
);

/** Plays the audio, even while the app is in the background. */
function Sound(props: ReadySlideProps) {
  const media = useMedia(props, { sortFault: kindOfSoundFault });
  return (
    <View style={{ width: 0, height: 0 }}>
      <VideoPlayer {...media} poster={undefined} maxHeight={undefined} isAudioOnly playsInBackground />
    </View>
  );
}

/** Plays audio on the whole screen, with artwork, all controls in one row and the buttons on the lock screen. */
export function PodcastPlayer(props: ReadySlideProps) {
  const { data, params, callbacks, theme } = props;
  const window = useWindowDimensions();
  const side = Math.min(window.width - MARGINS, WIDEST);
  // Free height between the top bar and the controls. In landscape, it may be 0.
  const [room, setRoom] = useState(0);
  const artworkSide = Math.min(side, room);
  const artwork = (params.lessonThumbnailSrc ?? data.thumbnailUrl) || undefined;
  const isFailed = useSlideState(data.mySlideId, (slide, slider) =>
    shouldDisplayError(slide.isError, slide.errorDesc, slider.isError, slider.errorDesc, data.type),
  );
  useLockScreen(props, artwork);
  return (
    <Layout level="4" style={{ flex: 1, alignItems: "center" }}>
      {/* A player that has failed can't play again, so it is unmounted until the learner retries. */}
      {!isFailed && <Sound {...props} />}
      <View
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        style={{ flex: 1, justifyContent: "center", marginTop: topNavBar.HEIGHT, marginBottom: 16 }}
      >
        {artworkSide >= SMALLEST_ARTWORK && (
          <Artwork side={artworkSide} title={params.lessonTitle} artwork={artwork} />
        )}
      </View>
      <View style={{ width: side }}>
        <TitleRow {...props} />
        <View style={{ height: 40, marginTop: 12 }}>
          <ProgressBar theme={theme} dimensions={{ width: side }} isPodcastPlayer />
          <View style={{ position: "absolute", bottom: 0, width: side }}>
            <Progress />
          </View>
        </View>
        {isFailed ? (
          <View style={{ height: ERROR_HEIGHT }}>
            <ErrorPanel {...props} />
          </View>
        ) : (
          <>
            <AutoPlay {...props} />
            <PlayKeys {...props} />
            <PlayerControls {...props} />
          </>
        )}
        <UpNext onPress={() => callbacks.openSyllabusModal?.()} />
      </View>
    </Layout>
  );
}
