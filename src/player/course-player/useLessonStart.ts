import { useEffect, useState } from "react";
import { cacheRestoreState } from "@/core/constants";
import { useStore } from "@/core/store";
import { noteFollowed, type SettledStart, settleStart } from "./lessonStart";

const { RESTORED, RESTORE_FAILED } = cacheRestoreState;

/**
 * Start position of the current lesson: the position that was requested, or else the position at which the learner left
 * the lesson.
 */
export function useLessonStart(): SettledStart {
  const store = useStore(
    "selectCurrentLessonId",
    "selectCurrentLessonSlides",
    "selectLastAccessedLesson",
    "selectResumeMediaCurrentLessonPosition",
    "selectResumeMediaCacheRestoreState",
    "selectHasAccessToPlay",
  );
  const { lastAccessedLesson: request, hasAccessToPlay } = store;
  const sources = {
    lessonId: store.currentLessonId,
    request,
    left: store.resumeMediaCurrentLessonPosition,
    slides: store.currentLessonSlides,
    isRestored: [RESTORED, RESTORE_FAILED].some((state) => state === store.resumeMediaCacheRestoreState),
  };
  const [held, setHeld] = useState(() => settleStart(undefined, sources));
  // While the learner has no access, the request to open the lesson isn't marked as handled. Its position then still
  // applies after the learner has signed in or bought the course.
  useEffect(() => {
    if (hasAccessToPlay) noteFollowed(request);
  }, [request, hasAccessToPlay]);
  const settled = settleStart(held, sources);
  if (settled !== held) setHeld(settled);
  return settled;
}
