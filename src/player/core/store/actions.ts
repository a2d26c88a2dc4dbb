import type { LiveStatus, VideoPlayStatus } from "@/core/enums";
import type { ErrorDesc, LessonBookmarkData } from "../models";
import type {
  Orientation,
  OverlayScreen,
  PlayerHandle,
  Progress,
  ResizeMode,
  SlidePlayState,
  VideoTrack,
} from "./state";

export const actions = Object.freeze({
  SLIDE_DATA: "slide_data",
  SLIDE_CHANGED: "slide_changed",
  CURRENT_ORIENTATION: "current_orientation",
  STATE_CHANGED: "state_changed",
  BUFFERING: "buffering",
  PROGRESS: "progress",
  RATE: "rate",
  ERROR: "error",
  SLIDER_ERROR: "slider_error",
  REF: "reference",
  OVERLAY_SCREEN: "overlay_screen",
  CURRENT_RESOLUTION: "current_resolution",
  CLEAR_ERROR: "clear_error",
  METADATA: "meta_data",
  SHOW_CONTROLS: "show_controls",
  CONTROLS_FOCUSED: "controls_focused",
  VIDEO_SEEKING: "video_seeking",
  RESIZE_MODE: "resize_mode",
  TOGGLE_FULLSCREEN: "toggle_fullscreen",
  LESSON_COMPLETED_STATUS: "lesson_completed_status",
  SLIDE_ZOOMED: "slide_zoomed",
  RESET_SLIDER_POSITION: "reset_slider_position",
  RESET_PLAYER_POSITION: "reset_player_position",
  SET_BOOKMARK_DATA: "set_bookmark_data",
  SET_LESSON_CHANGE_OVERLAY_STATUS: "setLessonChangeOverlayStatus",
  PDF_PLAYER_SET_ZOOM: "pdfPlayerSetZoom",
  LIVE_STATE_CHANGED: "liveStateChanged",
  PLAY_TIME_LEFT: "play_time_left",
} as const);

// Actions for the whole lesson.

export const slideChanged = (prevSlide: number, curSlide: number) => ({
  type: actions.SLIDE_CHANGED,
  curSlide,
  prevSlide,
});
export const slideZoomed = (value: boolean) => ({ type: actions.SLIDE_ZOOMED, value });
export const orientationChanged = (orientation: Orientation) => ({
  type: actions.CURRENT_ORIENTATION,
  orientation,
});
export const overlayScreen = (overlay_screen: OverlayScreen) => ({
  type: actions.OVERLAY_SCREEN,
  overlay_screen,
});
export const sliderError = (value: ErrorDesc) => ({ type: actions.SLIDER_ERROR, value });
/** Clears the error of the lesson, but not the errors of its slides. */
export const sliderClearError = () => ({ type: actions.CLEAR_ERROR });
export const showControls = (value: number) => ({ type: actions.SHOW_CONTROLS, value });
export const controlsFocused = (value: number) => ({ type: actions.CONTROLS_FOCUSED, value });
export const setLessonChangeOverlayStatus = (value: unknown) => ({
  type: actions.SET_LESSON_CHANGE_OVERLAY_STATUS,
  value,
});
/**
 * `target` is the position under the learner's finger on the progress bar. It is undefined once the finger is lifted.
 */
export const videoSeeking = (target?: number) => ({ type: actions.VIDEO_SEEKING, target });
export const resizeMode = (value: ResizeMode) => ({ type: actions.RESIZE_MODE, value });
export const lessonCompletedStatus = (value: boolean) => ({ type: actions.LESSON_COMPLETED_STATUS, value });
/** Returns to the first slide. `value` is the timestamp of this action. */
export const sliderResetPosition = (value: number) => ({ type: actions.RESET_SLIDER_POSITION, value });
export const updateBookmarkData = (value: { lessonBookmarkData: LessonBookmarkData }) => ({
  type: actions.SET_BOOKMARK_DATA,
  value,
});
/** `value` is the rest of the course's allowed play time, in seconds. */
export const playTimeLeft = (value: number) => ({ type: actions.PLAY_TIME_LEFT, value });

// Actions for a single slide, identified by its index.

export const playerStateChanged = (slide_id: number, value: VideoPlayStatus) => ({
  type: actions.STATE_CHANGED,
  slide_id,
  value,
});
export const liveStateChanged = (slide_id: number, value: { liveStatus: LiveStatus }) => ({
  type: actions.LIVE_STATE_CHANGED,
  slide_id,
  value,
});
export const playerBuffering = (slide_id: number, value: boolean) => ({
  type: actions.BUFFERING,
  slide_id,
  value,
});
export const playerProgress = (slide_id: number, value: Partial<Progress>) => ({
  type: actions.PROGRESS,
  slide_id,
  value,
});
export const playerRate = (slide_id: number, value: number) => ({ type: actions.RATE, slide_id, value });
export const playerError = (slide_id: number, value: ErrorDesc, url?: string | null) => ({
  type: actions.ERROR,
  slide_id,
  value,
  url,
});
export const playerRef = (slide_id: number, value: PlayerHandle | undefined) => ({
  type: actions.REF,
  slide_id,
  value,
});
export const playerResolution = (slide_id: number, value: number, resolutionText?: string) => ({
  type: actions.CURRENT_RESOLUTION,
  slide_id,
  value,
  resolutionText,
});
/** Clears the error of a slide and the error of the whole lesson. */
export const playerClearError = (slide_id: number) => ({ type: actions.CLEAR_ERROR, slide_id });
export const playerMetaData = (
  slide_id: number,
  dataSize: number,
  duration: number,
  videoTracks: VideoTrack[],
  audioTracks?: SlidePlayState["audioTracks"],
) => ({ type: actions.METADATA, slide_id, dataSize, duration, videoTracks, audioTracks });
export const playerToggleFullScreen = (slide_id: number, value: boolean) => ({
  type: actions.TOGGLE_FULLSCREEN,
  slide_id,
  value,
});
/** Returns to the beginning of the slide. `value` is the timestamp of this action. */
export const playerResetPosition = (slide_id: number, value: number) => ({
  type: actions.RESET_PLAYER_POSITION,
  slide_id,
  value,
});
export const playerPdfSetZoom = (slide_id: number, value: number) => ({
  type: actions.PDF_PLAYER_SET_ZOOM,
  slide_id,
  value,
});
