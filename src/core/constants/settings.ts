import { buildValues } from "@/platform/build";

const ONE_DAY = 86400000;

/** Age in milliseconds after which data is fetched again. */
export const FETCH_TIME_INTERVAL = Number(buildValues.FETCH_TIME_INTERVAL) || ONE_DAY;

/**
 * The version of the configuration's format. It is sent as `ui_attribute_version` with the request for the school's
 * configuration, and is unrelated to `cacheVersions`.
 */
export const APP_CONFIG_VERSION = 5;

/** Course id under which reviews of the school itself are fetched and stored. */
export const COURSE_ID_FOR_SCHOOL_REVIEW = 0;

/** Storage key for the time of the last sign-in, which is stored as `{ lastSignedInTS }`. */
export const USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY = "@user/userSignedInPeriodKey";
export const USER_SIGN_IN_VALIDITY_PERIOD = ONE_DAY;

/** Storage key that is set when the install referrer of the Play Store has been read. */
export const playStoreReferralPresistKey = "playStoreReferral";

/** Why the multi-institute app could not open the institute that the learner has chosen. */
export const PELLUMO_CONFIG_ERROR_MSG = Object.freeze({
  CONFIG_FAILED: "config_fetch_failed",
  PELLUMO_APP_DISABLED: "tavor_app_disabled",
  /** The configuration couldn't be fetched, because there is no network or the server has a problem. */
  NO_ANSWER: "no_answer",
} as const);

/**
 * The institute that the App Store's reviewers open. It is the only institute for which the multi-institute app sells
 * through the App Store.
 */
export const IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID = Number(buildValues.IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID) || 0;

export const PHONE_AND_SERVER_TIME_OFFSET = 60000;
export const RELOAD_TS_FOR_OLD_CODE_VALIDATION = 1800000;
export const USER_LAST_RELOADED_KEY = "@user/lastReloadedTimeStampKey";

/** Values of `theme_type` in a school's configuration, for its colours and its page templates. */
export const TEMPLATE_CONFIG = Object.freeze({
  EVA_COLOR: "color_theme",
  EVA_DARK_THEME: "dark_theme",
  EVA_LIGHT_THEME: "light_theme",
  MOBILE_TEMPLATE: "template_config",
} as const);
