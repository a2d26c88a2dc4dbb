import type { AccessingLesson, LessonResumeRecord, Slides } from "@/courses";
import type { LessonStart } from "../core";

/** Data that determines where the current lesson starts. */
export interface StartSources {
  lessonId: number;
  /** What the learner has chosen to open, such as a lesson, a bookmark or a link. */
  request: AccessingLesson | null;
  /** Position at which the learner left the lesson. */
  left: LessonResumeRecord | undefined;
  slides: Slides | null;
  /** True once the positions of earlier sessions have been loaded. */
  isRestored: boolean;
}

export interface SettledStart extends Omit<StartSources, "left" | "slides"> {
  hasSlides: boolean;
  start: LessonStart;
  /** Changes when the same lesson must restart at another position. */
  turn: number;
}

const atStart: LessonStart = { initialSlideIdx: 0, initialSlideSeekPos: 0, isAutoPlay: false };

/** Returns the position at which the learner left the lesson. The slide is found by the id of its file. */
function resumeStart(left: LessonResumeRecord | undefined, slides: Slides | null): LessonStart {
  if (!left || !slides) return atStart;
  const slide = slides.slideIds.findIndex((id) => slides.slideDetails[id]?.fileId === left.serverFileId);
  const seconds = Math.floor(Number(left.link.split("?")[1]?.split(":")[2])) || 0;
  return slide < 0 ? atStart : { ...atStart, initialSlideIdx: slide, initialSlideSeekPos: seconds };
}

/**
 * The requests that the player has already handled. Each request to open a lesson is used only once, so that a lesson
 * continues where the learner left it when the player is opened again.
 */
const followed = new WeakSet<AccessingLesson>();
export const noteFollowed = (request: AccessingLesson | null) => void (request && followed.add(request));

/**
 * Whether the request is for the lesson that is shown. If the requested lesson no longer exists, the player shows a
 * different lesson, and the requested position must be ignored.
 */
const isAbout = (lessonId: number, request: AccessingLesson) =>
  !request.lessonId || request.lessonId === lessonId;

const namesPlace = ({ initialSlideIdx, initialSlideSeekPos, currentBookMarkIdTs }: AccessingLesson) =>
  Boolean(initialSlideIdx || initialSlideSeekPos || currentBookMarkIdTs);

/**
 * Determines where the lesson starts. The result changes when the learner opens another lesson or requests another
 * position, and when missing data has loaded. It doesn't change during playback.
 */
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
