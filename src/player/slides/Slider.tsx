/*
 * Draws a lesson as a row of slides, with bars, play time messages and overlays on top. The player
 * store holds the position: `Swiper` reports where scrolling has ended, `onSettled` dispatches the
 * change, and the new `current_slide` comes back through `usePlayerState` as the index that
 * `Swiper` scrolls to. Newer data from the parent screen enters the store through `useHostNews`.
 * The component and its hooks read the store with `usePlayerStore`, so they must be rendered under
 * its provider.
 */
import { useEffect, useMemo } from "react";
import { View } from "react-native";
import { type LiveStatus, mediaType, PlayTimeRestrictionStates } from "@/core/enums";
import {
  BookmarkPointerBar,
  ChapterPointerBar,
  ControlsOverlay,
  type ControlsProps,
  FloatingFooter,
  Footer,
  Header,
  LessonChangeOverlay,
  MoreOptions,
  PlayTimeOverlay,
  PlayTimeWarning,
  ProgressBar,
  usePlayTime,
} from "../controls";
import {
  isMediaAudio,
  type LessonBookmarkData,
  type LessonData,
  lessonCompletedStatus,
  liveStateChanged,
  type PlayerCallbacks,
  type PlayerTheme,
  playerStateChanged,
  type SlideData,
  shouldUseYoutubePlayer,
  showControls,
  showPlayerControls,
  slideChanged,
  updateBookmarkData,
  useCurrentSlide,
  usePlayerState,
  usePlayerStore,
  useSlideNotice,
} from "../core";
import { Slide } from "./Slide";
import { Swiper } from "./Swiper";
import { useBackgroundNotice } from "./useBackgroundNotice";
import { useDevice } from "./useDevice";
import { useLessonEnds } from "./useLessonEnds";
import { useRestUnderPages } from "./useRestUnderPages";
import { useWatchTime } from "./useWatchTime";

export interface SliderProps {
  lessonData: LessonData;
  callbacks: PlayerCallbacks;
  dimensions: { width: number; height: number };
  lessonBookmarkData: LessonBookmarkData;
  liveServerData?: { liveStatus: LiveStatus };
  currentCourseDetails?: unknown;
  theme: PlayerTheme;
}

/** Determines which control bars are shown over the current slide, and what they contain. */
function useBars() {
  return useCurrentSlide((slide, { slide_zoomed, playerConfigurations }, { slideInfo }) => {
    const isOwnPlayer = slide.myType === mediaType.YOUTUBE_VIDEO && shouldUseYoutubePlayer();
    // A YouTube video in its own player can have these bars only while it is idle, so that they
    // don't cover that player's controls. Zooming removes the bars from any slide.
    const hasBars = !slide_zoomed && (!isOwnPlayer || slide.state === "idle");
    // In the podcast player, an audio slide keeps its header but gets no footer.
    const isSoundAlone = playerConfigurations.isPodcastPlayer && isMediaAudio(slide.myType);
    // Example for a YouTube video in its own player: "idle" gives header and footer, "playing"
    // gives neither, and "paused" or "completed" gives the floating footer alone.
    const hasEnded = slide.state === "paused" || slide.state === "completed";
    return {
      data: slideInfo[slide.mySlideId],
      header: hasBars,
      footer: hasBars && !slide.isError && !isSoundAlone,
      floating: isOwnPlayer && hasEnded && !slide.isError && !slide_zoomed,
      showProgress: !isOwnPlayer,
      isSeekable: !isOwnPlayer && showPlayerControls(slide.myType, slide.state, slide.liveStatus),
      isPodcastPlayer: playerConfigurations.isPodcastPlayer,
    };
  });
}

function Bars(props: ControlsProps) {
  const bars = useBars();
  // The bars stay visible over a notice that replaces a slide, because tapping the notice wouldn't show them again.
  const isHeldBack = Boolean(useSlideNotice(bars.data, props.params));
  const { tabControls, progressBar } = props.theme.controls;
  const edge = { position: "absolute", left: 0, right: 0 } as const;
  // The progress bar and the space below it set the footer height while the slide is seekable.
  // Otherwise the footer is as high as the tab controls.
  const seekHeight = progressBar.progressBarHeight + progressBar.progressBarBottom;
  return (
    <>
      {bars.header && (
        <ControlsOverlay style={[edge, { top: 0 }]} isForced={bars.isPodcastPlayer || isHeldBack}>
          <Header {...props} />
        </ControlsOverlay>
      )}
      {bars.footer && (
        <ControlsOverlay
          isForced={isHeldBack}
          style={[edge, { bottom: 0, height: bars.isSeekable ? seekHeight : tabControls.tabHeight }]}
        >
          <Footer {...props} showProgress={bars.showProgress} />
          {bars.isSeekable && (
            <>
              <ProgressBar {...props} />
              <View pointerEvents="none" style={[edge, { top: 0 }]}>
                <ChapterPointerBar {...props} />
                <BookmarkPointerBar {...props} />
              </View>
            </>
          )}
        </ControlsOverlay>
      )}
      {bars.floating && <FloatingFooter {...props} />}
    </>
  );
}

