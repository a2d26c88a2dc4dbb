/*
 * Fixed values for opening links and registering push tokens: progress numbers, request URLs and
 * action names. Each object is flat, so `Object.freeze` protects all of its entries from changes
 * at runtime.
 */
import { urls } from "@/core/constants";

/** The progress of the landing screen, which opens the page for a link. */
export const navigationState = Object.freeze({ IDLE: 0, NAVIGATING: 1, COMPLETED: 2 } as const);

/**
 * IDLE is 0 and therefore falsy, so compare a status with these constants instead of testing its
 * truthiness.
 */
export const apiStatus = Object.freeze({ IDLE: 0, INPROGRESS: 1, SUCCESS: 2, FAILED: 3 } as const);

export const deepLinkPushState = Object.freeze({
  IDLE: 0,
  GETTING_ID_FROM_SEO_TITLE: 1,
  REGISTERING_FCM_TOKEN: 2,
} as const);

/**
 * The URLs are put together once, when the module loads, so a later change of `API_BASE_URL`
 * doesn't reach them.
 */
export const API_URLS = Object.freeze({
  SEO_TITLE_TO_ID_URL: `${urls.API_BASE_URL}/learner/v9/courses/course_ids`,
  LOGGEDIN_TOKEN_REGISTER_URL: `${urls.API_BASE_URL}/learner/v4/pushes`,
  VISITOR_TOKEN_REGISTER_URL: `${urls.API_BASE_URL}/learner/v4/app_install`,
});

export const deepLinkPushActions = Object.freeze({
  GET_ID_FOR_SEO_TITLE: "@deeplinkPush/getIdForSeoTitle",
  GET_ID_FOR_SEO_TITLE_SUCCESS: "@deeplinkPush/getIdForSeoTitleSuccess",
  GET_ID_FOR_SEO_TITLE_FAILED: "@deeplinkPush/getIdForSeoTitleFailed",
  REGISTER_FCM_TOKEN: "@deeplinkPush/registerFcmToken",
  REGISTER_FCM_TOKEN_SUCCESS: "@deeplinkPush/registerFcmTokenSuccess",
  REGISTER_FCM_TOKEN_FAILED: "@deeplinkPush/registerFcmTokenFailed",
  FCM_TOKEN_MODIFIED: "@deeplinkPush/fcmTokenModified",
  RESTORE_DATA_FROM_CACHE: "@deeplinkPush/restorePushDataFromCache",
  INIT_WITH_RESTORED_DATA: "@deeplinkPush/initWithRestoredData",
} as const);
