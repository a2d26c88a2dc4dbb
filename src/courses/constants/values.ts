export const time_to_consider_playing_success_in_sec = 50;

/** Stands in for the id of a product while only its name from the URL is known. */
export const placeHolderCourseId = 1;

export const DEFAULT_ALERT_COUNT = 3;
export const DEFAULT_ALLOWED_RECENT_COURSES = 3;
export const reviewsRecordsPerPage = 10;

/** One of these numbers is added to a course's id, so that purchased and trial downloads have different ids. */
export const courseIdOffset = Object.freeze({ PAID_OFFSET: 1000000000, TRIAL_OFFSET: 2000000000 } as const);

/** Interval between two checks of running downloads, in milliseconds. */
export const timerValues = Object.freeze({ INTERCHECK_TIMEOUT: 240000 } as const);

export const RESUME_MEDIA_CONFIG = Object.freeze({ CACHE_VERSION: 1, LOCAL_ENTRIES_LIMIT: 2000 } as const);

export const STREAKS_COURSE_WATCH_TIME = "courseWatchTimeData:streaks";
/** If a streak has more days than this, the plural form of its text is shown. */
export const minStreakCount = 1;
