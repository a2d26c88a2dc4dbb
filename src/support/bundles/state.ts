import { type FetchStatus, fetchStatus } from "@/core/constants";
import { SupportStates, TroubleShootResults, TroubleShootStates } from "@/ui-mobile/enums";
import type { CurrentTicketDetails, SupportTicket, SupportType, TicketData } from "../models";

/** What a diagnosis has found out so far. */
export interface DiagnosisResults {
  /** The step heard of last. */
  troubleShootState: TroubleShootStates;
  networkConnectivityResult: TroubleShootResults;
  internetSpeedResult: TroubleShootResults;
  /** In megabits per second; -1 before it is measured, nothing meanwhile. */
  internetSpeed?: number;
  cdnConnectivityResult: TroubleShootResults;
  osVersionresult: TroubleShootResults;
  diskSpaceCheckResult: TroubleShootResults;
  nativeLogsResult: TroubleShootResults;
  uploadReportResult: TroubleShootResults;
  /** Where the report of this run lies. */
  logReportUrl: string | null;
  /** Why it ended early. The error of the last request gives way to that of the next one, as of a form's. */
  failure: { errorCode: number; errorMessage: string } | null;
}

export interface SupportData extends DiagnosisResults {
  /** What was asked for last, and how that stands. */
  supportState: SupportStates;
  apiStatus: FetchStatus;
  currentErrorString: string | null;
  currentErrorCode: number;
  supportTickets: SupportTicket[];
  /** As the route gives it: a number, or a link's text. */
  currentTicketId?: number | string;
  currentTicketDetails: CurrentTicketDetails | null;
  supportTypes: SupportType[];
  /** The report of the diagnosis goes with another form, so the diagnosis itself raises no ticket. */
  isTechnicalIssue: boolean;
  ticketData: TicketData | null;
  /** The school has a ticket from the page in view: a diagnosis that is repeated there sends no second one. */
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
