import type { CourseType, QRTypes } from "@/core/enums";
import type { PlayableLesson } from "@/courses";
import type { PlayerCallbacks, PlayerConfigurations } from "../core";

/** The content to play: a lesson, the explanation of a test question, or the content of a QR code. */
export interface EmbeddedContent {
  title?: string;
  LessonSlideData?: PlayableLesson["slides"] | null;
  /** Signed URL, without which the product's files can't be played. YouTube and Vimeo videos need no signed URL. */
  contentSignedUrl?: string | null;
  sourceLessonId?: number;
  sourceCourseId?: number;
  sourceProductType?: CourseType;
  /** True if the content belongs to a test question. */
  isMockTest?: boolean;
  mocktestId?: number;
  sourceQuestionId?: number;
  qrToken?: string | null;
  qrType?: QRTypes;
  /** Id of the product that contains the content of the QR code. The content itself has the id `qrContentId`. */
  qrSrcId?: number;
  qrContentId?: number;
  /** URL of a YouTube or Vimeo video that is played instead of slides. */
  youTubeOrVimeoUrl?: string;
  isVimeoVideo?: boolean;
  isFreeProduct?: boolean;
  isTrialLesson?: boolean;
  isTrialUser?: boolean;
  /** Index of the slide at which to start. `initialSlideSeekPos` is the start position in this slide, in seconds. */
  initialSlideIdx?: number;
  initialSlideSeekPos?: number;
  lessonThumbnailSrc?: string | null;
  authorName?: string;
  likeId?: number | null;
}

type AskForHelp = (ticketData: PlayerTicket, isTechnicalIssue: boolean) => void;

export interface EmbeddedPlayerProps extends EmbeddedContent {
  playerConfigurations?: Partial<PlayerConfigurations>;
  navigateBack: () => void;
  /** Opens the support page for a slide that doesn't play. */
  navigateToTroubleShoot?: AskForHelp;
  /** Opens the page that checks why a slide doesn't play. By default, it is the app's own page. */
  navigateToSystemConfigurationCheck?: AskForHelp;
  schoolConfigData?: { show_legacy_support?: unknown } | null;
  /** Whether the player reports the watch time. Each report also stores the learner's position in the lesson. */
  shouldSendTAVOWatchTimeAnalytics?: boolean;
  openSyllabusModal?: () => void;
  onLivePlayerModeUpdate?: (isLive: boolean) => void;
  parentCallbacks?: Pick<PlayerCallbacks, "notifyOnPlayerError" | "notifyOnPlayerPlaySuccess">;
  /** Callbacks that replace the player's own callbacks. */
  kvoPlayerCallback?: PlayerCallbacks;
}

export interface PlayerTicket {
  userName: string | null;
  email: string | null;
  mobileNum: string | null;
  userId: number;
  srcDetails: object;
  issueDescription: string;
  issueTitle: string;
  isPlayerIssue: true;
}
