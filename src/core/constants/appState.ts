import type { ValueOf } from "./valueOf";

/** Milliseconds of inactivity after which a new session starts. */
export const TIME_TO_FETCH_SESSION_INFO = 1800000;
/** Milliseconds without activity after which the learner counts as inactive. */
export const MAX_USER_INACTIVE_PERIOD = 300000;
/** Interval in milliseconds at which the store is told whether the learner is active. */
export const USER_ACTIVITY_NOTIFY_PERIOD = 10000;

export const User_Activation_persistKey = "@userAndSchool/tavoUATkey";

export const USER_ACTIVATION_TYPE = Object.freeze({
  TRIAL: 1,
  PAID: 2,
  FREE: 3,
  VISITOR: 4,
} as const);
export type UserActivationType = ValueOf<typeof USER_ACTIVATION_TYPE>;

/** Milliseconds to wait before asking for an app rating again. */
export const ASK_RATING_INTERVAL = 259200000;

export const ratingState = Object.freeze({
  NOT_RATED: 0,
  RATED: 1,
} as const);
export type RatingState = ValueOf<typeof ratingState>;

/** Steps of a rating prompt. */
export const questionState = Object.freeze({
  INITIAL: 0,
  ENJOYING: 1,
  RATING: 2,
  ASK_LATER: 3,
  NOT_ENJOYING: 4,
  NO_FEEDBACK: 5,
  FEEDBACK_SUBMIT: 6,
} as const);

/** Whether the learner likes the app. Sent as `user_state` with a rating. */
export const userState = Object.freeze({
  UNHAPPY_USER: 0,
  HAPPY_USER: 1,
} as const);
