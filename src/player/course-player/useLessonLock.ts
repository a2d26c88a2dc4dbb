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

/** `unknown` means that the request to the server has failed. */
export type LessonLock = "open" | "asking" | "locked" | "unknown";

/**
 * Whether the current lesson is locked in a sequential course. The app asks the server each time the lesson is opened,
 * because the learner may have completed the previous lesson in the meantime, which unlocks this one.
 */
export function useLessonLock(): { lock: LessonLock; askAgain: () => void } {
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
  const isUnanswered = isLocked && !request?.isLessonLocked;
  const isUnasked = isUnanswered && asked.current !== request;
  const ask = () => {
    if (lesson) unlockLesson({ sectionId: lesson.sectionId, lessonId: lesson.id }, startOf(request));
  };
  useEffect(() => {
    if (!isUnasked || isBusy || !lesson) return;
    asked.current = request;
    ask();
  });
  const lockNow = (): LessonLock => {
    if (!isLocked) return "open";
    if (isUnasked || isBusy) return "asking";
    return isUnanswered && store.contentAccessFetchStatus === fetchStatus.FAILED ? "unknown" : "locked";
  };
  return { lock: lockNow(), askAgain: ask };
}
