/*
 * Draws the bar at the bottom of a slide: progress and labels on the left, the slide number in the
 * middle, and the bookmark and full screen buttons on the right. `Footer` is the full bar, and
 * `FloatingFooter` is a small pill with only the buttons. Both get their buttons from
 * `useRightButtons`, which also picks a dark colour when a text panel is behind them. The parts
 * read the current slide from the player store themselves, while the props carry the theme and
 * parameters.
 */
import { Pressable, View } from "react-native";
import { iconConstants } from "@/assets";
import { liveStatus, mediaType } from "@/core/enums";
import { Bookmark, IconPress, PlayerSlideNumber, PlayerVideoProgressText } from "@/ui-mobile/player";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import {
  isMediaAudioVideo,
  isMediaImage,
  isMediaLive,
  isMediaSlideQuiz,
  isMediaTavoLive,
  isOnAir,
  isThirdPartyVideo,
  overlayScreen,
  seekSlide,
  turnFullScreen,
  useCurrentSlide,
  usePlayerStore,
  useSlideNotice,
} from "../core";
import { checkMoreOptions } from "./moreOptions";
import type { ControlsProps } from "./props";
import { toHHMMSS } from "./times";
import { useBookmarks } from "./useBookmarks";

/**
 * Equal shares of the width keep the slide number centred even when the left or right part is
 * empty.
 */
const third = { flex: 1, flexDirection: "row", alignItems: "center" } as const;

/**
 * Shows the elapsed time, or for a live stream how far playback is behind the newest moment. With
 * a duration of 100 and a position of 90, a live stream formats 10 with a minus sign in front, and
 * other media format 90. The total stays empty until the duration is above 0. Switching to live
 * seeks to the duration, which is the end of the stream so far.
 */
export function Progress() {
  const store = usePlayerStore();
  const view = useCurrentSlide((slide, slider) => ({
    slideId: slide.mySlideId,
    currentTime: slide.currentTime,
    duration: slide.duration,
    isLive: isMediaTavoLive(slide.myType),
    isInterrupted: slide.liveStatus === liveStatus.INTERRUPTED,
    isPodcastPlayer: slider.playerConfigurations.isPodcastPlayer,
  }));
  const { slideId, currentTime, duration, isLive } = view;
  return (
    <PlayerVideoProgressText
      isLiveStreaming={isLive}
      completedDuration={isLive ? ` -${toHHMMSS(duration - currentTime)}` : ` ${toHHMMSS(currentTime)}`}
      totalDuration={duration > 0 ? toHHMMSS(duration) : ""}
      isStreamingInterupted={view.isInterrupted}
      duration={duration}
      currentTime={currentTime}
      switchToLive={() => seekSlide(store, slideId, duration)}
      isPodcastPlayer={view.isPodcastPlayer}
    />
  );
}

/**
 * `hitSlop` extends the touch area by 12 on each side, because the text alone is a small target.
 */
const PressableLabel = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} hitSlop={12} style={{ paddingHorizontal: 6 }}>
    <Text category="label" status="control">
      {label}
    </Text>
  </Pressable>
);

/** Labels for quality, chapters and speed, which are only shown in a wide player. */
function WideLabels({ params }: ControlsProps) {
  const { dispatch } = usePlayerStore();
  // The keys collected in `shown` go to `checkMoreOptions` as they are, so their names must match
  // what it reads. A resolution of 0 is shown as "Auto", and a missing resolution text as an empty
  // label.
  const { rate, quality, ...shown } = useCurrentSlide((slide, slider) => ({
    rate: slide.rate,
    quality: slide.curResolution === 0 ? "Auto" : (slide.curResolutionText ?? ""),
    slideType: slide.myType,
    state: slide.state,
    isLessonCompleted: slider.is_lesson_completed,
  }));
  // This return must stay below the hooks, because React needs the same hooks in each render.
  if (isThirdPartyVideo(shown.slideType)) return null;
  // The speed is text without an action, and is left out at normal speed: a rate of 1.5 shows
  // "1.5x", and a rate of 1 shows nothing.
  const { showQualitySelector, showChapters, showPlaySpeed } = checkMoreOptions({ ...shown, params });
  return (
    <>
      {showQualitySelector && (
        <PressableLabel label={quality} onPress={() => dispatch(overlayScreen("qualityselector"))} />
      )}
      {showChapters && (
        <PressableLabel label="View Chapters" onPress={() => dispatch(overlayScreen("view-chapters"))} />
      )}
      {showPlaySpeed && rate !== 1 && (
        <Text category="label" status="control">
          {`${rate}x`}
        </Text>
      )}
    </>
  );
}

/** Whether the slide shows a text panel instead of media. The icons of the footer then need a dark colour. */
function useIsOverPanel({ params }: ControlsProps): boolean {
  // A live slide of the `isMediaTavoLive` kind has a panel only while it is off air. The other two
  // kinds count as panels in any state.
  const { data, hasPanel } = useCurrentSlide((slide, _, { slideInfo }) => ({
    data: slideInfo[slide.mySlideId],
    hasPanel:
      isMediaLive(slide.myType) ||
      isMediaSlideQuiz(slide.myType) ||
      (isMediaTavoLive(slide.myType) && !isOnAir(slide.liveStatus)),
  }));
  // `useSlideNotice` has to come first. After `hasPanel ||`, the hook would be skipped on some
  // renders, which breaks React's hook order.
  return Boolean(useSlideNotice(data, params)) || hasPanel;
}

