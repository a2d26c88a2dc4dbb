import { fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";

const { FAILED } = fetchStatus;

/** The course's name means nothing, or nobody could be asked what it means. */
function UnknownCourse() {
  const { t } = useTranslation("payment");
  const { seoToIdFetchError: error } = useStore("selectSeoToIdFetchError");
  return <ErrorComponent errorBody={error?.errorMessage} buttonLabel={t("goBack")} refresh={navigateBack} />;
}

function MissingCourse() {
  const app = useAppStore();
  const store = useStore("selectCurrentCourseError", "selectCurrentCourseId");
  return (
    <ErrorComponent
      errorBody={store.currentCourseError?.errorMessage}
      refresh={() => app.doFetchCourseDetails(store.currentCourseId)}
    />
  );
}

/** The course is there, but enrolling in it on the way here has failed. */
function FailedEnrolment() {
  const app = useAppStore();
  const { t } = useTranslation("payment");
  const { autoEnrollmentData } = useStore("selectAutoEnrollmentData");
  return (
    <ErrorComponent
      errorBody={autoEnrollmentData.error?.errorMessage}
      buttonLabel={t("goBack")}
      refresh={() => app.doUnsetUserEnrollAction()}
    />
  );
}

/** What stands in place of the course while it can't be shown: it comes, or says why it doesn't. */
export function useCourseStandIn() {
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectCurrentCourseFetchStatus",
    "selectCurrentCourseAccessDataFetchStatus",
    "selectAutoEnrollmentData",
    "selectSeoToIdFetchStatus",
  );
  if (store.autoEnrollmentData.fetchStatus === FAILED) return FailedEnrolment;
  // A course that is there stays, whatever becomes of its renewal.
  if (store.currentCourseDetails) return undefined;
  if (store.seoToIdFetchStatus === FAILED) return UnknownCourse;
  const statuses = [store.currentCourseFetchStatus, store.currentCourseAccessDataFetchStatus];
  return statuses.includes(FAILED) ? MissingCourse : Loading;
}
