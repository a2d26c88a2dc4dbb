import type { LessonsType, PlayTimeRestrictionStates, SequentialPath } from "@/core/enums";
import type { PlatformTime } from "./times";

/** The play time is how long the learner may play a course's encrypted videos and audio. All times are in seconds. */
export interface PlayTimeRestrictions {
  remainingAllocatedTime: number;
  totalAllocatedPlayTime: number;
  consumedPlayTime: number;
  /** The play time limit that the product page shows. `totalAllocatedPlayTime` is the learner's own limit. */
  courseAllocatedPlayTime: number;
  isPlayTimeRestrictionEnabled: boolean;
  playTimeState: PlayTimeRestrictionStates;
}

/** The lesson that was last opened in a course, and the position at which it starts. */
export interface AccessingLesson {
  sectionId: number;
  /** Id of the lesson, or 0 if there is none. */
  lessonId: number;
  /** When the lesson was opened. If this time changes and isn't 0, the syllabus scrolls to the lesson. */
  autoScrollLessonTs: number;
  initialSlideIdx: number;
  initialSlideSeekPos: number;
  isAutoPlay: boolean;
  isLessonLocked: boolean;
  /**
   * Changes whenever the lesson is opened at an exact position, for example from a note. 0 if the lesson resumes at its
   * last position.
   */
  currentBookMarkIdTs: number;
}

/** A request to open a lesson. Only the course and the section are required. */
export interface AccessingLessonRequest extends Partial<Omit<AccessingLesson, "sectionId">> {
  courseId: number;
  sectionId: number;
  sequentialPathEnabled?: boolean;
  sequentialPathData?: { pathType: SequentialPath; previousId?: number | null };
}

/** An achievement that learners can earn, in the format of the server's response. */
export interface Achievement {
  achievement_id: number;
  achievement_type: string;
  xp_score?: number;
  /** JSON text with the conditions for earning the achievement. */
  rule_data?: string;
}

/**
 * The streak achievement of a course, if it has one. A day counts towards the streak if the learner watches a
 * lesson for `watchTime` seconds.
 */
export interface StreakAchievement {
  streakAchievementData: Achievement | null;
  watchTime: number;
}

/** What the lesson player receives about a lesson and its course. */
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
  /** The query string of the signed URL for this learner's files. */
  queryparams: string | null;
  isTrialLesson: boolean;
  /** 0 if the learner has full access to the course, otherwise 1. */
  isTrialUser: number;
  isFreeCourse: boolean;
  initialSlideIdx: number;
  initialSlideSeekPos: number;
  achievementData: Achievement[];
}

export interface PlayPosition {
  currentSlide: number;
  /** The position in seconds, or the page of a document. */
  currentVideoTime: number;
  /** The name under which the slide's bookmarks are stored. */
  key?: string | null;
}

/** What the learner has watched since the player's last report. */
export interface WatchTimeReport {
  bundleId: number;
  courseId: number;
  lessonId: number;
  isTrial: boolean;
  /** The watched time in whole seconds. */
  timeWatched: number;
  /** A `MediaType`, or in reports to `doReportCourseAnalytics` a value of `lessonTypeForAnalytics`. */
  mediaType?: number;
  lessonType?: LessonsType;
  fileId: number;
  currentPosition: PlayPosition;
  quizId?: number;
  questionId?: number;
  courseType?: number;
  enrollmentState?: number;
  /** Truthy if the course's play time is limited. Some callers pass the remaining seconds. */
  hasCourseTimeRestriction?: boolean | number;
}

/** A slide that was started. Ids that don't apply to the slide are 0. */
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

/** A slide that could not be played, and the error as JSON. */
export interface PlayerErrorNotice extends PlayStartNotice {
  errorObjectString: string;
}

/**
 * Watched seconds, by the ids of the learner, the batch and the lesson. `streakGained` tells whether the
 * learner has already gained today's streak in this batch.
 */
export type StreakRecord = Record<
  string,
  Record<string, { streakGained: boolean } & Record<string, { timeWatched: number } | boolean>>
>;

/**
 * The last playback position in a lesson. `link` contains the index of the slide, the position in seconds or
 * the page of a document, and the name of the slide's file: "?link:2:75:intro.mp4".
 */
export interface LessonResumeRecord {
  serverFileId: number;
  link: string;
  mediaType?: number;
  /** The last position in each slide, by the id of the slide's file. */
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
