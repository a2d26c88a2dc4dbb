/*
 * Keeps the state of the support pages by mapping each message to the fields it changes. Most
 * entries are built from small functions: `begin` marks a request as running, `succeeded` and
 * `failed` end it, and `check` records a diagnosis step. `supportState` names the request that
 * owns the shared status, and an older request can still deliver its data but not alter that
 * status. Answers about one ticket are also compared with the id of the open ticket.
 */
import type { Failed } from "@/core/app-state";
import { fetchStatus, notifications } from "@/core/constants";
import { SupportStates as asked, TroubleShootStates as steps } from "@/core/enums";
import { type Action, type Changes, changeBy } from "@/core/store";
import { toReply, toTicketDetails, toTickets } from "../answers";
import { supportActions as actions, troubleShootActions as checks } from "../constants";
import { toSupportTypes } from "../supportTypes";
import { afterNavigation } from "./afterNavigation";
import type { Checked } from "./names";
import { initialSupportData, noError, noResults, type SupportData } from "./state";

/**
 * Returns only the fields that change; `supportReducer` merges them. An empty object means that
 * the message is ignored.
 */
type Change<Brought = unknown> = (state: SupportData, brought: Brought) => Partial<SupportData>;

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * Makes this request the owner of the status and clears the previous error. `more` can reset
 * further fields in the same step.
 */
const begin =
  (supportState: asked, more: Partial<SupportData> = {}): Change =>
  () => ({ supportState, apiStatus: IN_PROGRESS, ...noError, ...more });

/** All requests share one status, so only the latest request may change it. */
const during =
  (supportState: asked, end: Partial<SupportData>): Change =>
  (state) =>
    state.supportState === supportState ? end : {};

const succeeded = (supportState: asked) => during(supportState, { apiStatus: SUCCESS, ...noError });

/**
 * If loading the list fails while a reply is being sent, `supportState` is already
 * `REPLYING_TICKET`, so the error is dropped and the reply's status stays.
 */
const failed =
  (supportState: asked): Change<Failed> =>
  (state, action) => {
    const { errorMessage, errorCode } = action.error;
    const end = { apiStatus: FAILED, currentErrorString: errorMessage, currentErrorCode: errorCode };
    return during(supportState, end)(state, action);
  };

/**
 * Whether the learner is viewing the given ticket. Ids are compared as strings, because the id in a link is a string.
 */
const isOpen = ({ currentTicketId }: SupportData, ticketKey: unknown) =>
  String(currentTicketId) === String(ticketKey);

/**
 * Suppose the learner opens ticket 7 and then ticket 9. When the answer for 7 arrives late, the
 * keys differ and nothing changes, so ticket 9 never shows the details of 7.
 */
const takeDetails: Change<Action<typeof actions.SUPPORT_FETCH_TICKET_DETAILS_SUCCESS>> = (state, action) =>
  isOpen(state, action.ticketKey)
    ? {
        ...succeeded(asked.VIEWING_TICKET)(state, action),
        currentTicketDetails: toTicketDetails(action.data.ticket, action.data.replies),
      }
    : {};

/**
 * Updates the state when a reply was sent or has failed. The learner can reply even if the ticket itself has
 * failed to load. The status is then reset, so that the page fetches the ticket again.
 */
const replied =
  <Brought>(end: Change<Brought>): Change<Brought> =>
  (state, action) =>
    state.currentTicketDetails
      ? end(state, action)
      : during(asked.REPLYING_TICKET, { apiStatus: fetchStatus.IDLE, ...noError })(state, action);

/**
 * Puts the new reply first in the open ticket and raises the count in the list, for example from 3
 * to 4, so neither has to be fetched again. If the learner has moved to another ticket, only the
 * count changes. `Number` is needed because a key from a link is a string, while ids in the list
 * are numbers.
 */
const takeReply: Change<Action<typeof actions.SUPPORT_REPLY_TICKET_SUCCESS>> = (state, action) => {
  const details = state.currentTicketDetails;
  const reply = toReply(action.data);
  return {
    ...replied(succeeded(asked.REPLYING_TICKET))(state, action),
    currentTicketDetails:
      details && isOpen(state, action.ticketKey)
        ? { ...details, ticketReplies: [reply, ...details.ticketReplies] }
        : details,
    supportTickets: state.supportTickets.map((ticket) =>
      ticket.id === Number(action.ticketKey) ? { ...ticket, replyCount: ticket.replyCount + 1 } : ticket,
    ),
  };
};

/**
 * `keyof SupportData` accepts any field name, so the caller must pick a field that holds the
 * result of a check.
 */
const check =
  (troubleShootState: steps, result: keyof SupportData): Change<Checked> =>
  (_, action) => ({ troubleShootState, [result]: action.result });

