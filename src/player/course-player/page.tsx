import { type ReactNode, type RefObject, useCallback, useEffect, useMemo, useRef } from "react";
import { useWindowDimensions, View } from "react-native";
import { fetchStatus, getRatioHeight, notifications } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack, navigationGate, useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { alert } from "@/ui-mobile/overlay";
import { ErrorComponent } from "@/ui-mobile/states";
import { isWide } from "../controls";
import type { PlayerCallbacks } from "../core";
import { LiveChatRoom, useLiveRoom } from "../live-chat";
import { navigateToLiveWebinarPage, navigateToSuperLivePage } from "../media/live/navigation";
import type { LessonPlayerHandle } from "../slides";
import { BuyBar, useEnrollment } from "./BuyBar";
import { dueDateText, isDueSoon, isOverdue } from "./instalment";
import { leaveFullScreen, Player } from "./Player";
import { PlayerTabs } from "./tabs/PlayerTabs";
import { atStart, useBookmarking } from "./useBookmarking";
import { useLessonNavigation } from "./useLessonNavigation";

/** Sends what the player tells to whom it concerns. */
function useCallbacks(
  navigation: ReturnType<typeof useLessonNavigation>,
  goBack: () => void,
  player: RefObject<LessonPlayerHandle | null>,
): PlayerCallbacks {
  const app = useAppStore();
  const bookmark = useBookmarking(player);
  const latest = useRef({ navigation, goBack, bookmark });
  latest.current = { navigation, goBack, bookmark };
  return useMemo(
    () => ({
      goBack: () => latest.current.goBack(),
      onGoToNextLesson: (lessonId) => latest.current.navigation.onGoToNextLesson(lessonId),
      onGoToPrevLesson: (lessonId) => latest.current.navigation.onGoToPrevLesson(lessonId),
      playerBookMarkCallBack: (...press) => latest.current.bookmark(...press),
      markAsComplete: (isComplete, lessonId, courseId) =>
        void (isComplete
          ? app.doMarkLessonAsComplete(lessonId, courseId, false)
          : app.doMarkLessonAsIncomplete(lessonId, courseId)),
      sendTAVOWatchTimeAnalytics: (report) => app.doStoreWatchTimeAnalyticsEvents(report),
      onCourseTimeAnalytics: (report) => {
        const left = app.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;
        app.doReportCourseAnalytics({ ...report, hasCourseTimeRestriction: Boolean(left) });
      },
      notifyOnPlayerPlayStarted: (notice) => app.doNotifyOnPlayerPlayInitiated(notice),
      notifyOnPlayerError: (notice) => app.doNotifyOnPlayerError(notice),
      setLiveLessonAttendance: (lessonId, participantId) =>
        void app.doSetLiveLessonAttendance(lessonId, participantId),
      navigateToLiveWebinarPlayer: navigateToLiveWebinarPage,
      navigateToSuperLivePlayer: (joinUrl) =>
        navigateToSuperLivePage(joinUrl, { currentLessonId: app.selectCurrentLessonId() }),
    }),
    [app],
  );
}

/** Tells once for each fetch of the course that an instalment is due soon. */
function useInstalmentReminder() {
  const { t } = useTranslation("payment");
  const { currentCourseDetails: course } = useStore("selectCurrentCourseDetails");
  const date = course?.nextInstalmentPaymentDate;
  const fetched = course?.lastFetchTime;
  useEffect(() => {
    if (!fetched || !date || !isDueSoon(date)) return;
    const message = t("instalmentDueDateReminderbody", { dueDate: dueDateText(date) });
    alert(t("instalmentDueDateReminderTitle"), message, [{ text: t("common:ok") }], { cancelable: false });
  }, [fetched, date, t]);
  return isOverdue(date);
}

