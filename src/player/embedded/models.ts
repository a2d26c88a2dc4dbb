import type { CourseType, QRTypes } from "@/core/enums";
import type { PlayableLesson } from "@/courses";
import type { PlayerCallbacks, PlayerConfigurations } from "../core";

/** What is played: a lesson, the explanation of a test's question, or what a scanned code stands for. */
export interface EmbeddedContent {
  title?: string;
  LessonSlideData?: PlayableLesson["slides"] | null;
  /** The signed address of the files of the product. Without it nothing can be played. */
  contentSignedUrl?: string | null;
  sourceLessonId?: number;
  sourceCourseId?: number;
  sourceProductType?: CourseType;
  /** It belongs to a question of a test. */
  isMockTest?: boolean;
  mocktestId?: number;
  sourceQuestionId?: number;
  qrToken?: string | null;
  qrType?: QRTypes;
  /** The product that holds the scanned content, which is named by `qrContentId`. */
  qrSrcId?: number;
  qrContentId?: number;
  /** One hosted video in place of slides. */
  youTubeOrVimeoUrl?: string;
  isVimeoVideo?: boolean;
  isFreeProduct?: boolean;
  isTrialLesson?: boolean;
  isTrialUser?: boolean;
  /** Where somebody asked for it to start. */
  initialSlideIdx?: number;
  initialSlideSeekPos?: number;
  lessonThumbnailSrc?: string | null;
  authorName?: string;
  likeId?: number | null;
}

type AskForHelp = (ticketData: PlayerTicket, isTechnicalIssue: boolean) => void;

export interface EmbeddedPlayerProps extends EmbeddedContent {
  playerConfigurations?: Partial<PlayerConfigurations>;
  /** Leaves the page. */
  navigateBack: () => void;
  /** Where a learner gets help with a slide that doesn't play; either may be missing. */
  navigateToTroubleShoot?: AskForHelp;
  navigateToSystemConfigurationCheck?: AskForHelp;
  schoolConfigData?: { show_legacy_support?: unknown } | null;
  /** Watch time is reported, and with it where the lesson was left. */
  shouldSendTAVOWatchTimeAnalytics?: boolean;
  openSyllabusModal?: () => void;
  onLivePlayerModeUpdate?: (isLive: boolean) => void;
  parentCallbacks?: Pick<PlayerCallbacks, "notifyOnPlayerError" | "notifyOnPlayerPlaySuccess">;
  /** Take the place of the player's own. */
  kvoPlayerCallback?: PlayerCallbacks;
}

/** A request for support, filled in as far as the app can. */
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
