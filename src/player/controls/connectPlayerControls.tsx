import { type ComponentType, useRef } from "react";
import { Pressable, View } from "react-native";
import { type MediaType, mediaType } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { DOUBLE_TAP_MS } from "@/ui-mobile/calls";
import {
  isMediaImage,
  isMediaTavoLive,
  type SlideProps,
  shouldUseYoutubePlayer,
  showPlayerControls,
  slideZoomed,
  usePlayerStore,
  useSlideState,
} from "../core";
import { ErrorPanel } from "../errors/ErrorPanel";
import { shouldDisplayError } from "../errors/messages";
import { ControlsOverlay, ControlsSwitch, useSlideControls } from "./ControlsOverlay";
import { LiveStatusControl } from "./LiveStatusControl";
import { hasLessonAfter, hasLessonBefore } from "./moreOptions";
import { AutoPlay, Play } from "./PlayButton";
import { PlayKeys } from "./PlayKeys";
import { NextLesson, PreviousLesson, SeekBackward, SeekForward } from "./stepButtons";

const layer = { position: "absolute", top: 0, left: 0, right: 0, bottom: 0 } as const;
const row = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "space-evenly",
  alignSelf: "center",
} as const;

/** The buttons in the middle of a slide. */
export function PlayerControls(props: SlideProps) {
  const { data, params } = props;
  const { isPodcastPlayer } = data;
  const { state, liveStatus } = useSlideState(data.mySlideId, (slide) => ({
    state: slide.state,
    liveStatus: slide.liveStatus,
  }));
  const canSeek = showPlayerControls(data.type, state, liveStatus);
  const hasPlay = isMediaTavoLive(data.type) ? canSeek : !isMediaImage(data.type);
  if (isMediaTavoLive(data.type) && state === "idle") return <LiveStatusControl {...props} />;
  // Before and after the stream, the slide shows a text panel, which needs no controls.
  if (isMediaTavoLive(data.type) && !canSeek) return null;
  const empty = isPodcastPlayer ? <View style={{ width: 24 }} /> : null;
  return (
    <View
      pointerEvents="box-none"
      style={[
        { justifyContent: "center" },
        !isPodcastPlayer && [layer, { backgroundColor: "rgba(0,0,0,0.6)" }],
      ]}
    >
      <View pointerEvents="box-none" style={[row, { width: isPodcastPlayer ? "100%" : "70%" }]}>
        {canSeek ? <SeekBackward {...props} /> : empty}
        {isPodcastPlayer && <PreviousLesson {...props} disabled={!hasLessonBefore(params.lessonPosition)} />}
        {hasPlay && <Play {...props} />}
        {isPodcastPlayer && <NextLesson {...props} disabled={!hasLessonAfter(params.lessonPosition)} />}
        {canSeek ? <SeekForward {...props} /> : empty}
      </View>
    </View>
  );
}

/** Handles taps on a slide. Only pictures can be zoomed, because zooming hides the controls, which a video needs. */
function useTaps({ data }: SlideProps, isZoomed: boolean, onTap: () => void) {
  const { dispatch } = usePlayerStore();
  const lastTap = useRef(0);
  return () => {
    const isDouble = Date.now() - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = isDouble ? 0 : Date.now();
    if (isDouble && isMediaImage(data.type)) dispatch(slideZoomed(!isZoomed));
    else if (!isZoomed) onTap();
  };
}

const usesOwnControls = (kind: MediaType) => kind === mediaType.YOUTUBE_VIDEO && shouldUseYoutubePlayer();

/**
 * Adds the controls to the player of a slide, or replaces the player with an error. The player keeps its position in
 * the component tree, so that showing the controls doesn't remount it.
 */
export function connectPlayerControls<Props extends SlideProps>(Player: ComponentType<Props>) {
  function ControlledSlide(props: Props) {
    const { data, dimensions } = props;
    const { isError, isZoomed, isIdle } = useSlideState(data.mySlideId, (slide, slider) => ({
      // The slide's own errors are always shown. An error of the whole lesson is only shown if it affects this type of
      // slide.
      isError:
        slide.isError ||
        shouldDisplayError(false, slide.errorDesc, slider.isError, slider.errorDesc, data.type),
      isZoomed: slider.slide_zoomed,
      isIdle: slide.state === "idle",
    }));
    const { onTap } = useSlideControls();
    const onPress = useTaps(props, isZoomed, onTap);
    const hasControls = !isZoomed && (isIdle || !usesOwnControls(data.type));
    KvoLogger.info(
      "lplayer: ConnectPlayerControls",
      "render()",
      `Rendering - player controls component for slide ${data.mySlideId}`,
    );
    if (isError)
      return (
        <View style={dimensions}>
          <ErrorPanel {...props} />
        </View>
      );
    return (
      // Not accessible as a button, because a button can't contain other buttons.
      <Pressable
        accessible={false}
        focusable={false}
        tabIndex={-1}
        onPress={onPress}
        style={[dimensions, { cursor: "auto" }]}
      >
        <Player {...props} />
        <AutoPlay {...props} />
        <PlayKeys {...props} />
        {hasControls && (
          <>
            <ControlsSwitch style={layer} />
            <ControlsOverlay style={layer}>
              <PlayerControls {...props} />
            </ControlsOverlay>
          </>
        )}
      </Pressable>
    );
  }
  return ControlledSlide;
}
