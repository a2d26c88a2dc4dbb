import { useEffect, useState } from "react";
import { cacheRestoreState } from "@/core/constants";
import { useStore } from "@/core/store";
import { noteFollowed, type SettledStart, settleStart } from "./lessonStart";

const { RESTORED, RESTORE_FAILED } = cacheRestoreState;

/** Where the lesson in view starts: at the place that somebody asked for, else where it was left. */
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
  // Who has to sign in or to buy first still finds the place afterwards.
  useEffect(() => {
    if (hasAccessToPlay) noteFollowed(request);
  }, [request, hasAccessToPlay]);
  const settled = settleStart(held, sources);
  if (settled !== held) setHeld(settled);
  return settled;
}
