import type { ContentType, LessonsType, SlideState } from "@/core/enums";
import type { LessonChapter } from "../lesson-files/models";
import type { TopicAnalytics } from "./quizzes";
import type { DripData, PlatformTime } from "./times";

export interface Slide {
  /** A file name, a URL, or the encoded data of a test. */
  fileName: string;
  /** Zipped content has the number 10. */
  fileType: ContentType | 10;
  slideState: SlideState;
  fileId: number;
  /** The page that a SCORM, Tin Can or HTML package opens first. */
  startFile: string | null;
  numOfFormats: number;
  hasFullyTranscoded: unknown;
  contentId: number | string | null;
  contentPath: string | null;
  contentPathExtn: string | null;
}

export interface Slides {
  slideDetails: Record<number, Slide>;
  /** The positions of the slides, starting at 0. */
  slideIds: number[];
}

export interface LiveLessonDetails {
  provider: number;
  startTime: PlatformTime;
  endTime: PlatformTime;
  embededText: string | null;
  isCancelld: boolean;
  cancelReason: string | null;
  /** Whether the class takes place at a link outside the app. */
  isLink: boolean;
}

/** An attachment of a lesson, unchanged from the server's response. */
export type LessonAttachment = Record<string, unknown>;

export interface Lesson {
  id: number;
  /** Id of the original lesson if this lesson reuses its content, otherwise 0. */
  resourceLessonId: number;
  lessonTitle: string;
  lessonType: LessonsType;
  lessonShortDescription: string;
  lessonLongDescription: string;
  lessonTag: string;
  lessonDuration: number;
  lessonThumbnailSrc: string;
  lessonChapters: LessonChapter[];
  /** Increases with each change of the content, so that outdated downloads can be detected. */
  lessonVersion: number;
  sectionId: number;
  mockTestId: number | null;
  codeId: number | null;
  attachmentUrls: LessonAttachment[];
  slides: Slides;
  liveLessonDetails: LiveLessonDetails | null;
  isTrialLesson: boolean;
  isHidden: boolean;
  /** True if lessons must be completed in order, and this lesson isn't unlocked yet. */
  isLessonLocked: boolean;
  hasDownloadableSlides: boolean;
  /** When the course's schedule (`dripData`) or a marketing event (`unlocksAt`) releases the lesson. */
  dripData: DripData | null;
  unlocksAt: DripData | null;
  likeId: number | null;
  isLiked: boolean;
  likeCount: number;
  createdAt?: Date;
}

export interface Lessons {
  lessonDetails: Record<number, Lesson>;
  /** Visible lessons in their order. */
  lessonIds: number[];
  totalHiddenLessonsIds: number[];
}

export interface Section {
  id: number;
  resourceSectionId: number;
  sectionTitle: string;
  lessonIds: number[];
  attachmentCount: number;
  freeLessonCount: number;
  totalTestCount: number;
  hasDownloadableSlides: boolean;
  testSeriesAnalytics: TopicAnalytics | null;
}

export interface Sections {
  sectionDetails: Record<number, Section>;
  /** Sections with a visible lesson, in their order. */
  sectionIds: number[];
}

/** A lesson that can be previewed before buying. */
export interface CurriculumLesson {
  title: string;
  previewUrl: string;
}
