/*
 * Gathers the diagnosis from the store into one object for the screen, adding defaults, a
 * formatted speed and a way to start again.
 */
import { TroubleShootResults } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";

export function useDiagnosis() {
  const app = useAppStore();
  const store = useStore(
    "selectSupportState",
    "selectSupportApiStatus",
    "selectDiagnosisFailure",
    "selectIsOnline",
    "selectNetworkConnectivityResult",
    "selectCdnConnectivityresult",
    "selectInternetSpeedResult",
    "selectInternetSpeed",
    "selectOsVersionCheckResult",
    "selectDiskSpaceCheckResult",
    "selectNativeLogsResult",
    "selectUploadReportResult",
    "selectTicketData",
    "selectIsTechnicalIssue",
    "selectIsTicketSent",
  );
  const { SUCCESS, FAILED } = TroubleShootResults;
  // Being online is a plain flag, so its row is never idle or in progress. A missing or negative
  // speed becomes "0 Mb/s".
  return {
    ...store,
    supportErrorMessage: store.diagnosisFailure?.errorMessage ?? null,
    supportErrorCode: store.diagnosisFailure?.errorCode ?? 0,
    onlineResult: store.isOnline ? SUCCESS : FAILED,
    speed: `${Math.max(store.internetSpeed ?? 0, 0)} Mb/s`,
    // Reads the ticket from the store when pressed, not when rendered, so a retry sends the
    // current data.
    startAgain: () =>
      void app.doSubmitNewTicket(app.selectTicketData(), true, Boolean(app.selectIsTechnicalIssue())),
  };
}
export type Diagnosis = ReturnType<typeof useDiagnosis>;
