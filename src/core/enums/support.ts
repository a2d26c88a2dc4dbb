import type { ValueOf } from "./table";

/** The last operation on support tickets. */
export const SupportStates = Object.freeze({
  IDLE: 0,
  VIEWING_TICKETS: 1,
  VIEWING_TICKET: 2,
  REPLYING_TICKET: 3,
  FILLING_NEW_TICKET: 4,
  SUBMITTING_NEW_TICKET: 5,
} as const);
export type SupportStates = ValueOf<typeof SupportStates>;

/** Ticket categories. */
export const SupportTypes = Object.freeze({
  SUPPORT_TYPE_OTHER: 1,
  SUPPORT_TYPE_PLAYER: 2,
  SUPPORT_TYPE_QUIZ: 3,
  SUPPORT_TYPE_PAYMENT: 4,
  SUPPORT_TYPE_LOGIN: 5,
  SUPPORT_TYPE_CRASH: 6,
  SUPPORT_TYPE_CUSTOM: 8,
  SUPPORT_TYPE_REPORT: 9,
  SUPPORT_TYPES_INVALID: 100,
} as const);
export type SupportTypes = ValueOf<typeof SupportTypes>;

/** Status message of the ticket form. */
export const SubmitTicketUIStatus = Object.freeze({
  NONE: "NONE",
  VALIDATION_ERROR: "VALIDATION_ERROR",
  NEW_TICKET_SUBMISSION_FAILED: "NEW_TICKET_SUBMISSION_FAILED",
  TROUBLE_SHOOT_LOG_INPROGRESS: "TROUBLE_SHOOT_LOG_INPROGRESS",
  UPLOAD_REPORT_INPROGRESS: "UPLOAD_REPORT_INPROGRESS",
  UPLOAD_REPORT_FAILED: "UPLOAD_REPORT_FAILED",
  NEW_TICKET_SUBMISSION_SUCCESS: "NEW_TICKET_SUBMISSION_SUCCESS",
} as const);
export type SubmitTicketUIStatus = ValueOf<typeof SubmitTicketUIStatus>;

export const TicketStatus = Object.freeze({
  TICKET_STATUS_PENDING: 1,
  TICKET_STATUS_TECH_REVIEW: 2,
  TICKET_STATUS_FIXED: 3,
  TICKET_STATUS_FIXED1: 4,
  TICKET_STATUS_CLOSED: 5,
  TICKET_STATUS_WAITING_FOR_REPLY: 13,
} as const);
export type TicketStatus = ValueOf<typeof TicketStatus>;

/** The part of the ticket form next to which an error message is shown. */
export const SupportErrorValidationType = Object.freeze({
  SUPPORT: 1,
  SUB_SUPPORT: 2,
  DESCRIPTION: 3,
  AGREEMENT_CHECK: 4,
} as const);
export type SupportErrorValidationType = ValueOf<typeof SupportErrorValidationType>;

/**
 * Categories of technical issues. The ticket form omits them if the school has a web form for such issues.
 */
export const TECHNICAL_ISSUE_SUPPORT_IDS = Object.freeze({
  APP_CRASHED: 6,
  PAYMENT_PROBLEM: 4,
  LOGIN_LOGOUT_ISSUE: 5,
} as const);

/**
 * Sub-categories of technical issues. The ticket form omits them if the school has a web form for such
 * issues.
 */
export const TECHNICAL_ISSUE_SUB_TYPE_IDS = Object.freeze({
  VIDEO_AUDIO_ISSUE: 2,
  OTHER_TECHNICAL_ISSUE_1: 15,
  GRAPH_OR_IMAGE_ISSUE: 6,
  DIRECTION_NOT_VISIBLE: 8,
  OTHER_TECHNICAL_ISSUE_2: 16,
  OTHER_TECHNICAL_ISSUE_3: 17,
  LOGIN_ISSUE: 13,
  RESET_PASSWORD: 23,
  TECHNICAL_ISSUE: 18,
  APP_CRASHED: 14,
  AMOUNT_DEBITED: 10,
  UNABLE_TO_PAY: 11,
  COUPON_CODE_ISSUE: 12,
  AFFILIATE_PROGRAM: 47,
  MOBILE_NUMBER_CHANGE: 21,
  OTP_ISSUE: 22,
  RESET_MY_DEVICE: 24,
} as const);
