import { type FetchStatus, fetchStatus } from "@/core/constants";
import { SupportStates, TroubleShootResults, TroubleShootStates } from "@/core/enums";
import type { CurrentTicketDetails, SupportTicket, SupportType, TicketData } from "../models";

/** The results that the latest diagnosis has returned so far. */
export interface DiagnosisResults {
  /** The step that has most recently reported its state. */
  troubleShootState: TroubleShootStates;
  networkConnectivityResult: TroubleShootResults;
  internetSpeedResult: TroubleShootResults;
  /** In Mbit/s. -1 before the measurement, undefined while it is running. */
  internetSpeed?: number;
  cdnConnectivityResult: TroubleShootResults;
  osVersionresult: TroubleShootResults;
  diskSpaceCheckResult: TroubleShootResults;
  nativeLogsResult: TroubleShootResults;
  uploadReportResult: TroubleShootResults;
  /** URL of the report that this diagnosis has uploaded. */
  logReportUrl: string | null;
  /** Why the diagnosis failed. It has its own field because the next request resets `currentErrorString`. */
  failure: { errorCode: number; errorMessage: string } | null;
}

export interface SupportData extends DiagnosisResults {
  /** The latest request. Its status is `apiStatus`. */
  supportState: SupportStates;
  apiStatus: FetchStatus;
  currentErrorString: string | null;
  currentErrorCode: number;
  supportTickets: SupportTicket[];
  /** Taken from the route parameters: a number, or a string if the ticket was opened by a link. */
  currentTicketId?: number | string;
  currentTicketDetails: CurrentTicketDetails | null;
  supportTypes: SupportType[];
  /**
   * True if the learner reports the issue in a form after the diagnosis. The diagnosis then only uploads a
   * report, and sends no ticket.
   */
  isTechnicalIssue: boolean;
  ticketData: TicketData | null;
  /**
   * True if a ticket was already sent from the current screen. If the learner repeats the diagnosis on this screen, no
   * second ticket is sent.
   */
  isTicketSent: boolean;
}

const { IDLE } = TroubleShootResults;

export const noResults: DiagnosisResults = {
  troubleShootState: TroubleShootStates.IDLE,
  networkConnectivityResult: IDLE,
  internetSpeedResult: IDLE,
  internetSpeed: -1,
  cdnConnectivityResult: IDLE,
  osVersionresult: IDLE,
  diskSpaceCheckResult: IDLE,
  nativeLogsResult: IDLE,
  uploadReportResult: IDLE,
  logReportUrl: null,
  failure: null,
};

export const noError = { currentErrorString: null, currentErrorCode: 0 };

export const initialSupportData: SupportData = {
  supportState: SupportStates.IDLE,
  apiStatus: fetchStatus.IDLE,
  ...noError,
  supportTickets: [],
  currentTicketId: 0,
  currentTicketDetails: null,
  supportTypes: [],
  isTechnicalIssue: false,
  ticketData: null,
  isTicketSent: false,
  ...noResults,
};
