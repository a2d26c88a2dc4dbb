import { buildValues } from "@/platform/build";

const ONE_DAY = 86400000;

/** Age in milliseconds after which a record is fetched again. */
export const FETCH_TIME_INTERVAL = Number(buildValues.FETCH_TIME_INTERVAL) || ONE_DAY;

/** Sent as `ui_attribute_version` with the school configuration request; no storage version. */
export const APP_CONFIG_VERSION = 5;

/** Reviews of the school itself are fetched and held under this course id. */
export const COURSE_ID_FOR_SCHOOL_REVIEW = 0;

/** Stored at every sign-in; `lastSignedInTS` is its one field. */
export const USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY = "@user/userSignedInPeriodKey";
export const USER_SIGN_IN_VALIDITY_PERIOD = ONE_DAY;

/** Set once the store's install referrer has been read. */
export const playStoreReferralPresistKey = "playStoreReferral";

/** Why the multi-institute build could not open an institute. */
export const PELLUMO_CONFIG_ERROR_MSG = Object.freeze({
  CONFIG_FAILED: "config_fetch_failed",
  PELLUMO_APP_DISABLED: "tavor_app_disabled",
  /** Nobody has refused anything: there is no network, or the platform is in trouble. */
  NO_ANSWER: "no_answer",
} as const);

/** The one institute through which the multi-institute build sells with the phone store's purchase service. */
export const IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID = Number(buildValues.IOS_REVIEW_PROXY_PELLUMO_SCHOOL_ID) || 0;

export const PHONE_AND_SERVER_TIME_OFFSET = 60000;
export const RELOAD_TS_FOR_OLD_CODE_VALIDATION = 1800000;
export const USER_LAST_RELOADED_KEY = "@user/lastReloadedTimeStampKey";

/** Kinds of template that a school configuration brings. */
export const TEMPLATE_CONFIG = Object.freeze({
  EVA_COLOR: "color_theme",
  EVA_DARK_THEME: "dark_theme",
  EVA_LIGHT_THEME: "light_theme",
  MOBILE_TEMPLATE: "template_config",
} as const);
