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

/** The lesson as a whole. Times are milliseconds. */
export interface SliderState {
  playerConfigurations: PlayerConfigurations;
  current_slide: number;
  previous_slide: number;
  total_slides: number;
  current_orientation: Orientation;
  overlay_screen: OverlayScreen;
  isError: boolean;
  errorDesc: ErrorDesc;
  /** When something last called for the controls. */
  show_controls: number;
  /** Since when a keyboard has stood among the controls; 0 when it doesn't. */
  controls_focused: number;
  video_seeking: boolean;
  /** Where the slide will go, in seconds. */
  seek_target?: number;
  resize_mode: ResizeMode;
  is_lesson_completed: boolean;
  slide_zoomed: boolean;
  /** When the lesson was last sent back to its first slide. */
  reset_slider_position: number;
  lessonBookmarkData: LessonBookmarkData;
  lessonChapters: LessonChapter[];
  lessonChangeOverlayStatus?: unknown;
  /** Of the course, between two reports to it; until the first the course itself knows. */
  playTimeLeft?: number;
}

/** What controls may ask of a slide's media, whatever plays it. */
export interface PlayerHandle {
  seekTo: (seconds: number) => void;
}

export interface VideoTrack {
  height: number;
  [member: string]: unknown;
}

export interface Progress {
  /** Seconds, or the page of a document. */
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
  /** Bytes; unknown is anything up to 0. */
  datasize: number;
  /** Height of the picture; 0 leaves the choice to the player. */
  curResolution: number;
  curResolutionText?: string;
  isError: boolean;
  errorDesc: ErrorDesc;
  isFullScreen: boolean;
  /** When the slide was last sent back to its start. */
  resetPlayerPosition: number;
  zoomValue?: number;
}

export interface PlayerState {
  sliderState: SliderState;
  playerState: SlidePlayState[];
  slideInfo: SlideInfo[];
}
