/*
 * Defines the support requests that load tickets and support types, send replies and create
 * tickets. Each hands `run` or `send` a start message, the request itself and functions that turn
 * the outcome into a message for the reducer. Requests that load data use `run`, and those that
 * submit something use `send`. Requests about one ticket pass its key along in their messages,
 * because the learner may have opened another ticket by the time the answer comes.
 */
import { failWith, type RequestFailure, run, send } from "@/core/app-state";
import { OS } from "@/core/constants";
import { troubleShootErrorLabels } from "@/core/enums";
import type { ActionContext, Bundle, Sent } from "@/core/store";
import { encodeServerData } from "@/core/utils";
import { t } from "@/i18n";
import type { TicketAnswer } from "../answers";
import { API_URLS, supportActions as actions } from "../constants";
import type { Demand, TicketData } from "../models";
import { sendReply, sendTicket, ticketAddress } from "./sendEntry";

/**
 * The details travel as JSON text, or as null if there are none. With details `{ page: 3 }` and a
 * failed check "disk", `ticketBody` yields `{"page":3,"failedCheck":"disk"}`.
 */
const detailsOf = ({ srcDetails }: { srcDetails?: object | null }) =>
  srcDetails ? JSON.stringify(srcDetails) : null;

/**
 * The description is encoded here, unlike the one in `ticketBody`.
 */
const demandBody = (demand: Demand) => ({
  device_type: OS,
  title: demand.subIssueTitle,
  description: encodeServerData(demand.issueDescription),
  detail_info: detailsOf(demand),
  support_category_id: demand.categoryId,
  course_id: demand.courseId,
});

/** Unlike replies and reports of content, a ticket's description is sent without `encodeServerData`. */
const ticketBody = (ticket: TicketData, issue_link: string | null, failedCheck?: string) => ({
  device_type: OS,
  title: ticket.issueTitle,
  description: ticket.issueDescription,
  detail_info: detailsOf(failedCheck ? { srcDetails: { ...ticket.srcDetails, failedCheck } } : ticket),
  issue_link,
  support_category_id: ticket.categoryId,
});

/**
 * Shared by both ways of creating a ticket, so a demand and a ticket after a diagnosis end with
 * the same messages and the same changes in the state.
 */
const submitted = {
  succeed: (data: unknown) => ({ type: actions.SUPPORT_SUBMIT_NEW_TICKET_SUCCESS, data }),
  fail: (error: RequestFailure) => ({ type: actions.SUPPORT_SUBMIT_NEW_TICKET_FAILED, error }),
};

/** Sends a ticket. If there is no report, `failedCheck` names the check that has failed. */
export const postTicket = (
  context: ActionContext,
  data: TicketData,
  issueLink: string | null,
  failedCheck?: string,
): Sent =>
  send(context, {
    start: { type: actions.SUPPORT_RAISE_TICKET },
    request: () => sendTicket(context, ticketBody(data, issueLink, failedCheck)),
    ...submitted,
  });

export const ticketRequests = {
  doFetchTickets: () => (context) =>
    run(context, {
      start: { type: actions.SUPPORT_FETCH_TICKETS },
      key: "tickets",
      request: () => context.httpApi.get(API_URLS.SUPPORT_TICKETS_URL),
      succeed: (data) => ({ type: actions.SUPPORT_FETCH_TICKETS_SUCCESS, data }),
      fail: (error) => ({ type: actions.SUPPORT_FETCH_TICKETS_FAILED, error }),
    }),
  doFetchCurrentTicketDetils: (ticketKey) => (context) =>
    run(context, {
      start: { type: actions.SUPPORT_FETCH_TICKET_DETAILS },
      key: ticketKey,
      request: () => context.httpApi.get<TicketAnswer>(ticketAddress(ticketKey)),
      succeed: (data) => {
        const ticket = data?.ticket;
        // An answer can arrive without a ticket. Throwing here keeps it from becoming a success
        // message, whose ticket `toTicketDetails` reads without a check.
        if (!ticket) throw failWith(t("errorHead.error_404"));
        // `ticket` is repeated after the spread so that its type no longer includes null, as the
        // message requires.
        return {
          type: actions.SUPPORT_FETCH_TICKET_DETAILS_SUCCESS,
          data: { ...data, ticket },
          ticketKey,
        };
      },
      fail: (error) => ({ type: actions.SUPPORT_FETCH_TICKET_DETAILS_FAILED, error, ticketKey }),
    }),
  doReplyToTicket: (ticketKey, text, note) => (context) =>
    send(context, {
      start: { type: actions.SUPPORT_REPLY_TICKET },
      request: () => sendReply(context, ticketKey, text, note),
      // The answer is the row of the new reply, which the reducer adds to the open ticket without
      // loading it again.
      succeed: (data) => ({ type: actions.SUPPORT_REPLY_TICKET_SUCCESS, data, ticketKey }),
      fail: (error) => ({ type: actions.SUPPORT_REPLY_TICKET_FAILED, error }),
    }),
  doFetchSupportTypes: () => (context) =>
    run(context, {
      start: { type: actions.SUPPORT_FETCH_TYPES },
      key: "types",
      request: () => context.httpApi.get(API_URLS.SUPPORT_TYPES_URL),
      succeed: (data) => ({ type: actions.SUPPORT_FETCH_TYPES_SUCCESS, data }),
      fail: (error) => ({ type: actions.SUPPORT_FETCH_TYPES_FAILED, error }),
    }),
  doSubmitNewDemand: (demand) => (context) =>
    send(context, {
      start: { type: actions.SUPPORT_RAISE_NEW_DEMAND },
      // The fields are wrapped in `ticket`, and the address is the one from which the list is
      // loaded.
      request: () => context.httpApi.post(API_URLS.SUPPORT_TICKETS_URL, { ticket: demandBody(demand) }),
      ...submitted,
    }),
  doSubmitRaiseTicket: (ticketData) => (context) => {
    const { logReportUrl, failure } = context.getState().supportData;
    // The link and the failure are read from the state and not passed in, so the diagnosis must
    // have stored them before this call. Without a failure, the label is looked up under code 0.
    // If no label is found, `ticketBody` leaves the ticket's details as they are.
    return postTicket(context, ticketData, logReportUrl, troubleShootErrorLabels[failure?.errorCode ?? 0]);
  },
} satisfies Partial<Bundle>;
