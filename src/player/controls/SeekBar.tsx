/*
 * Draws the progress bar of the current slide with its chapter and bookmark marks, and turns
 * touches into seeks. While a finger moves, `onTouch` dispatches the touched second with
 * `videoSeeking`, and the bar shows `seek_target` from the slider state instead of the playback
 * time. The slide itself is asked to seek only in `onRelease` and `onStep`. `placesOf` goes the
 * other way and turns seconds into pixels.
 */
import { BookmarkBar, ChapterBar, PlayerProgressBar } from "@/ui-mobile/player";
import {
  eventType,
  type PlayerTheme,
  seekSlide,
  useCurrentSlide,
  usePlayerStore,
  videoSeeking,
} from "../core";
import { toHHMMSS } from "./times";

interface BarProps {
  theme: PlayerTheme;
  dimensions: { width: number };
  /** Podcast players show the bar without side margins. */
  isPodcastPlayer?: boolean;
}

const STEP_SECONDS = 10;

/**
 * Fraction kept between 0 and 1, so 90 of 60 seconds gives 1. A duration of 0 gives 0 instead of a
 * division by zero.
 */
const partOf = (seconds: number, duration: number) =>
  duration > 0 ? Math.min(Math.max(seconds / duration, 0), 1) : 0;

/** Progress bar on which the learner can seek by tapping or dragging. */
export function ProgressBar({ theme, dimensions, isPodcastPlayer }: BarProps) {
  const store = usePlayerStore();
  const sizes = theme.controls.progressBar;
  const side = isPodcastPlayer ? 0 : sizes.progressBarSide;
  const width = dimensions.width - 2 * side;
  const { slideId, currentTime, duration, playableDuration, target } = useCurrentSlide((slide, slider) => ({
    slideId: slide.mySlideId,
    currentTime: slide.currentTime,
    duration: slide.duration,
    playableDuration: slide.playableDuration,
    target: slider.seek_target,
  }));
  // `??` lets a target of 0 through, so a drag to the very start is shown.
  const shown = target ?? currentTime;

  const onTouch = (x: number) => {
    // With a total width of 340 and a side of 20, the bar is 300 wide. A touch at 95 is then a
    // quarter of it, which is second 50 of 200.
    if (duration > 0) store.dispatch(videoSeeking(partOf(x - side, width) * duration));
  };
  const onRelease = () => {
    // Read from the store at the moment of release, because `target` is only as new as the last
    // render.
    const { seek_target } = store.getState().sliderState;
    if (seek_target === undefined) return;
    store.dispatch(videoSeeking());
    seekSlide(store, slideId, seek_target, eventType.VIDEO_SEEKED);
  };
  const onStep = (direction: 1 | -1) =>
    seekSlide(store, slideId, currentTime + direction * STEP_SECONDS, eventType.VIDEO_SEEKED);

  return (
    <PlayerProgressBar
      {...sizes}
      progressBarWidth={width}
      progressBarSide={side}
      played={partOf(shown, duration)}
      buffered={partOf(target ?? playableDuration, duration)}
      value={{
        now: Math.round(shown),
        max: Math.round(duration),
        text: `${toHHMMSS(shown)} / ${toHHMMSS(duration)}`,
      }}
      {...{ onTouch, onRelease, onStep }}
    />
  );
}

/** Horizontal positions of marks on the progress bar. Marks beyond the slide's duration are left out. */
export function placesOf(seconds: readonly unknown[], duration: number, width: number, theme: PlayerTheme) {
  // With a width of 340, a side of 20 and a radius of 5, second 25 of 100 lies at 20 + 75 - 5 =
  // 90.
  const { progressBarSide, bookmarkButtonRadius } = theme.controls.progressBar;
  if (!duration) return [];
  return seconds
    .map(Number)
    .filter((second) => second >= 0 && second <= duration)
    .map(
      (second) =>
        progressBarSide + ((width - 2 * progressBarSide) * second) / duration - bookmarkButtonRadius,
    );
}

export function ChapterPointerBar({ theme, dimensions }: BarProps) {
  const { duration, chapters } = useCurrentSlide((slide, slider) => ({
    duration: slide.duration,
    chapters: slider.lessonChapters,
  }));
  const starts = chapters?.map(({ timeFrame }) => timeFrame) ?? [];
  return <ChapterBar chapterPositions={placesOf(starts, duration, dimensions.width, theme)} />;
}

export function BookmarkPointerBar({ theme, dimensions }: BarProps) {
  const { duration, bookmarks } = useCurrentSlide((slide, slider) => ({
    duration: slide.duration,
    bookmarks: slider.lessonBookmarkData?.notebookDataForPlayer[slide.mySlideId],
  }));
  const times = bookmarks?.map(({ timeStamp }) => timeStamp) ?? [];
  return <BookmarkBar bookmarkPositions={placesOf(times, duration, dimensions.width, theme)} />;
}
