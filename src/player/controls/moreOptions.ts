/*
 * Decides which entries the menu of a slide offers, from the slide's type, its playback state, and
 * the place of the lesson among its neighbours. `checkMoreOptions` first derives a few conditions
 * and then combines them into one flag per entry. The two position helpers also serve the podcast
 * buttons for the previous and next lesson.
 */
import { LessonPositionType, type MediaType, mediaType, type VideoPlayStatus } from "@/core/enums";
import { device } from "@/platform/device";
import { isMediaTavoLive, type LessonData, shouldUseYoutubePlayer } from "../core";

export interface SlideOptions {
  showQualitySelector: boolean;
  showPlaySpeed: boolean;
  showGoToNextLesson: boolean;
  showGoToPreviousLesson: boolean;
  showMarkAsCompleted: boolean;
  showMarkAsInComplete: boolean;
  showChapters: boolean;
  noOptions: boolean;
}

interface Asked {
  slideType: MediaType;
  /** Playback state of the slide. If it is undefined, the slide counts as playing. */
  state?: VideoPlayStatus;
  isLessonCompleted: boolean;
  params: Pick<LessonData, "lessonPosition" | "mocktestId" | "lessonChapters">;
}

const withQualities: MediaType[] = [
  mediaType.HLS,
  mediaType.UNENCRYPTED_DASH,
  mediaType.CENC_DASH,
  mediaType.VIMEO_VIDEO,
];
const withSpeeds: MediaType[] = [
  ...withQualities,
  mediaType.AUDIO_ONLY_HLS,
  mediaType.CENC_M4F,
  mediaType.AUDIO_CENC_M4F,
  mediaType.UNENCRYPTED_ADASH,
  mediaType.CENC_ADASH,
  mediaType.YOUTUBE_VIDEO,
];

const { FIRST_LESSON, LAST_LESSON, SINGLE_LESSON } = LessonPositionType;

/**
 * A position of null counts as having a lesson before it, and likewise after it below.
 */
export const hasLessonBefore = (position: LessonPositionType | null) =>
  position !== FIRST_LESSON && position !== SINGLE_LESSON;
export const hasLessonAfter = (position: LessonPositionType | null) =>
  position !== LAST_LESSON && position !== SINGLE_LESSON;

/** Options in the menu of a slide. Embedded players don't show the options that concern the whole lesson. */
export function checkMoreOptions(asked: Asked, isEmbeddedPlayer = false): SlideOptions {
  const { slideType, state, isLessonCompleted, params } = asked;
  const isOpen = state !== "idle" && state !== "completed";
  // A live slide counts as on air in every state but idle, even when completed. That hides the
  // neighbouring lessons and shows the quality selector on iOS too.
  const isOnAir = isMediaTavoLive(slideType) && state !== "idle";
  const isOwnPlayer = slideType === mediaType.YOUTUBE_VIDEO && shouldUseYoutubePlayer();
  // A lesson that belongs to a mock test can't be marked by hand.
  const hasCompletion = !isEmbeddedPlayer && !params.mocktestId;
  const hasNeighbours = !isEmbeddedPlayer && !isOnAir;
  const options = {
    showQualitySelector: isOnAir || (isOpen && !device.isIos && withQualities.includes(slideType)),
    showPlaySpeed: isOpen && withSpeeds.includes(slideType) && !isOwnPlayer,
    showGoToNextLesson: hasNeighbours && hasLessonAfter(params.lessonPosition),
    showGoToPreviousLesson: hasNeighbours && hasLessonBefore(params.lessonPosition),
    showMarkAsCompleted: hasCompletion && !isLessonCompleted,
    showMarkAsInComplete: hasCompletion && isLessonCompleted,
    showChapters: Boolean(params.lessonChapters?.length),
  };
  // The search is for exactly `true`, so each flag above has to be a real boolean; this is why the
  // chapter count goes through `Boolean`.
  return { ...options, noOptions: !Object.values(options).includes(true) };
}
