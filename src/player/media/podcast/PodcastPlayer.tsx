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
        {/* Browsers give a plain blank no height. */}
        {props.params.authorName || "\u00a0"}
      </Text>
    </View>
    {props.data.showLikeButton && <Like {...props} />}
  </View>
);

/** The sound itself goes on while the app is not in front. */
function Sound(props: ReadySlideProps) {
  const media = useMedia(props, { sortFault: kindOfSoundFault });
  return (
    <View style={{ width: 0, height: 0 }}>
      <VideoPlayer {...media} poster={undefined} maxHeight={undefined} isAudioOnly playsInBackground />
    </View>
  );
}

/** Plays a sound as a screen of its own, with artwork, all controls in one row and the lock screen's buttons. */
export function PodcastPlayer(props: ReadySlideProps) {
  const { data, params, callbacks, theme } = props;
  const window = useWindowDimensions();
  const side = Math.min(window.width - MARGINS, WIDEST);
  // What the bar above and the controls leave of the screen: on a phone held sideways nothing.
  const [room, setRoom] = useState(0);
  const artworkSide = Math.min(side, room);
  const artwork = (params.lessonThumbnailSrc ?? data.thumbnailUrl) || undefined;
  const isFailed = useSlideState(data.mySlideId, (slide, slider) =>
    shouldDisplayError(slide.isError, slide.errorDesc, slider.isError, slider.errorDesc, data.type),
  );
  useLockScreen(props, artwork);
  return (
    <Layout level="4" style={{ flex: 1, alignItems: "center" }}>
      {/* A player that failed doesn't play again: the next try gets a new one. */}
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
