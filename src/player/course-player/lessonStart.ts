import type { AccessingLesson, LessonResumeRecord, Slides } from "@/courses";
import type { LessonStart } from "../core";

/** What tells where the lesson in view starts. */
export interface StartSources {
  lessonId: number;
  /** How the lesson was opened. */
  request: AccessingLesson | null;
  /** Where it was left. */
  left: LessonResumeRecord | undefined;
  slides: Slides | null;
  /** Positions of earlier days have been read. */
  isRestored: boolean;
}

export interface SettledStart extends Omit<StartSources, "left" | "slides"> {
  hasSlides: boolean;
  start: LessonStart;
  /** Another number starts the same lesson anew. */
  turn: number;
}

const atStart: LessonStart = { initialSlideIdx: 0, initialSlideSeekPos: 0, isAutoPlay: false };

/** Where a lesson was left, by the file that was played. */
function resumeStart(left: LessonResumeRecord | undefined, slides: Slides | null): LessonStart {
  if (!left || !slides) return atStart;
  const slide = slides.slideIds.findIndex((id) => slides.slideDetails[id]?.fileId === left.serverFileId);
  const seconds = Math.floor(Number(left.link.split("?")[1]?.split(":")[2])) || 0;
  return slide < 0 ? atStart : { ...atStart, initialSlideIdx: slide, initialSlideSeekPos: seconds };
}

/**
 * Requests that a player has followed. Each leads to its place once: a lesson that is left and opened again goes on where
 * it was left.
 */
const followed = new WeakSet<AccessingLesson>();
export const noteFollowed = (request: AccessingLesson | null) => void (request && followed.add(request));

/** Of a lesson that the school has taken away, another one stands in view. */
const isAbout = (lessonId: number, request: AccessingLesson) =>
  !request.lessonId || request.lessonId === lessonId;

const namesPlace = ({ initialSlideIdx, initialSlideSeekPos, currentBookMarkIdTs }: AccessingLesson) =>
  Boolean(initialSlideIdx || initialSlideSeekPos || currentBookMarkIdTs);

/** The start that holds: it is settled for each lesson and each place asked for, whatever is played meanwhile. */
export function settleStart(held: SettledStart | undefined, sources: StartSources): SettledStart {
  const { lessonId, request, left, slides, isRestored } = sources;
  const news = request && request !== held?.request && !followed.has(request) ? request : null;
  const wish = news && isAbout(lessonId, news) && namesPlace(news) ? news : null;
  const settled = { lessonId, request, isRestored, hasSlides: Boolean(slides) };
  if (held?.lessonId === lessonId && !wish) {
    const knowsMore = held.isRestored !== isRestored || held.hasSlides !== settled.hasSlides;
    if (held.start.isStartAskedFor || !knowsMore)
      return held.request === request ? held : { ...held, request };
  }
  const { initialSlideIdx = 0, initialSlideSeekPos = 0 } = wish ?? {};
  const place = wish
    ? { initialSlideIdx, initialSlideSeekPos, isStartAskedFor: true }
    : resumeStart(left, slides);
  const start = { ...place, isAutoPlay: Boolean(news?.isAutoPlay) };
  return { ...settled, start, turn: (held?.turn ?? 0) + (wish ? 1 : 0) };
}