/**
 * Gathers what both footers need for their buttons. `color` is undefined over media, which leaves
 * the icons their default colour.
 */
function useRightButtons(props: ControlsProps) {
  const bookmarks = useBookmarks(props);
  const colors = useKittenTheme();
  const color = useIsOverPanel(props) ? colors["text-basic-color"] : undefined;
  // The bookmark is hidden while audio or video is idle, but slides of other types keep it in that
  // state. The configuration can hide either button, and a section quiz never has the full screen
  // button.
  const view = useCurrentSlide((slide, { current_orientation, playerConfigurations }) => {
    const isAtRest = isMediaAudioVideo(slide.myType) && slide.state === "idle";
    return {
      isWide: current_orientation === "LANDSCAPE",
      hasBookmark: !playerConfigurations.hideBookmark && !isMediaTavoLive(slide.myType) && !isAtRest,
      hasFullScreen: !playerConfigurations.hideFullscreen && slide.myType !== mediaType.SECTION_QUIZ,
    };
  });
  // `bookmark` is either an element or a false value, which React renders as nothing, so the
  // footers can insert it without a check.
  return {
    ...view,
    color,
    bookmark: view.hasBookmark && bookmarks.isEnabled && (
      <Bookmark isBookmarked={bookmarks.isBookmarked} onPress={bookmarks.onPress} color={color} />
    ),
    turn: () => void turnFullScreen(),
  };
}

/**
 * The "box-none" views let touches between the buttons reach the slide below, and the slide number
 * ignores touches completely.
 */
export function Footer(props: ControlsProps & { showProgress: boolean }) {
  const { theme, showProgress } = props;
  const { bookmark, color, hasFullScreen, isWide, turn } = useRightButtons(props);
  // Backs the buttons on pictures, whose colours could hide the icons. It is left out when `color`
  // is set, since the icons are then dark.
  const shade = useKittenTheme()["color-basic-transparent-300"];
  // A live stream is timed while it is streaming or interrupted, other media only while playing or
  // paused. So a paused video keeps its progress, and an idle one shows none. The wide labels
  // depend on the same flag.
  const { isTimed, isPicture, current, total } = useCurrentSlide((slide, slider) => ({
    isTimed: isMediaTavoLive(slide.myType)
      ? slide.liveStatus === liveStatus.STREAMING || slide.liveStatus === liveStatus.INTERRUPTED
      : isMediaAudioVideo(slide.myType) && (slide.state === "playing" || slide.state === "paused"),
    isPicture: isMediaImage(slide.myType),
    current: slider.current_slide,
    total: slider.total_slides,
  }));
  const { tabHeight, backgroundColor } = theme.controls.tabControls;
  return (
    <View
      pointerEvents="box-none"
      style={{
        position: "absolute",
        bottom: 0,
        left: 0,
        right: 0,
        height: tabHeight,
        backgroundColor,
        flexDirection: "row",
      }}
    >
      <View pointerEvents="box-none" style={third}>
        {isTimed && showProgress && <Progress />}
        {isTimed && isWide && <WideLabels {...props} />}
      </View>
      <View pointerEvents="none" style={[third, { justifyContent: "center" }]}>
        {total > 1 && <PlayerSlideNumber currentSlide={current} totalSlides={total} color={color} />}
      </View>
      <View pointerEvents="box-none" style={[third, { justifyContent: "flex-end" }]}>
        <View
          style={[
            { flexDirection: "row", alignItems: "center" },
            isPicture && !color && { backgroundColor: shade },
          ]}
        >
          {bookmark}
          {hasFullScreen && (
            <IconPress
              label="Full screen"
              iconName={iconConstants.fullscreen}
              color={color}
              inset={10}
              onPress={turn}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/** Footer for YouTube and Vimeo players, which have their own playback controls. */
export function FloatingFooter(props: ControlsProps) {
  // Here `isWide` only chooses the label, since the same `turn` action serves both directions.
  // `color` isn't needed, because the bookmark already has it.
  const { bookmark, hasFullScreen, isWide, turn } = useRightButtons(props);
  const grey = useKittenTheme()["color-basic-600"];
  return (
    <View
      style={{
        position: "absolute",
        bottom: 0,
        alignSelf: "center",
        minWidth: "30%",
        height: props.theme.controls.tabControls.tabHeight,
        borderRadius: 20,
        backgroundColor: grey,
        flexDirection: "row",
        alignItems: "center",
        justifyContent: "center",
      }}
    >
      {bookmark}
      {hasFullScreen && <PressableLabel label={isWide ? "EXIT FULL SCREEN" : "FULL SCREEN"} onPress={turn} />}
    </View>
  );
}
