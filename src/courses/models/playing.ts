import type { LessonsType, PlayTimeRestrictionStates, SequentialPath } from "@/core/enums";
import type { PlatformTime } from "./times";

/** How long the learner may still play a course's audio and video, in seconds. */
export interface PlayTimeRestrictions {
  remainingAllocatedTime: number;
  totalAllocatedPlayTime: number;
  consumedPlayTime: number;
  /** What the product grants before it is bought. */
  courseAllocatedPlayTime: number;
  isPlayTimeRestrictionEnabled: boolean;
  playTimeState: PlayTimeRestrictionStates;
}

/** The lesson last opened in a course, and where it starts. */
export interface AccessingLesson {
  sectionId: number;
  /** 0 for none. */
  lessonId: number;
  /** When it was asked for: lists scroll to it once for each new time. */
  autoScrollLessonTs: number;
  initialSlideIdx: number;
  initialSlideSeekPos: number;
  isAutoPlay: boolean;
  isLessonLocked: boolean;
  /** When somebody asked for this very place, be it the beginning; 0 for a lesson that goes on where it was left. */
  currentBookMarkIdTs: number;
}

/** Opens a lesson. Only the course and the section have to be named. */
export interface AccessingLessonRequest extends Partial<Omit<AccessingLesson, "sectionId">> {
  courseId: number;
  sectionId: number;
  sequentialPathEnabled?: boolean;
  sequentialPathData?: { pathType: SequentialPath; previousId?: number | null };
}

/** As sent. */
export interface Achievement {
  achievement_id: number;
  achievement_type: string;
  xp_score?: number;
  /** JSON. */
  rule_data?: string;
}

/** The streak that a course offers, if any, and how many seconds of a lesson win a day of it. */
export interface StreakAchievement {
  streakAchievementData: Achievement | null;
  watchTime: number;
}

/** What the lesson player gets to know of lesson and course. */
export interface LessonPlayerData {
  title: string;
  schoolId: number;
  masterSchoolId: number | null;
  resourceSchoolId: number;
  resourceCourseId: number;
  resourceLessonId: number;
  lessonId: number;
  lessonTitle: string;
  lessonVersion: number;
  sectionId: number;
  courseId: number;
  courseSeoTitle: string;
  bundleId?: number;
  /** The query of the signed address in use. */
  queryparams: string | null;
  isTrialLesson: boolean;
  /** 0 or 1. */
  isTrialUser: number;
  isFreeCourse: boolean;
  initialSlideIdx: number;
  initialSlideSeekPos: number;
  achievementData: Achievement[];
}

/** Where playback stands. */
export interface PlayPosition {
  currentSlide: number;
  /** Seconds, or the page of a document. */
  currentVideoTime: number;
  /** The slide's bookmark name. */
  key?: string | null;
}

/** What was watched since the player's last report. */
export interface WatchTimeReport {
  bundleId: number;
  courseId: number;
  lessonId: number;
  isTrial: boolean;
  /** Whole seconds. */
  timeWatched: number;
  /** The playback kind; in the report to the courses the older kind, which some lack. */
  mediaType?: number;
  lessonType?: LessonsType;
  fileId: number;
  currentPosition: PlayPosition;
  quizId?: number;
  questionId?: number;
  courseType?: number;
  enrollmentState?: number;
  /** Whether the course's remaining play time counts; some reporters give that time itself. */
  hasCourseTimeRestriction?: boolean | number;
}

/** A slide that was started; 0 stands for what it doesn't belong to. */
export interface PlayStartNotice {
  slideId: number;
  slideType: number;
  courseId: number;
  lessonId: number;
  mockTestId: number;
  questionId: number;
  quizId?: number;
  courseType?: number;
  enrollmentState?: number;
  isTrial: boolean;
}

/** A slide that could not be played, and why, as JSON. */
export interface PlayerErrorNotice extends PlayStartNotice {
  errorObjectString: string;
}

/** Seconds watched by learner, batch and lesson; a batch's streak is won once a day. */
export type StreakRecord = Record<
  string,
  Record<string, { streakGained: boolean } & Record<string, { timeWatched: number } | boolean>>
>;

/** Where a lesson was left. A link reads "?link:", slide, position and key, joined by colons. */
export interface LessonResumeRecord {
  serverFileId: number;
  link: string;
  mediaType?: number;
  filePositions: Record<number, { link: string }>;
}

export interface LiveLessonAttendance {
  id: number;
  lessonId: number;
  liveLessonId: number;
  userId: number;
  liveAttendanceCount: number;
  createdAt: PlatformTime;
  updatedAt: PlatformTime;
}
