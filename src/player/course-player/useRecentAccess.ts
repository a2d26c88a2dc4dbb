import { type RefObject, useCallback, useEffect } from "react";
import { useAppStore, useStore } from "@/core/store";
import type { LessonPlayerHandle } from "../slides";

/** Notes the lesson that the player stands at among the products to go on with: with each lesson, and on leaving. */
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
      // Who came by a link may have seen no list of products yet.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: another lesson, or its stored position has come
  useEffect(note, [note, currentLessonId, resumeMediaCurrentLessonPosition]);
  return note;
}
