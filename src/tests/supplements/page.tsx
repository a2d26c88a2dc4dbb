/*
 * Connects the supplements player to the app store. Details, status and error come from the
 * selectors and go down to the screen, and its two callbacks lead back to navigation and to a new
 * fetch.
 */
import { useEffect } from "react";
import { useAppStore, useStore } from "@/core/store";
import { navigateBack, navigationGate } from "@/navigation";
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
    // The login state is read once when the effect runs, so a later sign-out alone doesn't trigger
    // this.
    if (!app.selectSharedIsUserLoggedIn()) app.doRestartAuthentication();
  }, [app]);
  useStaffEnrolment();
  // The lesson id is read at the time of the call, so a retry uses the store's current lesson.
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

export default navigationGate(SupplementsContent);