/** Updates the lesson's store when the parent screen has newer data. */
function useHostNews({ lessonData, lessonBookmarkData, liveServerData }: SliderProps): void {
  const store = usePlayerStore();
  // The completion status sometimes arrives after the lesson has opened.
  const isCompleted = lessonData.isMarkedAsCompleted;
  // The effect also runs after the first render. The comparison avoids a needless dispatch then,
  // because the store was built from the same lesson data.
  useEffect(() => {
    if (store.getState().sliderState.is_lesson_completed !== isCompleted)
      store.dispatch(lessonCompletedStatus(isCompleted));
  }, [store, isCompleted]);
  // Bookmarks are compared by reference, so the parent must pass a new object for a change to
  // arrive here.
  useEffect(() => {
    if (store.getState().sliderState.lessonBookmarkData !== lessonBookmarkData)
      store.dispatch(updateBookmarkData({ lessonBookmarkData }));
  }, [store, lessonBookmarkData]);
  const liveStatus = liveServerData?.liveStatus;
  // The status goes to the slide that is current when it arrives. That slide is read from the
  // store and isn't a dependency, so moving to another slide doesn't dispatch an old status again.
  useEffect(() => {
    if (liveStatus)
      store.dispatch(liveStateChanged(store.getState().sliderState.current_slide, { liveStatus }));
  }, [store, liveStatus]);
}

/** The slides of a lesson, with controls and messages over them. */
export function Slider(props: SliderProps) {
  const { lessonData, callbacks, theme, currentCourseDetails } = props;
  const { width, height } = props.dimensions;
  // Keeps the same object while the numbers are the same. A new object on each render would make
  // `memo` in `Slide` useless and change the `extraData` of the list.
  const dimensions = useMemo(() => ({ width, height }), [width, height]);
  const store = usePlayerStore();
  const view = usePlayerState(({ sliderState, slideInfo }) => ({
    slides: slideInfo,
    current: sliderState.current_slide,
    isZoomed: sliderState.slide_zoomed,
    flags: sliderState.playerConfigurations,
  }));
  const ends = useLessonEnds(lessonData, callbacks);
  const playTime = usePlayTime();
  useDevice();
  useRestUnderPages();
  useBackgroundNotice(lessonData);
  useHostNews(props);
  useWatchTime({ lessonData, callbacks });

  const { onLessonCompleted } = ends;
  // Slides get the parent's callbacks with two replacements: `onLessonCompleted` comes from
  // `useLessonEnds`, and `recordResumeTime` does nothing, so a player that calls it doesn't reach
  // the parent.
  const forSlides = useMemo(
    () => ({ ...callbacks, onLessonCompleted, recordResumeTime: () => undefined }),
    [callbacks, onLessonCompleted],
  );
  const { isPodcastPlayer, showLikeButton } = view.flags;
  // Copies the flags that players need into the slide data, for example `isPodcastPlayer`, which
  // `playerOf` reads. The copies are memoized because new ones would render the slides again.
  const slides = useMemo(
    () =>
      view.slides.map(
        (slide): SlideData => ({ ...slide, isPodcastPlayer, showLikeButton, currentCourseDetails }),
      ),
    [view.slides, isPodcastPlayer, showLikeButton, currentCourseDetails],
  );
  const onSettled = (index: number) => {
    // Read from the store and not from `view`, because `Swiper` calls this from a timer that can
    // hold the function of an earlier render.
    const { current_slide } = store.getState().sliderState;
    // `Swiper` also reports the scrolling that it does itself to reach the current slide. Without
    // the comparison with `current_slide`, such a report would set the playing slide to idle.
    // Offsets outside the lesson are ignored too.
    if (index < 0 || index === current_slide || index >= view.slides.length) return;
    // The slide being left is stopped first, while its index is still the current one. Moving from
    // slide 1 to 2 sets slide 1 to "idle", shows the controls, and then makes 2 current.
    store.dispatch(playerStateChanged(current_slide, "idle"));
    store.dispatch(showControls(Date.now()));
    store.dispatch(slideChanged(current_slide, index));
  };
  // Reaching the limit blocks only slides with `shouldShowPlayTime`, which `buildPlayerState` sets
  // for encrypted video and audio. A PDF in the same lesson stays readable.
  const isOver = playTime.isShown && playTime.state === PlayTimeRestrictionStates.TIME_LIMIT_REACHED;
  const drawSlide = ({ item: data }: { item: SlideData }) => {
    if (isOver && data.shouldShowPlayTime)
      return (
        <View style={{ width, height }}>
          <PlayTimeOverlay />
        </View>
      );
    return (
      <View style={{ width, height }}>
        <Slide {...{ data, theme, dimensions }} params={lessonData} callbacks={forSlides} />
      </View>
    );
  };
  // Without a size there are no pages to scroll to, and page calculations would divide by zero.
  // This return must stay below the hooks, since React needs the same hooks in each render.
  if (!width || !height) return <View style={{ flex: 1 }} />;
  const controls = { params: lessonData, callbacks: forSlides, theme, dimensions };
  return (
    <View style={{ width, height, backgroundColor: theme.slide.backgroundColor, overflow: "hidden" }}>
      <Swiper
        data={slides}
        renderItem={drawSlide}
        index={view.current}
        dimensions={dimensions}
        scrollEnabled={!view.isZoomed}
        onSettled={onSettled}
        onSwipeBeyondFirstSlide={ends.onSwipeBeyondFirstSlide}
        onSwipeBeyondLastSlide={ends.onSwipeBeyondLastSlide}
      />
      <Bars {...controls} />
      <PlayTimeWarning key={view.current} />
      {ends.change && (
        <LessonChangeOverlay
          {...controls}
          {...ends.change}
          onTimerExpiry={ends.onTimerExpiry}
          onDismissed={ends.onDismissed}
        />
      )}
      <MoreOptions {...controls} />
    </View>
  );
}
