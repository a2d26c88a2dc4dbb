/** After so many seconds a lesson counts as one that plays. */
export const time_to_consider_playing_success_in_sec = 50;

/** Stands for a product that is known by its name in the address alone, until its id is there. */
export const placeHolderCourseId = 1;

export const DEFAULT_ALERT_COUNT = 3;
export const DEFAULT_ALLOWED_RECENT_COURSES = 3;
export const reviewsRecordsPerPage = 10;

/** Downloads keep bought and trial copies of a course apart by these. */
export const courseIdOffset = Object.freeze({ PAID_OFFSET: 1000000000, TRIAL_OFFSET: 2000000000 } as const);

/** Between two looks at running downloads, in milliseconds. */
export const timerValues = Object.freeze({ INTERCHECK_TIMEOUT: 240000 } as const);

export const RESUME_MEDIA_CONFIG = Object.freeze({ CACHE_VERSION: 1, LOCAL_ENTRIES_LIMIT: 2000 } as const);

export const STREAKS_COURSE_WATCH_TIME = "courseWatchTimeData:streaks";
/** Streaks above it are told in the plural. */
export const minStreakCount = 1;
