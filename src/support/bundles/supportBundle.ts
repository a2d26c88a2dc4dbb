/*
 * Connects the support state to the app: selectors expose its fields, and two reactors start work
 * when the learner reaches a screen. One fetches the ticket details, the other starts a diagnosis.
 * Both wait until the shared request status is IDLE, so neither starts again while a request is
 * running or after it has ended, unless the status is reset. `startDiagnosis()` is called once per
 * bundle, because the action it returns counts its runs to tell the newest from older ones.
 */
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { startDiagnosis } from "../diagnosis/startDiagnosis";
import "./names";
import { supportReducer } from "./reducer";
import { ticketRequests } from "./requests";

/**
 * Typed as `unknown[]` so that `includes` accepts whatever the navigation selector returns.
 */
const diagnosisPages: unknown[] = [screens.TROUBLESHOOT, screens.SYSTEM_CONFIGURATION_CHECK];

/** State of the support tickets and of the diagnosis of the learner's device. */
export const supportBundle = (): Bundle => ({
  name: "supportData",
  getReducer: () => supportReducer,
  learnerState: "all",
  selectSupportState: (state) => state.supportData.supportState,
  // One status serves the ticket requests and the diagnosis alike. A change to when it returns to
  // IDLE also changes when the reactors below fire.
  selectSupportApiStatus: (state) => state.supportData.apiStatus,
  selectSupportErrorMessage: (state) => state.supportData.currentErrorString,
  selectSupportErrorCode: (state) => state.supportData.currentErrorCode,
  // May be a number or a string, and is passed on unchanged as the argument of
  // `doFetchCurrentTicketDetils`.
  selectCurrentTicketId: (state) => state.supportData.currentTicketId,
  selectCurrentTicketDetails: (state) => state.supportData.currentTicketDetails,
  selectSupportTypes: (state) => state.supportData.supportTypes,
  selectTickets: (state) => state.supportData.supportTickets,
  selectTroubleShootState: (state) => state.supportData.troubleShootState,
  selectNativeLogsResult: (state) => state.supportData.nativeLogsResult,
  selectUploadReportResult: (state) => state.supportData.uploadReportResult,
  selectNetworkConnectivityResult: (state) => state.supportData.networkConnectivityResult,
  selectCdnConnectivityresult: (state) => state.supportData.cdnConnectivityResult,
  selectOsVersionCheckResult: (state) => state.supportData.osVersionresult,
  selectDiskSpaceCheckResult: (state) => state.supportData.diskSpaceCheckResult,
  selectInternetSpeedResult: (state) => state.supportData.internetSpeedResult,
  selectInternetSpeed: (state) => state.supportData.internetSpeed,
  // May be null. The reactor passes it on as it is, and the diagnosis then builds the ticket from
  // the store with `ticketOf`.
  selectTicketData: (state) => state.supportData.ticketData,
  selectLogReportUrl: (state) => state.supportData.logReportUrl,
  selectIsTechnicalIssue: (state) => state.supportData.isTechnicalIssue,
  selectDiagnosisFailure: (state) => state.supportData.failure,
  // Read at the start of a run with checks. If it is true, that run posts no ticket, even if a
  // check fails.
  selectIsTicketSent: (state) => state.supportData.isTicketSent,
  ...ticketRequests,
  doSubmitNewTicket: startDiagnosis(),
  reactShouldFetchTicketDetails: createSelector(
    "selectCurrentTicketId",
    "selectSupportApiStatus",
    "selectNavigationCurrentScreen",
    (ticketKey, status, screen) =>
      screen === screens.SUPPORT_TICKET && status === fetchStatus.IDLE
        ? { actionCreator: "doFetchCurrentTicketDetils", args: [ticketKey] }
        : undefined,
  ),
  reactShouldStartTroubleshoot: createSelector(
    "selectSupportApiStatus",
    "selectNavigationCurrentScreen",
    "selectTicketData",
    "selectIsTechnicalIssue",
    (status, screen, ticketData, isTechnicalIssue) =>
      diagnosisPages.includes(screen) && status === fetchStatus.IDLE
        ? { actionCreator: "doSubmitNewTicket", args: [ticketData, true, isTechnicalIssue] }
        : undefined,
  ),
});
