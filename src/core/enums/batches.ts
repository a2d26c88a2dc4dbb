/*
 * Frozen tables of fixed values for batch pages, their enrolment states, live classes and
 * calendar. `as const` keeps the literal values in the types, so a type that shares its table's
 * name accepts just the values listed there.
 */
import type { ValueOf } from "./table";

/** The batch page that requested its data last. A batch is a cohort with a schedule. */
export const BatchState = Object.freeze({
  INITIAL: 0,
  DASHBOARD: 1,
  SCHEDULE: 2,
  MEMBERS: 3,
  LEADERBOARD: 4,
} as const);
export type BatchState = ValueOf<typeof BatchState>;

/**
 * Six values combine whether the batch has started with the learner's standing: not enrolled,
 * enrolled or purchased. The two expiry values and `UNKNOWN` stand outside that grid.
 */
export const BatchEnrollmentStates = Object.freeze({
  NOT_STARTED_NOT_ENROLLED: "notStartedNotEnrolled",
  NOT_STARTED_ENROLLED: "notStartedEnrolled",
  NOT_STARTED_PURCHASED: "notStartedPurchased",
  STARTED_NOT_ENROLLED: "startedNotEnrolled",
  STARTED_ENROLLED: "startedEnrolled",
  STARTED_PURCHASED: "startedPurchased",
  EXPIRED: "expired",
  LEARNER_ENROLLMENT_EXPIRED: "learnerEnrollmentExpired",
  UNKNOWN: "unknown",
} as const);
export type BatchEnrollmentStates = ValueOf<typeof BatchEnrollmentStates>;

export const liveClassStatus = Object.freeze({
  COMPLETED: "completed",
  LIVE: "live",
  UPCOMING: "upcoming",
} as const);

/**
 * The values are spelled like FullCalendar's view names, so their exact case matters.
 */
export const EventCalendarViews = Object.freeze({
  DAY_GRID_WEEK: "dayGridWeek",
  TIME_GRID_DAY: "timeGridDay",
  LIST_WEEK: "listWeek",
  DAY_GRID_MONTH: "dayGridMonth",
  TIME_GRID_WEEK: "timeGridWeek",
  DAY_GRID: "dayGrid",
} as const);
export type EventCalendarViews = ValueOf<typeof EventCalendarViews>;

export const BatchPurchaseModalType = Object.freeze({
  CARD: "card",
  LIST: "list",
} as const);
export type BatchPurchaseModalType = ValueOf<typeof BatchPurchaseModalType>;

export const BatchSidebarConstants = Object.freeze({
  ABOUT: "about",
} as const);
