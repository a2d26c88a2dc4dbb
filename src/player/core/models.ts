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
  /** Its index. */
  mySlideId: number;
  type: MediaType;
  /** Whether playing it uses up the course's play time. */
  shouldShowPlayTime: boolean;
  totalSlides: number;
}

/** What a slide's player and wrappers get as `data`. */
export interface SlideData extends SlideInfo {
  isPodcastPlayer: boolean;
  showLikeButton: boolean;
  currentCourseDetails?: unknown;
  thumbnailUrl?: string;
}

/** What went wrong; the empty record is no error. */
export interface ErrorDesc {
  errType?: ErrorType;
  /** -1 when the source gives none. */
  errCode?: number;
  subErrCode?: number;
  errString?: string;
  funcName?: string;
  exceptionTrace?: string;
}

export interface PlayerBookmark {
  /** Seconds. */
  timeStamp: number;
  /** Of the note. */
  id: number;
}

export interface LessonBookmarkData {
  /** By slide index; articles and packages keep all on slide 0. */
  notebookDataForPlayer: Record<number, PlayerBookmark[]>;
  /** When it was built. */
  bookmarkDataChanged: number;
  isNotesEnabled: boolean;
}

/** Where the lesson starts: fixed once for a lesson and for each place that somebody asks for. */
export interface LessonStart {
  initialSlideIdx: number;
  initialSlideSeekPos: number;
  isAutoPlay: boolean;
  /** A bookmark, a chapter or a code named the place: it counts also near the end. */
  isStartAskedFor?: boolean;
}

/** What slides know of lesson, course and learner (`params`). What changes while a lesson plays is read from a store. */
export interface LessonData extends LessonStart {
  lessonId: number;
  currentLessonId: number;
  sectionId?: number;
  courseId: number;
  schoolId: number;
  /** Owners of a lesson that is shared; 0 for the school's own. */
  masterSchoolId?: number | null;
  resourceSchoolId?: number;
  resourceCourseId?: number;
  resourceLessonId?: number;
  /** The learner. */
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
  /** Only lessons of courses have one. */
  lessonType?: LessonsType;
  lessonTitle: string;
  authorName?: string;
  lessonThumbnailSrc?: string | null;
  /** The learner's like of the lesson as it opened. */
  likeId?: number | null;
  lessonPosition: LessonPositionType | null;
  lessonChapters: LessonChapter[];
  liveLessonData?: {
    startTime: unknown;
    endTime: unknown;
    isCancelld: boolean;
    cancelReason: string | null;
  } | null;
  /** Query of the course's signed address, without "?". */
  queryparams: string;
  lr_token: string | null;
  userName: string | null;
  email: string | null;
  mobile: string | null;
  isWatermarkEnabled: boolean;
  /** The school keeps the learner's e-mail and number out of the picture. */
  isUserDataWaterMarkDisabled: boolean;
  wmarkMessage: string | null;
  isMarkedAsCompleted: boolean;
  sharedIsUserIsActive: boolean;
  /** A code of a printed book opened it; nothing is counted. */
  qrToken?: string;
  /** Asks the host to read the course again. */
  onLeaveZoomMeeting?: () => void;
}

/** What the host wants of this player; each is off unless set. */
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

/** How slides, controls and overlays reach the screen that hosts the player. Each may be missing. */
export interface PlayerCallbacks {
  goBack?: () => void;
  onGoToNextLesson?: (lessonId: number) => void;
  onGoToPrevLesson?: (lessonId: number) => void;
  /** Answers whether the lesson counts as completed now, which the server may have refused. */
  markAsComplete?: (isComplete: boolean, lessonId: number, courseId: number) => Promise<boolean>;
  playerBookMarkCallBack?: (
    isBookmarked: boolean,
    noteId: number | null,
    isAudioVideo: boolean,
    bookmarks: PlayerBookmark[],
  ) => void;
  /** With the learner's number in a meeting, where there is one. */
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
  /** Stores where the lesson stands. */
  recordResumeTime?: (position?: PlayPosition) => void;
  /** Added by the gate. */
  changePlayerOrientation?: () => void;
  /** Added by the player's body: the last slide has ended. */
  onLessonCompleted?: () => void;
  /** Both answer whether the server took the change. */
  addLike?: (lessonId: number) => Promise<boolean>;
  removeLike?: (likeId: number, lessonId: number) => Promise<boolean>;
  openSyllabusModal?: () => void;
  navigateToTest?: (test: Record<string, unknown>) => void;
  navigateToTestResults?: (test: Record<string, unknown>) => void;
  goToTest?: (testId: number | string, title: string) => void;
  goToTestResults?: (testId: number | string, retakeCount: number, title: string, lessonId?: number) => void;
}
