import type { FetchStatus } from "@/core/constants";
import type { Sent } from "@/core/store";
import type { SupportStates, TroubleShootResults, TroubleShootStates } from "@/ui-mobile/enums";
import type { CurrentTicketDetails, Demand, SupportTicket, SupportType, TicketData } from "../models";
import type { SupportData } from "./state";

declare global {
  interface StoreStates {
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
    selectInternetSpeed: number | undefined;
    selectTicketData: TicketData | null;
    selectLogReportUrl: string | null;
    selectIsTechnicalIssue: boolean;
    selectDiagnosisFailure: SupportData["failure"];
  }
  interface StoreActions {
    doFetchTickets(): Promise<void>;
    doFetchCurrentTicketDetils(ticketKey: SupportData["currentTicketId"]): Promise<void>;
    /** This and the next three settle once the school has it, or with why it hasn't. */
    doReplyToTicket(ticketKey: SupportData["currentTicketId"], text: string): Sent;
    doSubmitNewDemand(demand: Demand): Sent;
    /** With what the diagnosis before it has found. */
    doSubmitRaiseTicket(ticketData: TicketData): Sent;
    /** Looks the device over, uploads a report and raises the ticket, unless it is a technical issue. */
    doSubmitNewTicket(ticketData: TicketData | null, runChecks: boolean, isTechnicalIssue: boolean): Sent;
    doFetchSupportTypes(): Promise<void>;
  }
}
