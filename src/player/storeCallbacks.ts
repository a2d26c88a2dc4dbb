import type { AppStore } from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import type { PlayerCallbacks } from "./core";
import { navigateToLiveWebinarPage, navigateToSuperLivePage } from "./media/live/navigation";
import { goToTestReport, navigateToTestPlayer } from "./navigation";

const playTimeLeft = (app: AppStore) =>
  app.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;

/** Notes whether the course's play time has to last. */
export const withAllowance = (app: AppStore, report: WatchTimeReport): WatchTimeReport =>
  playTimeLeft(app) ? { ...report, hasCourseTimeRestriction: true } : report;

/** Brings what every lesson tells to whom it concerns. The newest state decides, whenever the player calls. */
export const storeCallbacks = (app: AppStore) =>
  ({
    sendTAVOWatchTimeAnalytics: (report) =>
      app.doStoreWatchTimeAnalyticsEvents({ ...report, hasCourseTimeRestriction: playTimeLeft(app) }),
    onCourseTimeAnalytics: (report) => app.doReportCourseAnalytics(withAllowance(app, report)),
    notifyOnPlayerPlayStarted: (notice) => app.doNotifyOnPlayerPlayInitiated(notice),
    notifyOnPlayerError: (notice) => app.doNotifyOnPlayerError(notice),
    setLiveLessonAttendance: (lessonId, participantId) =>
      void app.doSetLiveLessonAttendance(lessonId, participantId),
    navigateToLiveWebinarPlayer: navigateToLiveWebinarPage,
    navigateToSuperLivePlayer: (joinUrl) =>
      navigateToSuperLivePage(joinUrl, { currentLessonId: app.selectCurrentLessonId() }),
    goToTest: (id, title) => navigateToTestPlayer(id, title),
    goToTestResults: goToTestReport,
  }) satisfies PlayerCallbacks;
