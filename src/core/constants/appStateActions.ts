export const appConfigApiActions = Object.freeze({
  APP_CONFIG_API_REQUEST: "@userAndSchool/appConfigApiFetch",
  APP_CONFIG_API_FAILURE: "@userAndSchool/appConfigApiFailed",
  APP_CONFIG_API_SUCCESS: "@userAndSchool/appConfigApiSuccess",
  SCHOOL_CONFIG_FETCH: "@userAndSchool/schoolConfigFetch",
  SCHOOL_CONFIG_FETCH_SUCCESS: "@userAndSchool/schoolConfigFetchSuccess",
  SCHOOL_CONFIG_FETCH_FAILURE: "@userAndSchool/schoolConfigFetchFailure",
  SESSION_LOCATION_INFO_FETCH: "@userAndSchool/sessionLocationInfoFetch",
  SESSION_LOCATION_INFO_LATE: "@userAndSchool/sessionLocationInfoLate",
  SESSION_LOCATION_INFO_FETCH_SUCCESS: "@userAndSchool/sessionLocationInfoSuccess",
  SESSION_LOCATION_INFO_FETCH_FAILURE: "@userAndSchool/sessionLocationInfoFailure",
  CREATE_NEW_SESSION_ID: "@userAndSchool/createNewSessionId",
  UPDATE_NEW_VISITOR_ID: "@userAndSchool/updateNewVisitorId",
  UPDATE_USER_INACTIVE_STATE: "@userAndSchool/updateUserInactivity",
  NOTIFY_USER_ACTIVE_STATE: "@userAndSchool/notifyUserActiveState",
  UPDATE_USER_ACTIVATION_TYPE: "@userAndSchool/updateUserActivationType",
  UPDATE_USER_ACTIVATION_TYPE_FROM_PERSIST: "@userAndSchool/updateUserActivationTypeFromPersist",
} as const);

export const userAndSchoolActions = Object.freeze({
  DISABLE_STORAGE_CONFIG_ALERT: "@userAndSchool/disableStorageConfigAlert",
} as const);

/**
 * Reading, updating and creating a rating have separate types, so that their progress and failures
 * can be told apart. Text and key can differ, as in `UPDATE_RATING`, so search for both.
 */
export const ratingApiActions = Object.freeze({
  RATING_API_REQUEST: "@userAndSchool/ratingApiRequest",
  RATING_API_SUCCESS: "@userAndSchool/ratingApiSuccess",
  RATING_API_FAILURE: "@userAndSchool/ratingApiFailure",
  RATING_UPDATE_REQUEST: "@userAndSchool/ratingUpdateRequest",
  RATING_UPDATE_SUCCESS: "@userAndSchool/ratingUpdateSuccess",
  RATING_UPDATE_FAILURE: "@userAndSchool/ratingUpdateFailure",
  RATING_CREATE_REQUEST: "@userAndSchool/ratingCreateRequest",
  RATING_CREATE_SUCCESS: "@userAndSchool/ratingCreateSuccess",
  RATING_CREATE_FAILURE: "@userAndSchool/ratingCreateFailure",
  RESTORE_RATING_FROM_CACHE: "@userAndSchool/restoreRatingFromCache",
  UPDATE_RATING: "@userAndSchool/updateRatingLastReviewDate",
} as const);
