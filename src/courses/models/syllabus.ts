import type { ContentType, LessonsType, SlideState } from "@/core/enums";
import type { LessonChapter } from "../lesson-files/models";
import type { TopicAnalytics } from "./quizzes";
import type { DripData, PlatformTime } from "./times";

export interface Slide {
  /** File name, address, or the link of a test. */
  fileName: string;
  /** Zipped content has the number 10. */
  fileType: ContentType | 10;
  slideState: SlideState;
  fileId: number;
  /** Of a packaged web lesson. */
  startFile: string | null;
  numOfFormats: number;
  hasFullyTranscoded: unknown;
  contentId: number | string | null;
  contentPath: string | null;
  contentPathExtn: string | null;
}

export interface Slides {
  slideDetails: Record<number, Slide>;
  /** Positions, from 0. */
  slideIds: number[];
}

export interface LiveLessonDetails {
  provider: number;
  startTime: PlatformTime;
  endTime: PlatformTime;
  embededText: string | null;
  isCancelld: boolean;
  cancelReason: string | null;
  /** Held behind a link outside the app. */
  isLink: boolean;
}

/** As sent. */
export type LessonAttachment = Record<string, unknown>;

export interface Lesson {
  id: number;
  /** Of the school that shares it; 0 for the school's own. */
  resourceLessonId: number;
  lessonTitle: string;
  lessonType: LessonsType;
  lessonShortDescription: string;
  lessonLongDescription: string;
  lessonTag: string;
  lessonDuration: number;
  lessonThumbnailSrc: string;
  lessonChapters: LessonChapter[];
  /** Rises with each change of content, by which old downloads are told. */
  lessonVersion: number;
  sectionId: number;
  mockTestId: number | null;
  codeId: number | null;
  attachmentUrls: LessonAttachment[];
  slides: Slides;
  liveLessonDetails: LiveLessonDetails | null;
  isTrialLesson: boolean;
  isHidden: boolean;
  /** By the sequential path. */
  isLessonLocked: boolean;
  hasDownloadableSlides: boolean;
  /** Held back by the course's schedule, and by a marketing event. */
  dripData: DripData | null;
  unlocksAt: DripData | null;
  likeId: number | null;
  isLiked: boolean;
  likeCount: number;
  createdAt?: Date;
}

export interface Lessons {
  lessonDetails: Record<number, Lesson>;
  /** Visible ones in their order. */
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
  /** Those with a visible lesson, in their order. */
  sectionIds: number[];
}

/** A lesson that may be looked at before buying. */
export interface CurriculumLesson {
  title: string;
  previewUrl: string;
}
