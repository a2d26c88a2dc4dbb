import { urls } from "@/core/constants";

const TICKETS = `${urls.API_BASE_URL}/learner/v8/tickets`;

export const API_URLS = Object.freeze({
  SUPPORT_TICKETS_URL: TICKETS,
  SUPPORT_TYPES_URL: `${TICKETS}/support_list`,
});

export const supportActions = Object.freeze({
  SUPPORT_FETCH_TYPES: "@support/fetchTypes",
  SUPPORT_FETCH_TYPES_SUCCESS: "@support/fetchTypesSuccess",
  SUPPORT_FETCH_TYPES_FAILED: "@support/fetchTypesFailed",
  SUPPORT_RAISE_NEW_DEMAND: "@support/raiseNewDemand",
  SUPPORT_SUBMIT_NEW_TICKET_SUCCESS: "@support/submitNewTicketSuccess",
  SUPPORT_SUBMIT_NEW_TICKET_FAILED: "@support/submitNewTicketFailed",
} as const);
