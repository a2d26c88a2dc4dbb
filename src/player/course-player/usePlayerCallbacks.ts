import { type RefObject, useMemo, useRef } from "react";
import { navigatorScreens as screens } from "@/core/constants";
import { type AppStore, useAppStore } from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import { navigate } from "@/navigation";
import type { PlayerCallbacks } from "../core";
import { navigateToLiveWebinarPage, navigateToSuperLivePage } from "../media/live/navigation";
import type { LessonPlayerHandle } from "../slides";
import { playerTicket } from "./ticket";
import { useBookmarking } from "./useBookmarking";
import type { useLessonNavigation } from "./useLessonNavigation";

const open = (route: string, params: object) => navigate(route, { ...params, navigationId: Date.now() });

/** What was watched lowers the course's allowance, tells where the lesson stands, and may win a streak. */
function reportCourseTime(app: AppStore, report: WatchTimeReport): void {
  const left = app.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;
  const told = left ? { ...report, hasCourseTimeRestriction: true } : report;
  app.doReportCourseAnalytics(told);
  if (app.selectCurrentCourseDetails()?.achievements.length)
    void app.doReportAchievementsAnalytics(told, app.selectSharedUserId());
}

/** Brings what the player tells to whom it concerns. The newest state decides, whenever the player calls. */
const callbacksOf = (app: AppStore): PlayerCallbacks => ({
  markAsComplete: (isComplete, lessonId, courseId) =>
    void (isComplete
      ? app.doMarkLessonAsComplete(lessonId, courseId, false)
      : app.doMarkLessonAsIncomplete(lessonId, courseId)),
  sendTAVOWatchTimeAnalytics: (report) => {
    const left = app.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;
    app.doStoreWatchTimeAnalyticsEvents({ ...report, hasCourseTimeRestriction: left });
  },
  onCourseTimeAnalytics: (report) => reportCourseTime(app, report),
  notifyOnPlayerPlayStarted: (notice) => app.doNotifyOnPlayerPlayInitiated(notice),
  notifyOnPlayerError: (notice) => app.doNotifyOnPlayerError(notice),
  diagnose: (slide) =>
    open(screens.SYSTEM_CONFIGURATION_CHECK, {
      ticketData: playerTicket(app, slide),
      isTechnicalIssue: true,
    }),
  setLiveLessonAttendance: (lessonId, participantId) =>
    void app.doSetLiveLessonAttendance(lessonId, participantId),
  navigateToLiveWebinarPlayer: navigateToLiveWebinarPage,
  navigateToSuperLivePlayer: (joinUrl) =>
    navigateToSuperLivePage(joinUrl, { currentLessonId: app.selectCurrentLessonId() }),
  goToTest: (id, title) => open(screens.TEST_PLAYER, { id, title, courseId: app.selectCurrentCourseId() }),
  goToTestResults: (mockTestId, retakeCount, mockTestTitle, lessonId = 0) =>
    open(screens.TEST_RESULT, { mockTestId, mockTestTitle, retakeCount, lessonId }),
});

export function usePlayerCallbacks(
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
      ...callbacksOf(app),
      goBack: () => latest.current.goBack(),
      onGoToNextLesson: (lessonId) => latest.current.navigation.onGoToNextLesson(lessonId),
      onGoToPrevLesson: (lessonId) => latest.current.navigation.onGoToPrevLesson(lessonId),
      playerBookMarkCallBack: (...press) => latest.current.bookmark(...press),
    }),
    [app],
  );
}
