import type { AppStore } from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import type { PlayerCallbacks } from "./core";
import { navigateToLiveWebinarPage, navigateToSuperLivePage } from "./media/live/navigation";
import { goToTestReport, navigateToTestPlayer } from "./navigation";

const playTimeLeft = (app: AppStore) =>
  app.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;

/** Sets `hasCourseTimeRestriction` in the report if the course has a play time limit that isn't used up. */
export const withAllowance = (app: AppStore, report: WatchTimeReport): WatchTimeReport =>
  playTimeLeft(app) ? { ...report, hasCourseTimeRestriction: true } : report;

/** Callbacks that all players share. They read the current store state when they are called. */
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
