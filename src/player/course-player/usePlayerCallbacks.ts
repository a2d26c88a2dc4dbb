/*
 * Builds the callbacks through which the player reaches the store, toasts and other pages. Those
 * of `storeCallbacks` form the base, and the ones defined here are laid over them. The resulting
 * object stays the same for as long as the app store does, so callbacks that need values of the
 * current render look them up in the ref `latest` when they are called.
 */
import { type RefObject, useMemo, useRef } from "react";
import { showToast } from "@/core/services";
import { type AppStore, useAppStore } from "@/core/store";
import type { WatchTimeReport } from "@/courses";
import type { PlayerCallbacks } from "../core";
import { navigateToSystemConfigurationCheck, navigateToTestPlayer } from "../navigation";
import type { LessonPlayerHandle } from "../slides";
import { storeCallbacks, withAllowance } from "../storeCallbacks";
import { playerTicket } from "./ticket";
import { useBookmarking } from "./useBookmarking";
import type { useLessonNavigation } from "./useLessonNavigation";

/**
 * Reports the watch time for the play time limit and the learner's progress. If the course has achievements,
 * the watch time also counts towards them.
 */
function reportCourseTime(app: AppStore, report: WatchTimeReport): void {
  // Computed once, so that the progress and the achievements are reported with the same values.
  const told = withAllowance(app, report);
  app.doReportCourseAnalytics(told);
  if (app.selectCurrentCourseDetails()?.achievements.length)
    void app.doReportAchievementsAnalytics(told, app.selectSharedUserId());
}

const callbacksOf = (app: AppStore): PlayerCallbacks => ({
  ...storeCallbacks(app),
  markAsComplete: async (isComplete, lessonId, courseId) => {
    // Either request resolves to a refusal with a message for the learner, or to nothing if it was
    // accepted.
    const refusal = await (isComplete
      ? app.doMarkLessonAsComplete(lessonId, courseId, false)
      : app.doMarkLessonAsIncomplete(lessonId, courseId));
    if (refusal) showToast(refusal.message);
    // The answer is read from the store after the request, not taken from `isComplete`. If marking
    // lesson 11 is refused and the course's list doesn't contain 11, the player gets false. A
    // course without a list also gives false.
    return Boolean(app.selectCourseCompletionData()?.[courseId]?.includes(lessonId));
  },
  onCourseTimeAnalytics: (report) => reportCourseTime(app, report),
  diagnose: (slide) => navigateToSystemConfigurationCheck(playerTicket(app, slide), true),
  goToTest: (id, title) => navigateToTestPlayer(id, title, app.selectCurrentCourseId()),
});

export function usePlayerCallbacks(
  navigation: ReturnType<typeof useLessonNavigation>,
  goBack: () => void,
  player: RefObject<LessonPlayerHandle | null>,
): PlayerCallbacks {
  const app = useAppStore();
  const bookmark = useBookmarking(player);
  const latest = useRef({ navigation, goBack, bookmark });
  // Updated on each render. Otherwise the memoized callbacks below would keep calling the
  // functions of the first render.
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
