import type { ComponentType } from "react";
import { View } from "react-native";
import { apiErrorCodes, fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

const { FAILED } = fetchStatus;

/** Whatever becomes of the course, the learner can leave. */
const withWayBack = (Content: ComponentType): ComponentType => {
  const Framed = () => (
    <View style={{ flex: 1 }}>
      <TopNavBar
        title=""
        navigationIcon="back"
        navigationAction={navigateBack}
        accessoryRightList={[]}
        transparent
      />
      <Content />
    </View>
  );
  return Framed;
};

const ComingCourse = withWayBack(Loading);

/** The course's name means nothing, or nobody could be asked what it means. */
const UnknownCourse = withWayBack(() => {
  const app = useAppStore();
  const { seoToIdFetchError: error } = useStore("selectSeoToIdFetchError");
  const isMissing = error?.errorCode === apiErrorCodes.NOT_FOUND;
  const askAgain = () => void app.doGetIdForSeoTitle(app.selectUnknownTitles());
  return <ErrorComponent errorBody={error?.errorMessage} refresh={isMissing ? undefined : askAgain} />;
});

const MissingCourse = withWayBack(() => {
  const app = useAppStore();
  const store = useStore("selectCurrentCourseError", "selectCurrentCourseId");
  return (
    <ErrorComponent
      errorBody={store.currentCourseError?.errorMessage}
      refresh={() => app.doFetchCourseDetails(store.currentCourseId)}
    />
  );
});

/** Shown when the course was fetched, but enrolling the learner in it has failed. */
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
  return statuses.includes(FAILED) ? MissingCourse : ComingCourse;
}
