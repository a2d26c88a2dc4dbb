import { type RefObject, useCallback, useEffect } from "react";
import { useAppStore, useStore } from "@/core/store";
import type { LessonPlayerHandle } from "../slides";

/**
 * Stores the current lesson in the list of recently opened products whenever the lesson changes. Returns a
 * function that stores it again, to be called when the learner leaves the player.
 */
export function useRecentAccess(player: RefObject<LessonPlayerHandle | null>): () => void {
  const app = useAppStore();
  const note = useCallback(() => {
    const { courseId, sectionId, lessonId } = player.current?.lessonData ?? {};
    const position = player.current?.getCurrentPosition();
    if (!courseId || !app.selectHasAccessToPlay()) return;
    app.doUpdateRecentlyAccessedCourse({
      courseId,
      sectionId,
      lessonId,
      videoTime: position?.currentVideoTime,
      currentSlidePos: position?.currentSlide,
      bundleId: app.selectCurrentBundleId(),
      currentBundleTitle: app.selectCurrentBundleTitle(),
      currentBundleDetails: app.selectCurrentBundleDetails(),
      currentCourseDetails: app.selectCurrentCourseDetails(),
      courseCompletionStats: app.selectCourseCompletionStatsRaw(),
      // If the learner opened the course with a link, the product's details may not have been loaded. Then only the
      // number of lessons is known.
      productDetails: app.selectProducts().courses[courseId] ?? {
        lessonCount: app.selectCurrentCourseLessons()?.lessonIds.length,
      },
      isCourseExpired: app.selectIsCourseExpired(),
    });
  }, [app, player]);

  const { currentLessonId, resumeMediaCurrentLessonPosition } = useStore(
    "selectCurrentLessonId",
    "selectResumeMediaCurrentLessonPosition",
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when the lesson or its stored position changes
  useEffect(note, [note, currentLessonId, resumeMediaCurrentLessonPosition]);
  return note;
}
