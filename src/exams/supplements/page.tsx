import { useEffect } from "react";
import { authState } from "@/auth";
import { useAppStore, useStore } from "@/core/store";
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { SupplementsPlayerScreen } from "./SupplementsPlayerScreen";
import { useStaffEnrolment } from "./useStaffEnrolment";

function SupplementsContent() {
  const app = useAppStore();
  const { supplementsDetails, supplementsFetchStatus, supplementsError } = useStore(
    "selectSupplementsDetails",
    "selectSupplementsFetchStatus",
    "selectSupplementsError",
  );
  useEffect(() => {
    // Cancels an unfinished sign-in. Without one, `doRestartAuthentication` isn't called, because it also
    // deletes the visitor's choice of a segment, such as an exam or a year.
    const isUnderWay = app.selectAuthState() !== authState.IDLE;
    if (isUnderWay && !app.selectSharedIsUserLoggedIn()) app.doRestartAuthentication();
  }, [app]);
  useStaffEnrolment();
  const refetchSupplementsDetails = () => void app.doFetchSupplementsDetails(app.selectSupplementLessonId());
  return (
    <SupplementsPlayerScreen
      loadStatus={supplementsFetchStatus}
      supplementsDetails={supplementsDetails}
      error={supplementsError}
      supplementsCallbacks={{ navigateBack, refetchSupplementsDetails }}
    />
  );
}

export default navigationGate<PageProps<"supplementsPlayer">>(SupplementsContent);
