import { urls } from "@/core/constants";

const TICKETS = `${urls.API_BASE_URL}/learner/v8/tickets`;

export const API_URLS = Object.freeze({
  SUPPORT_TICKETS_URL: TICKETS,
  REPLY_TICKET_URL: `${urls.API_BASE_URL}/learner/v8/reply_tickets`,
  SUPPORT_TYPES_URL: `${TICKETS}/support_list`,
});

/** Storage key for the start time of the countdown in the troubleshooting steps. */
export const PERSIST_TROUBLESHOOT_TIMER = "troubleShootTimer";

export const supportActions = Object.freeze({
  SUPPORT_FETCH_TICKETS: "@support/fetchTickets",
  SUPPORT_FETCH_TICKETS_SUCCESS: "@support/fetchTicketsSuccess",
  SUPPORT_FETCH_TICKETS_FAILED: "@support/fetchTicketsFailed",
  SUPPORT_FETCH_TICKET_DETAILS: "@support/fetchTicketDetails",
  SUPPORT_FETCH_TICKET_DETAILS_SUCCESS: "@support/fetchTicketDetailsSuccess",
  SUPPORT_FETCH_TICKET_DETAILS_FAILED: "@support/fetchTicketDetailsFailed",
  SUPPORT_REPLY_TICKET: "@support/replyTicket",
  SUPPORT_REPLY_TICKET_SUCCESS: "@support/replyTicketSuccess",
  SUPPORT_REPLY_TICKET_FAILED: "@support/replyTicketFailed",
  SUPPORT_FETCH_TYPES: "@support/fetchTypes",
  SUPPORT_FETCH_TYPES_SUCCESS: "@support/fetchTypesSuccess",
  SUPPORT_FETCH_TYPES_FAILED: "@support/fetchTypesFailed",
  SUPPORT_RAISE_NEW_DEMAND: "@support/raiseNewDemand",
  /** The diagnosis is over, and the ticket is being sent. */
  SUPPORT_RAISE_TICKET: "@support/raiseTicket",
  SUPPORT_SUBMIT_NEW_TICKET: "@support/submitNewTicket",
  /** A step has failed, which ends the diagnosis. The ticket is still sent, but without a report. */
  SUPPORT_DIAGNOSIS_FAILED: "@support/diagnosisFailed",
  SUPPORT_SUBMIT_NEW_TICKET_SUCCESS: "@support/submitNewTicketSuccess",
  SUPPORT_SUBMIT_NEW_TICKET_FAILED: "@support/submitNewTicketFailed",
} as const);

/** Action types for the steps of a diagnosis. */
export const troubleShootActions = Object.freeze({
  CHECK_INTERNET_ACCESS: "@support/checkInternetAccess",
  CHECK_NW_SPEED: "@support/checkNetworkSpeed",
  CHECK_CDN_ACCESS: "@support/checkCDNAccess",
  CHECK_OS_VERSION: "@support/checkOSVersion",
  CHECK_DISK_SPACE: "@support/checkDiskSpace",
  GET_LOGS: "@support/getLogs",
  UPLOAD_REPORT: "@support/uploadReport",
} as const);