/** What stands in place of the course while it isn't there: it comes, or says why it doesn't. */
function useStandIn(): ReactNode {
  const app = useAppStore();
  const { t } = useTranslation("payment");
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectCurrentCourseFetchStatus",
    "selectCurrentCourseAccessDataFetchStatus",
    "selectCurrentCourseError",
    "selectCurrentCourseId",
    "selectAutoEnrollmentData",
    "selectSeoToIdFetchStatus",
    "selectSeoToIdFetchError",
  );
  const enrolment = store.autoEnrollmentData;
  if (enrolment.fetchStatus === fetchStatus.FAILED)
    return (
      <ErrorComponent
        errorBody={enrolment.error?.errorMessage}
        buttonLabel={t("goBack")}
        refresh={() => app.doUnsetUserEnrollAction()}
      />
    );
  // A course that is there stays, whatever becomes of its renewal.
  if (store.currentCourseDetails) return null;
  const { FAILED } = fetchStatus;
  if (store.seoToIdFetchStatus === FAILED)
    return (
      <ErrorComponent
        errorBody={store.seoToIdFetchError?.errorMessage}
        buttonLabel={t("goBack")}
        refresh={navigateBack}
      />
    );
  const hasFailed = [store.currentCourseFetchStatus, store.currentCourseAccessDataFetchStatus].includes(
    FAILED,
  );
  return hasFailed ? (
    <ErrorComponent
      errorBody={store.currentCourseError?.errorMessage}
      refresh={() => app.doFetchCourseDetails(store.currentCourseId)}
    />
  ) : (
    <Loading />
  );
}

/** Where a learner studies a course: the lesson above, and below it all that goes with it. */
function CoursePlayerPage() {
  const app = useAppStore();
  const window = useWindowDimensions();
  const player = useRef<LessonPlayerHandle>(null);
  const navigation = useLessonNavigation();
  const { enrol } = useEnrollment();
  const instalmentDueExpired = useInstalmentReminder();
  const standIn = useStandIn();
  const hasAskedForPortrait = useRef(false);
  const goBack = () => {
    // Where the screen can't be turned, as in a wide browser window, the next press leaves.
    if (isWide() && !hasAskedForPortrait.current) {
      hasAskedForPortrait.current = true;
      leaveFullScreen();
    } else navigateBack();
  };
  useBackKey(() => {
    goBack();
    return true;
  });
  useEffect(() => leaveFullScreen, []);
  const getCurrentPosition = useCallback(() => player.current?.getCurrentPosition() ?? atStart, []);
  const hostCallbacks = useCallbacks(navigation, goBack, player);
  const { currentLessonId: lessonId, currentLessonDetails: lesson } = useStore(
    "selectCurrentLessonId",
    "selectCurrentLessonDetails",
  );
  const live = useLiveRoom({ lessonId, end: lesson?.liveLessonDetails?.endTime });
  const callbacks = useMemo(() => ({ ...hostCallbacks, ...live.callbacks }), [hostCallbacks, live.callbacks]);
  const isAlone = window.width > window.height;
  useEffect(() => {
    if (!isAlone) hasAskedForPortrait.current = false;
  }, [isAlone]);
  if (standIn)
    return (
      <Layout level="4" style={{ flex: 1 }}>
        {standIn}
      </Layout>
    );
  const height = isAlone ? window.height : getRatioHeight(window.width);
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <View style={{ height }}>
        <Player
          ref={player}
          callbacks={callbacks}
          liveServerData={live.liveServerData}
          dimensions={{ width: window.width, height }}
          goBack={goBack}
          instalmentDueExpired={instalmentDueExpired}
          onEnroll={enrol}
          clearCache={() => app.dispatch({ type: notifications.CLEAR_CACHE })}
        />
      </View>
      {!isAlone && !live.isOpen && <BuyBar instalmentDueExpired={instalmentDueExpired} />}
      {/* Out of sight, the tabs stay as they are, with what somebody has begun to write there. */}
      <View style={isAlone || live.isOpen ? { display: "none" } : { flex: 1 }}>
        <PlayerTabs openLesson={navigation.openLesson} getCurrentPosition={getCurrentPosition} />
      </View>
      {!isAlone && live.isOpen && <LiveChatRoom room={live} />}
    </Layout>
  );
}

export default navigationGate(CoursePlayerPage);
