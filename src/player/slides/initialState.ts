/*
 * Builds the complete starting state of the player store from the lesson data. The start position
 * is settled first, then each slide gets an entry in `slideInfo` (what it is) and one in
 * `playerState` (how it plays). Both lists have the order of `slideData`, and `mySlideId` is the
 * index into them. The time comes in as `now`, so the same input gives the same state.
 */
import { liveStatus, mediaType } from "@/core/enums";
import type { PlayPosition } from "@/courses";
import {
  getMediaType,
  isMediaAudioVideo,
  isMediaEncryptedAudio,
  isMediaEncryptedVideo,
  type LessonBookmarkData,
  type LessonData,
  type PlayerConfigurations,
  type PlayerState,
  type SlideInfo,
  type SlidePlayRecord,
  type SlidePlayState,
} from "../core";

export interface LessonInput {
  /** Contains at least one slide. */
  slideData: SlidePlayRecord[];
  lessonData: LessonData;
  playerConfigurations?: Partial<PlayerConfigurations>;
  lessonBookmarkData: LessonBookmarkData;
}

/**
 * Initial video resolution (height in pixels) by school id. For all other schools, the player chooses the resolution.
 */
const firstHeights: Record<number, number> = {
  1075: 360,
  ...Object.fromEntries(
    [18712, 634342, 634352, 634362, 634372, 634392, 634402, 634412, 634422].map((school) => [school, 480]),
  ),
};

/**
 * Turns missing flags into false, so that readers of the store find each flag set.
 */
const allConfigurations = (given: Partial<PlayerConfigurations> = {}): PlayerConfigurations => ({
  hideSettingsIcon: Boolean(given.hideSettingsIcon),
  hideMarkAsComplete: Boolean(given.hideMarkAsComplete),
  hideMarkAsInComplete: Boolean(given.hideMarkAsInComplete),
  isAutoPlayEnabled: Boolean(given.isAutoPlayEnabled),
  hideFullscreen: Boolean(given.hideFullscreen),
  hideBookmark: Boolean(given.hideBookmark),
  showCloseIcon: Boolean(given.showCloseIcon),
  isEmbeddedPlayer: Boolean(given.isEmbeddedPlayer),
  isPodcastPlayer: Boolean(given.isPodcastPlayer),
  showLikeButton: Boolean(given.showLikeButton),
});

/**
 * The resume time is the third part of `link`, so "a:b:95" gives 95. A missing link, a missing
 * part or text that isn't a number gives 0.
 */
const resumeTimeOf = ({ link }: SlidePlayRecord) => Number(link?.split(":")[2]) || 0;

/**
 * Returns the start position of the lesson. If the lesson is reopened, this is `kept`, the learner's last position.
 * Otherwise it is the initial position in `lessonData`.
 */
function startOf({ slideData, lessonData }: LessonInput, kept?: PlayPosition) {
  const { initialSlideIdx, initialSlideSeekPos } = lessonData;
  // Missing values mean the beginning of the first slide.
  const asked = { slide: initialSlideIdx || 0, seconds: initialSlideSeekPos || 0 };
  const start = kept ? { slide: kept.currentSlide, seconds: kept.currentVideoTime } : asked;
  // A slide index beyond the end, for example after slides were removed, leads to slide 0. The
  // kept seconds are then dropped too, because they belong to another slide: slide 1 at 12 seconds
  // in a lesson with one slide becomes slide 0 at the initial position of `lessonData`.
  return start.slide < slideData.length ? start : { ...asked, slide: 0 };
}

const playStateOf = (
  { mySlideId, type }: SlideInfo,
  isPlaying: boolean,
  currentTime: number,
  { schoolId, now }: { schoolId: number; now: number },
): SlidePlayState => ({
  mySlideId,
  myType: type,
  state: isPlaying ? "playing" : "idle",
  liveStatus: liveStatus.IDLE,
  buffering: false,
  rate: 1,
  currentTime,
  playableDuration: 0,
  seekableDuration: 0,
  duration: 0,
  videoTracks: [],
  datasize: -1,
  curResolution: firstHeights[Number.parseInt(String(schoolId), 10)] ?? 0,
  isError: false,
  errorDesc: {},
  isFullScreen: false,
  resetPlayerPosition: now,
});

export function buildPlayerState(input: LessonInput, now: number, kept?: PlayPosition): PlayerState {
  const { slideData, lessonData, lessonBookmarkData } = input;
  const start = startOf(input, kept);
  // The slide id is the index in the lesson. Other code uses it to look up entries in both lists,
  // so the order must not change afterwards.
  const slideInfo = slideData.map((slide, mySlideId): SlideInfo => {
    const type = getMediaType(slide.uri, slide.fileType);
    // Marks the slides that the play time limit applies to.
    const shouldShowPlayTime = isMediaEncryptedVideo(type) || isMediaEncryptedAudio(type);
    return { ...slide, mySlideId, type, shouldShowPlayTime, totalSlides: slideData.length };
  });
  return {
    sliderState: {
      playerConfigurations: allConfigurations(input.playerConfigurations),
      current_slide: start.slide,
      previous_slide: 0,
      total_slides: slideData.length,
      current_orientation: "unknown",
      overlay_screen: "none",
      isError: false,
      errorDesc: {},
      show_controls: now,
      controls_focused: 0,
      video_seeking: false,
      resize_mode: "contain",
      is_lesson_completed: lessonData.isMarkedAsCompleted,
      slide_zoomed: false,
      reset_slider_position: now,
      lessonBookmarkData,
      lessonChapters: lessonData.lessonChapters,
    },
    playerState: slideInfo.map((slide) => {
      const isStart = slide.mySlideId === start.slide;
      // A live lesson counts as playing wherever it is in the lesson. Other media starts by itself
      // only on the start slide, and only if it is audio or video and `isAutoPlay` is exactly
      // true.
      const isPlaying =
        slide.type === mediaType.LIVE_LESSON ||
        (lessonData.isAutoPlay === true && isStart && isMediaAudioVideo(slide.type));
      // The start position applies to the start slide alone. Other slides use the time from their
      // link, and so does the start slide if its position is 0. With a start at 90 seconds on
      // slide 1, slide 0 still begins at its own resume time.
      const seconds = isStart && start.seconds > 0 ? start.seconds : resumeTimeOf(slide);
      return playStateOf(slide, isPlaying, seconds, { schoolId: lessonData.schoolId, now });
    }),
    slideInfo,
  };
}
