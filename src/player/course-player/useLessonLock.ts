import { useEffect, useRef } from "react";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import type { AccessingLesson } from "@/courses";
import { useLessonNavigation } from "./useLessonNavigation";

const startOf = (request: AccessingLesson | null) => ({
  initialSlideIdx: request?.initialSlideIdx,
  initialSlideSeekPos: request?.initialSlideSeekPos,
  currentBookMarkIdTs: request?.currentBookMarkIdTs,
  isAutoPlay: request?.isAutoPlay,
});

/**
 * Whether a course that opens step by step holds the lesson in view back. Lessons opened here were asked for before; of one
 * that a link or an earlier day has opened, the platform is asked now, since the learner may have come far enough.
 */
export function useLessonLock(): "open" | "asking" | "locked" {
  const { openLesson } = useLessonNavigation();
  const store = useStore(
    "selectCurrentCourseDetails",
    "selectCurrentLessonDetails",
    "selectLastAccessedLesson",
    "selectHasAccessToPlay",
    "selectContentAccessFetchStatus",
  );
  const { currentLessonDetails: lesson, lastAccessedLesson: request } = store;
  const isLocked =
    store.hasAccessToPlay &&
    Boolean(store.currentCourseDetails?.isSequentialPathEnabled && lesson?.isLessonLocked);
  const isBusy = store.contentAccessFetchStatus === fetchStatus.IN_PROGRESS;
  const asked = useRef(0);
  const isUnasked = isLocked && !request?.isLessonLocked && asked.current !== lesson?.id;
  useEffect(() => {
    if (!isUnasked || isBusy || !lesson) return;
    asked.current = lesson.id;
    openLesson({ sectionId: lesson.sectionId, lessonId: lesson.id }, startOf(request));
  });
  if (!isLocked) return "open";
  return isUnasked || isBusy ? "asking" : "locked";
}
