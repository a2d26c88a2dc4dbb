import { type ComponentType, useEffect, useRef } from "react";
import { View } from "react-native";
import { apiErrorCodes, fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";

const { FAILED } = fetchStatus;

/** Adds a back button, so that the learner can leave the page even if the course can't be shown. */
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

/** Shown if no course has the slug in the link, or if the slug couldn't be looked up. */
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

/** Component to show instead of the course while it is loading, or if it can't be shown. */
export function useCourseStandIn() {
  const shownId = useRef(0);
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectIsCurrentCourseAwaited",
    "selectCurrentCourseFetchStatus",
    "selectCurrentCourseAccessDataFetchStatus",
    "selectAutoEnrollmentData",
    "selectSeoToIdFetchStatus",
  );
  const { currentCourseDetails: course, isCurrentCourseAwaited: isAwaited } = store;
  // Once the course is shown, it keeps its lesson and its tab while pages above it fetch it again.
  const isShown = course && (!isAwaited || course.courseId === shownId.current);
  useEffect(() => {
    if (isShown) shownId.current = course.courseId;
  });
  if (store.autoEnrollmentData.fetchStatus === FAILED) return FailedEnrolment;
  // A loaded course stays visible, even if refreshing it fails.
  if (course) return isShown ? undefined : ComingCourse;
  if (store.seoToIdFetchStatus === FAILED) return UnknownCourse;
  const statuses = [store.currentCourseFetchStatus, store.currentCourseAccessDataFetchStatus];
  return statuses.includes(FAILED) ? MissingCourse : ComingCourse;
}
