/*
 * Adds the support feature to the store's global interfaces: its state, what each selector
 * returns, the actions that can be called and the data that each message carries. An action sends
 * messages, the reducer turns them into `SupportData`, and the selectors read that state. The
 * imports are types only, so they vanish at run time and can't cause a circular import with the
 * modules that implement these names.
 */
import type { Failed } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { SupportStates, TroubleShootResults, TroubleShootStates } from "@/core/enums";
import type { SentNote } from "@/core/storage";
import type { Bare, Sent } from "@/core/store";
import type { ReplyRow, TicketAnswer, TicketRow, TicketsAnswer } from "../answers";
import type { supportActions as actions, troubleShootActions as checks } from "../constants";
import type { CurrentTicketDetails, Demand, SupportTicket, SupportType, TicketData } from "../models";
import type { toSupportTypes } from "../supportTypes";
import type { SupportData } from "./state";

/**
 * Taken from the state, so that the key in a message and the id of the open ticket keep the same
 * type.
 */
type TicketKey = SupportData["currentTicketId"];

/** Status of a diagnosis step. */
export interface Checked {
  result: TroubleShootResults;
}

/**
 * Merges with the interfaces of the same names declared elsewhere. This works because the imports
 * above make the file a module.
 */
declare global {
  interface StoreStates {
    /**
     * `doSubmitRaiseTicket` reads the state under this key, so a new name must be changed there
     * too.
     */
    supportData: SupportData;
  }
  interface StoreSelectors {
    selectSupportState: SupportStates;
    selectSupportApiStatus: FetchStatus;
    selectSupportErrorMessage: string | null;
    selectSupportErrorCode: number;
    selectCurrentTicketId: SupportData["currentTicketId"];
    selectCurrentTicketDetails: CurrentTicketDetails | null;
    selectSupportTypes: SupportType[];
    selectTickets: SupportTicket[];
    selectTroubleShootState: TroubleShootStates;
    selectNativeLogsResult: TroubleShootResults;
    selectUploadReportResult: TroubleShootResults;
    selectNetworkConnectivityResult: TroubleShootResults;
    selectCdnConnectivityresult: TroubleShootResults;
    selectOsVersionCheckResult: TroubleShootResults;
    selectDiskSpaceCheckResult: TroubleShootResults;
    selectInternetSpeedResult: TroubleShootResults;
    /**
     * Undefined if the speed check brought no figure, even though `selectInternetSpeedResult` has
     * a result.
     */
    selectInternetSpeed: number | undefined;
    selectTicketData: TicketData | null;
    selectLogReportUrl: string | null;
    selectIsTechnicalIssue: boolean;
    /**
     * The failure that explains why no ticket or report went through. A failed check takes
     * precedence over a later failure to send.
     */
    selectDiagnosisFailure: SupportData["failure"];
    selectIsTicketSent: boolean;
  }
  interface StoreActions {
    /**
     * Actions that fetch return a plain promise, and actions that send something return `Sent`.
     */
    doFetchTickets(): Promise<void>;
    doFetchCurrentTicketDetils(ticketKey: SupportData["currentTicketId"]): Promise<void>;
    doReplyToTicket(ticketKey: SupportData["currentTicketId"], text: string, note?: SentNote): Sent;
    doSubmitNewDemand(demand: Demand): Sent;
    /**
     * Sends a ticket after a diagnosis of the learner's device, with a link to the diagnosis report. If a
     * check failed, there is no report, and the ticket names the failed check instead.
     */
    doSubmitRaiseTicket(ticketData: TicketData): Sent;
    /**
     * Uploads a report about the device, and then sends the ticket with a link to the report. `runChecks`
     * adds a check of the connection. With `isTechnicalIssue`, only the report is uploaded.
     */
    doSubmitNewTicket(ticketData: TicketData | null, runChecks: boolean, isTechnicalIssue: boolean): Sent;
    doFetchSupportTypes(): Promise<void>;
  }
  interface StoreMessages {
    [actions.SUPPORT_FETCH_TICKETS]: Bare;
    [actions.SUPPORT_FETCH_TICKETS_SUCCESS]: { data: TicketsAnswer };
    [actions.SUPPORT_FETCH_TICKETS_FAILED]: Failed;
    [actions.SUPPORT_FETCH_TICKET_DETAILS]: Bare;
    [actions.SUPPORT_FETCH_TICKET_DETAILS_SUCCESS]: {
      /**
       * The ticket is required here, although the server may leave it out: the action throws for
       * such an answer before this message is made.
       */
      data: TicketAnswer & { ticket: TicketRow };
      ticketKey: TicketKey;
    };
    /**
     * Carries the key so that the reducer can ignore a failure for a ticket that the learner has
     * already left.
     */
    [actions.SUPPORT_FETCH_TICKET_DETAILS_FAILED]: Failed & { ticketKey: TicketKey };
    [actions.SUPPORT_REPLY_TICKET]: Bare;
    /**
     * The row of the new reply. The key tells which ticket in the list gets a higher reply count.
     */
    [actions.SUPPORT_REPLY_TICKET_SUCCESS]: { data: ReplyRow; ticketKey: TicketKey };
    [actions.SUPPORT_REPLY_TICKET_FAILED]: Failed;
    [actions.SUPPORT_FETCH_TYPES]: Bare;
    [actions.SUPPORT_FETCH_TYPES_SUCCESS]: { data: Parameters<typeof toSupportTypes>[0] };
    [actions.SUPPORT_FETCH_TYPES_FAILED]: Failed;
    [actions.SUPPORT_RAISE_NEW_DEMAND]: Bare;
    /**
     * The reducer has no entry for this message, so starting to send a ticket leaves the support
     * state as it is.
     */
    [actions.SUPPORT_RAISE_TICKET]: Bare;
    [actions.SUPPORT_SUBMIT_NEW_TICKET]: Bare;
    [actions.SUPPORT_DIAGNOSIS_FAILED]: Failed;
    /**
     * The reducer uses only the fact that the ticket was accepted, so the answer may have any
     * form.
     */
    [actions.SUPPORT_SUBMIT_NEW_TICKET_SUCCESS]: { data: unknown };
    [actions.SUPPORT_SUBMIT_NEW_TICKET_FAILED]: Failed;
    [checks.CHECK_INTERNET_ACCESS]: Checked;
    [checks.CHECK_NW_SPEED]: Checked & { speedInMbps?: number };
    [checks.CHECK_CDN_ACCESS]: Checked;
    [checks.CHECK_OS_VERSION]: Checked;
    [checks.CHECK_DISK_SPACE]: Checked;
    [checks.GET_LOGS]: Checked;
    /** `data` is the URL of the report. */
    [checks.UPLOAD_REPORT]: Checked & { data?: string };
  }
}
