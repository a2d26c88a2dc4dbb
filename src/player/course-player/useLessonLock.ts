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
 * Whether a course that opens step by step holds the lesson in view back. The platform is asked once for each time that it
 * is opened, since the learner may have come far enough by now.
 */
export function useLessonLock(): "open" | "asking" | "locked" {
  const { unlockLesson } = useLessonNavigation();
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
  const asked = useRef<AccessingLesson | null>(undefined);
  const isUnasked = isLocked && !request?.isLessonLocked && asked.current !== request;
  useEffect(() => {
    if (!isUnasked || isBusy || !lesson) return;
    asked.current = request;
    unlockLesson({ sectionId: lesson.sectionId, lessonId: lesson.id }, startOf(request));
  });
  if (!isLocked) return "open";
  return isUnasked || isBusy ? "asking" : "locked";
}
