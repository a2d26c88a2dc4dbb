import type { ValueOf } from "./table";

export const lessonsType = Object.freeze({
  VIDEO: 1,
  SLIDE: 2,
  SCORM_TINCAN: 4,
  TEST: 5,
  PDF: 6,
  LIVE: 7,
  AUDIO: 8,
  ARTICLE: 9,
  TAVO_LIVE: 10,
  ASSIGNMENT: 11,
  ATTACHMENT_LESSON: 14,
  CODE: 15,
  INVALID: 100,
} as const);
export type LessonsType = ValueOf<typeof lessonsType>;

/** Position of a lesson in the playing order. */
export const LessonPositionType = Object.freeze({
  FIRST_LESSON: 1,
  LAST_LESSON: 2,
  INTERMEDIATE_LESSON: 3,
  SINGLE_LESSON: 4,
} as const);
export type LessonPositionType = ValueOf<typeof LessonPositionType>;

export const videoPlayStatus = Object.freeze({
  IDLE: "idle",
  COMPLETED: "completed",
  PAUSED: "paused",
  PLAYING: "playing",
} as const);
export type VideoPlayStatus = ValueOf<typeof videoPlayStatus>;

/** Whether the learner has reached the play time limit of a course. */
export const PlayTimeRestrictionStates = Object.freeze({
  TIME_LIMIT_NOT_REACHED: 0,
  TIME_LIMIT_WARNING: 1, // 300 seconds or less remain
  TIME_LIMIT_REACHED: 2,
  INVALID: 100, // the course has no play time limit
} as const);
export type PlayTimeRestrictionStates = ValueOf<typeof PlayTimeRestrictionStates>;

/** What learners must finish before the next lesson or section is unlocked. */
export const SequentialPath = Object.freeze({
  LESSON: "lesson",
  SECTION: "section",
} as const);
export type SequentialPath = ValueOf<typeof SequentialPath>;

export const feedbackEnabledLessons: readonly LessonsType[] = Object.freeze([lessonsType.VIDEO]);

export const FEEDBACK_CONTENT_TYPE = Object.freeze({
  LESSON: 1,
} as const);

/** A learner's rating of a lesson. */
export const FEEDBACK_SCORE = Object.freeze({
  NONE: 0,
  BAD: 1,
  NEUTRAL: 2,
  HAPPY: 3,
} as const);
