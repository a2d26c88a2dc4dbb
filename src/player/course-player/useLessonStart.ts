import { useState } from "react";
import { useStore } from "@/core/store";
import type { LessonResumeRecord, Slides } from "@/courses";
import type { LessonStart } from "../core";

/** Where a lesson was left, by the file that was played. */
export function resumeStart(record: LessonResumeRecord | undefined, slides: Slides | null): LessonStart {
  const atStart = { initialSlideIdx: 0, initialSlideSeekPos: 0, isAutoPlay: false };
  if (!record || !slides) return atStart;
  const slide = slides.slideIds.findIndex((id) => slides.slideDetails[id]?.fileId === record.serverFileId);
  const seconds = Math.floor(Number(record.link.split("?")[1]?.split(":")[2])) || 0;
  return slide < 0 ? atStart : { ...atStart, initialSlideIdx: slide, initialSlideSeekPos: seconds };
}

/**
 * Where the lesson in view starts: at the place that somebody asked for, else where it was left. It is settled once for
 * a lesson and for each such wish; what is played meanwhile never sends the player back.
 */
export function useLessonStart(currentBookMarkIdTs?: number): LessonStart {
  const store = useStore(
    "selectCurrentLessonId",
    "selectCurrentLessonSlides",
    "selectInitialSlideIndexForPayer",
    "selectInitialSlideSeekPosForPayer",
    "selectIsAutoPlayEnabledForLesson",
    "selectResumeMediaCurrentLessonPosition",
    "selectResumeMediaCacheRestoreState",
  );
  const initialSlideIdx = store.initialSlideIndexForPayer || 0;
  const initialSlideSeekPos = store.initialSlideSeekPosForPayer || 0;
  const isStartAskedFor = Boolean(initialSlideIdx || initialSlideSeekPos || currentBookMarkIdTs);
  const asked = {
    initialSlideIdx,
    initialSlideSeekPos,
    isStartAskedFor,
    isAutoPlay: Boolean(store.isAutoPlayEnabledForLesson),
  };
  const key = [
    store.currentLessonId,
    initialSlideIdx,
    initialSlideSeekPos,
    currentBookMarkIdTs,
    store.resumeMediaCacheRestoreState,
    Boolean(store.currentLessonSlides),
  ].join();
  const read = () =>
    isStartAskedFor
      ? asked
      : {
          ...resumeStart(store.resumeMediaCurrentLessonPosition, store.currentLessonSlides),
          isAutoPlay: asked.isAutoPlay,
        };
  const [held, setHeld] = useState(() => ({ key, start: read() as LessonStart }));
  if (held.key === key) return held.start;
  const start = read();
  setHeld({ key, start });
  return start;
}
