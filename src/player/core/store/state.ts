import type { LiveStatus, MediaType, VideoPlayStatus } from "@/core/enums";
import type {
  ErrorDesc,
  LessonBookmarkData,
  LessonChapter,
  PlayerConfigurations,
  SlideInfo,
} from "../models";

export type Orientation = "unknown" | "LANDSCAPE" | "PORTRAIT";
/** Pages of the options sheet. */
export type OverlayScreen =
  "none" | "settings" | "playspeed" | "qualityselector" | "resizemode" | "view-chapters";
export type ResizeMode = "contain" | "cover" | "stretch";

/** State of the whole lesson. Points in time are timestamps in milliseconds. */
export interface SliderState {
  playerConfigurations: PlayerConfigurations;
  current_slide: number;
  previous_slide: number;
  total_slides: number;
  current_orientation: Orientation;
  overlay_screen: OverlayScreen;
  isError: boolean;
  errorDesc: ErrorDesc;
  /** Time at which the controls were last shown. */
  show_controls: number;
  /** Time at which a control got the focus, or 0 if no control has the focus. */
  controls_focused: number;
  video_seeking: boolean;
  /** Position under the learner's finger on the progress bar, in seconds. */
  seek_target?: number;
  resize_mode: ResizeMode;
  is_lesson_completed: boolean;
  slide_zoomed: boolean;
  /** Time of the last return to the first slide. */
  reset_slider_position: number;
  lessonBookmarkData: LessonBookmarkData;
  lessonChapters: LessonChapter[];
  lessonChangeOverlayStatus?: unknown;
  /** Seconds left of the course's allowed play time. If undefined, the value in the course data applies. */
  playTimeLeft?: number;
}

/** Methods of a media player that the controls can call. */
export interface PlayerHandle {
  seekTo: (seconds: number) => void;
}

export interface VideoTrack {
  height: number;
  [member: string]: unknown;
}

export interface Progress {
  /** Position in seconds, or the page number in a document. */
  currentTime: number;
  playableDuration: number;
  seekableDuration: number;
  buffering: boolean;
  duration: number;
}

export interface SlidePlayState extends Progress {
  mySlideId: number;
  myType: MediaType;
  state: VideoPlayStatus;
  liveStatus: LiveStatus;
  rate: number;
  reference?: PlayerHandle;
  videoTracks: VideoTrack[];
  audioTracks?: unknown[];
  /** Size in bytes. Values up to 0 mean that the size is unknown. */
  datasize: number;
  /** Height of the selected video track. 0 means that the media player chooses the track. */
  curResolution: number;
  curResolutionText?: string;
  isError: boolean;
  errorDesc: ErrorDesc;
  isFullScreen: boolean;
  /** Time of the last return to the beginning of the slide. When it changes, the media player seeks to 0. */
  resetPlayerPosition: number;
  zoomValue?: number;
}

export interface PlayerState {
  sliderState: SliderState;
  playerState: SlidePlayState[];
  slideInfo: SlideInfo[];
}