const changes: Changes<SupportData, Partial<SupportData>> = {
  [actions.SUPPORT_FETCH_TICKETS]: begin(asked.VIEWING_TICKETS),
  // The tickets are stored even if a later request owns the status by now; only the status update
  // is skipped. The support types work the same way.
  [actions.SUPPORT_FETCH_TICKETS_SUCCESS]: (state, action) => ({
    ...succeeded(asked.VIEWING_TICKETS)(state, action),
    supportTickets: toTickets(action.data),
  }),
  [actions.SUPPORT_FETCH_TICKETS_FAILED]: failed(asked.VIEWING_TICKETS),
  [actions.SUPPORT_FETCH_TICKET_DETAILS]: begin(asked.VIEWING_TICKET, { currentTicketDetails: null }),
  [actions.SUPPORT_FETCH_TICKET_DETAILS_SUCCESS]: takeDetails,
  // Needs both conditions: the failed ticket must still be open, and viewing a ticket must still
  // be the latest request.
  [actions.SUPPORT_FETCH_TICKET_DETAILS_FAILED]: (state, action) =>
    isOpen(state, action.ticketKey) ? failed(asked.VIEWING_TICKET)(state, action) : {},
  [actions.SUPPORT_REPLY_TICKET]: begin(asked.REPLYING_TICKET),
  [actions.SUPPORT_REPLY_TICKET_SUCCESS]: takeReply,
  [actions.SUPPORT_REPLY_TICKET_FAILED]: replied(failed(asked.REPLYING_TICKET)),
  [actions.SUPPORT_FETCH_TYPES]: begin(asked.FILLING_NEW_TICKET),
  [actions.SUPPORT_FETCH_TYPES_SUCCESS]: (state, action) => ({
    ...succeeded(asked.FILLING_NEW_TICKET)(state, action),
    supportTypes: toSupportTypes(action.data),
  }),
  [actions.SUPPORT_FETCH_TYPES_FAILED]: failed(asked.FILLING_NEW_TICKET),
  [actions.SUPPORT_RAISE_NEW_DEMAND]: () => ({
    supportState: asked.SUBMITTING_NEW_TICKET,
    apiStatus: IN_PROGRESS,
  }),
  // Clears the results of the previous diagnosis, whose report may be about another lesson.
  [actions.SUPPORT_SUBMIT_NEW_TICKET]: begin(asked.SUBMITTING_NEW_TICKET, noResults),
  // Only records the cause. The status stays in progress, because the ticket can still be sent
  // without a report.
  [actions.SUPPORT_DIAGNOSIS_FAILED]: (_, { error }) => ({ failure: error }),
  [actions.SUPPORT_SUBMIT_NEW_TICKET_SUCCESS]: (state, action) => ({
    ...succeeded(asked.SUBMITTING_NEW_TICKET)(state, action),
    isTicketSent: true,
  }),
  // Keeps an earlier diagnosis failure, since it came first. If the disk check failed and sending
  // then fails too, `failure` still names the disk check, while the error text and code come from
  // the sending.
  [actions.SUPPORT_SUBMIT_NEW_TICKET_FAILED]: (state, action) => ({
    ...failed(asked.SUBMITTING_NEW_TICKET)(state, action),
    failure: state.failure ?? action.error,
  }),
  [checks.CHECK_INTERNET_ACCESS]: check(steps.CHECKING_NETWORK_ACCESS, "networkConnectivityResult"),
  // Stores the measured speed next to the result. A message without a speed clears the earlier
  // figure.
  [checks.CHECK_NW_SPEED]: (state, action) => ({
    ...check(steps.CHECKING_INTERNET_SPEED, "internetSpeedResult")(state, action),
    internetSpeed: action.speedInMbps,
  }),
  [checks.CHECK_CDN_ACCESS]: check(steps.CHECKING_CDN_ACCESS, "cdnConnectivityResult"),
  [checks.CHECK_OS_VERSION]: check(steps.CHECKING_OS_VERSION, "osVersionresult"),
  [checks.CHECK_DISK_SPACE]: check(steps.CHECKING_DISK_SPACE, "diskSpaceCheckResult"),
  [checks.GET_LOGS]: check(steps.GETTING_NATIVE_LOGS, "nativeLogsResult"),
  // An upload without a URL sets the link to null, so the link of an earlier report can't end up
  // in the next ticket.
  [checks.UPLOAD_REPORT]: (state, action) => ({
    ...check(steps.UPLOADING_REPORT, "uploadReportResult")(state, action),
    logReportUrl: action.data ?? null,
  }),
  [notifications.NAVIGATION_CHANGED]: (_, action) => afterNavigation(action),
};

/**
 * Returns the same object if there is no change, so comparisons by identity see none. An empty
 * change still creates a new object with equal fields.
 */
export function supportReducer(state: SupportData = initialSupportData, action: Action): SupportData {
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}
