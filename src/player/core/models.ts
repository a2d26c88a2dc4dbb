import type { LessonPositionType, LessonsType, LiveStatus, MediaType } from "@/core/enums";
import type {
  LessonChapter,
  PlayerErrorNotice,
  PlayPosition,
  PlayStartNotice,
  SlidePlayRecord,
  WatchTimeReport,
} from "@/courses";
import type { ErrorType } from "./constants";

export type { LessonChapter, SlidePlayRecord } from "@/courses";

/** A slide in the player's store. */
export interface SlideInfo extends SlidePlayRecord {
  /** Index of the slide. */
  mySlideId: number;
  type: MediaType;
  /** True if playing the slide counts towards the course's play time limit. */
  shouldShowPlayTime: boolean;
  totalSlides: number;
}

/** The slide that a player shows, passed as its `data` prop. */
export interface SlideData extends SlideInfo {
  isPodcastPlayer: boolean;
  showLikeButton: boolean;
  currentCourseDetails?: unknown;
  thumbnailUrl?: string;
}

/** Details of an error. An empty object means that there is none. */
export interface ErrorDesc {
  errType?: ErrorType;
  /** -1 if the source of the error provides no code. */
  errCode?: number;
  subErrCode?: number;
  errString?: string;
  funcName?: string;
  exceptionTrace?: string;
}

export interface PlayerBookmark {
  /** Position in seconds. */
  timeStamp: number;
  /** Id of the note that stores the bookmark. */
  id: number;
}

export interface LessonBookmarkData {
  /** Bookmarks by slide index. */
  notebookDataForPlayer: Record<number, PlayerBookmark[]>;
  /** Time at which this object was created. */
  bookmarkDataChanged: number;
  isNotesEnabled: boolean;
}

/**
 * Start position of the lesson. It changes only when another lesson opens, or when the learner jumps to a
 * position, such as a bookmark.
 */
export interface LessonStart {
  initialSlideIdx: number;
  initialSlideSeekPos: number;
  isAutoPlay: boolean;
  /**
   * True if a bookmark, a chapter or a QR code requested this position. A requested position is used even if it is
   * close to the end, where playback would otherwise start from the beginning.
   */
  isStartAskedFor?: boolean;
}

/**
 * Details of the lesson, the course and the learner for the slides, passed as `params`. This object contains no
 * values that change during playback. The slides read such values from a store.
 */
export interface LessonData extends LessonStart {
  lessonId: number;
  currentLessonId: number;
  sectionId?: number;
  courseId: number;
  schoolId: number;
  masterSchoolId?: number | null;
  /**
   * For a lesson from another school, this id and the next two identify the original lesson. For the school's own
   * lessons, these ids are 0.
   */
  resourceSchoolId?: number;
  resourceCourseId?: number;
  resourceLessonId?: number;
  /** User id of the learner. */
  studentId: number;
  mocktestId?: number | null;
  questionId?: number;
  quizId?: number;
  courseType?: number;
  bundleId?: number;
  enrollmentState?: number;
  isTrialUser: boolean;
  isTrialLesson: boolean;
  isFreeCourse: boolean;
  /** Undefined if the content isn't a lesson of the open course. */
  lessonType?: LessonsType;
  lessonTitle: string;
  authorName?: string;
  lessonThumbnailSrc?: string | null;
  /** Id of the learner's like, if the learner had already liked the lesson when it was opened. */
  likeId?: number | null;
  lessonPosition: LessonPositionType | null;
  lessonChapters: LessonChapter[];
  liveLessonData?: {
    startTime: unknown;
    endTime: unknown;
    isCancelld: boolean;
    cancelReason: string | null;
  } | null;
  /** Query string of the course's signed URL, without "?". */
  queryparams: string;
  lr_token: string | null;
  userName: string | null;
  email: string | null;
  mobile: string | null;
  isWatermarkEnabled: boolean;
  /** True if the watermark must not contain the learner's e-mail address and phone number. */
  isUserDataWaterMarkDisabled: boolean;
  wmarkMessage: string | null;
  isMarkedAsCompleted: boolean;
  sharedIsUserIsActive: boolean;
  /** Token of the QR code that opened this content. Such content is never marked as completed. */
  qrToken?: string;
  /** Called when the learner has left a meeting, so that the parent screen reloads the course. */
  onLeaveZoomMeeting?: () => void;
}

/** Settings that the parent screen passes to the player. All of them are off by default. */
export interface PlayerConfigurations {
  hideSettingsIcon: boolean;
  hideMarkAsComplete: boolean;
  hideMarkAsInComplete: boolean;
  isAutoPlayEnabled: boolean;
  hideFullscreen: boolean;
  hideBookmark: boolean;
  showCloseIcon: boolean;
  isEmbeddedPlayer: boolean;
  isPodcastPlayer: boolean;
  showLikeButton: boolean;
}

/** Callbacks from the player to its parent screen. Each callback is optional. */
export interface PlayerCallbacks {
  goBack?: () => void;
  onGoToNextLesson?: (lessonId: number) => void;
  onGoToPrevLesson?: (lessonId: number) => void;
  /** Resolves to whether the lesson counts as completed now. The server may have rejected the change. */
  markAsComplete?: (isComplete: boolean, lessonId: number, courseId: number) => Promise<boolean>;
  playerBookMarkCallBack?: (
    isBookmarked: boolean,
    noteId: number | null,
    isAudioVideo: boolean,
    bookmarks: PlayerBookmark[],
  ) => void;
  /** `participantId` is the learner's id in the meeting, if the learner has joined a meeting inside the app. */
  setLiveLessonAttendance?: (lessonId: number, participantId?: string | number) => void;
  navigateToLiveWebinarPlayer?: (joinUrl: string) => void;
  navigateToSuperLivePlayer?: (joinUrl: string) => void;
  toogleLivePlayerMode?: (isLive: boolean) => void;
  updateLiveStatus?: (status: { liveStatus: LiveStatus }) => void;
  notifyOnPlayerPlayStarted?: (notice: PlayStartNotice) => void;
  notifyOnPlayerError?: (notice: PlayerErrorNotice) => void;
  notifyOnPlayerPlaySuccess?: () => void;
  diagnose?: (slide: SlideInfo) => void;
  sendStartedPlaying?: () => void;
  sendTAVOWatchTimeAnalytics?: (report: WatchTimeReport) => void;
  onCourseTimeAnalytics?: (report: WatchTimeReport) => void;
  /** Stores the current position in the lesson. */
  recordResumeTime?: (position?: PlayPosition) => void;
  /** Toggles full screen. */
  changePlayerOrientation?: () => void;
  /** Called when the last slide has ended. This callback is set by `Slider`, not by the parent screen. */
  onLessonCompleted?: () => void;
  /** `addLike` and `removeLike` resolve to whether the server accepted the change. */
  addLike?: (lessonId: number) => Promise<boolean>;
  removeLike?: (likeId: number, lessonId: number) => Promise<boolean>;
  openSyllabusModal?: () => void;
  navigateToTest?: (test: Record<string, unknown>) => void;
  navigateToTestResults?: (test: Record<string, unknown>) => void;
  goToTest?: (testId: number | string, title: string) => void;
  goToTestResults?: (testId: number | string, retakeCount: number, title: string, lessonId?: number) => void;
}
