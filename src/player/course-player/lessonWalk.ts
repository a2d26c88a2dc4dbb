import { EnrollmentState, SequentialPath } from "@/core/enums";
import type { Lesson, Lessons, Sections } from "@/courses";

/** Data that determines the order of the lessons. */
export interface Walk {
  sections: Sections;
  lessons: Lessons | null;
  isSequential: boolean;
  enrollmentState: EnrollmentState;
}

export interface Place {
  sectionId: number;
  lessonId: number;
}

const lessonsOf = ({ sections }: Walk, at: number) =>
  sections.sectionDetails[sections.sectionIds[at]]?.lessonIds ?? [];

/** All lessons of the course, in the order of the syllabus. */
const orderOf = (walk: Walk): Lesson[] =>
  walk.sections.sectionIds.flatMap((_, at) =>
    lessonsOf(walk, at).flatMap((id) => walk.lessons?.lessonDetails[id] ?? []),
  );

/** In sequential courses, learners who are enrolled but haven't bought the course can open only the trial lessons. */
const walksTrials = ({ isSequential, enrollmentState }: Walk) =>
  isSequential && enrollmentState === EnrollmentState.ENROLLED;

function neighbour(walk: Walk, lessonId: number, step: 1 | -1): Place | undefined {
  const { sections } = walk;
  const at = sections.sectionIds.findIndex((id) => sections.sectionDetails[id]?.lessonIds.includes(lessonId));
  if (at < 0) return undefined;
  const own = lessonsOf(walk, at);
  const place = own.indexOf(lessonId) + step;
  if (own[place] !== undefined) return { sectionId: sections.sectionIds[at], lessonId: own[place] };
  const beside = lessonsOf(walk, at + step).at(step === 1 ? 0 : -1);
  return beside === undefined ? undefined : { sectionId: sections.sectionIds[at + step], lessonId: beside };
}

/**
 * Finds the next lesson by the id of the given lesson alone, because the current section in the store may be outdated.
 */
export function nextLesson(walk: Walk, lessonId: number): Place | undefined {
  if (!walksTrials(walk)) return neighbour(walk, lessonId, 1);
  const order = orderOf(walk);
  const from = order.findIndex(({ id }) => id === lessonId);
  const next = order.slice(from + 1).find(({ isTrialLesson }) => isTrialLesson);
  return next && { sectionId: next.sectionId, lessonId: next.id };
}

export const previousLesson = (walk: Walk, lessonId: number): Place | undefined =>
  neighbour(walk, lessonId, -1);

/**
 * In a sequential course, returns the lesson that must be completed before the given lesson. For learners who haven't
 * bought the course, this is the previous trial lesson, because they can only open trial lessons.
 */
function lessonBefore(walk: Walk, lessonId: number): Lesson | undefined {
  const order = orderOf(walk);
  const at = order.findIndex(({ id }) => id === lessonId);
  const before = order.slice(0, Math.max(at, 0));
  const isAmongTrials = walksTrials(walk) && order[at]?.isTrialLesson;
  return isAmongTrials ? before.findLast(({ isTrialLesson }) => isTrialLesson) : before.at(-1);
}

export function lessonToDoFirst(walk: Walk, lessonId: number): Place | undefined {
  const lesson = lessonBefore(walk, lessonId);
  return lesson && { sectionId: lesson.sectionId, lessonId: lesson.id };
}

/** The lesson or section that must be completed before the given lesson, in the format of the server's API. */
export function previousUnit(walk: Walk, pathType: SequentialPath | null, lessonId: number) {
  if (pathType === SequentialPath.SECTION) {
    const { sectionIds } = walk.sections;
    const section = sectionIds.indexOf(walk.lessons?.lessonDetails[lessonId]?.sectionId ?? 0);
    return { pathType, previousId: sectionIds[section - 1] ?? null };
  }
  if (pathType !== SequentialPath.LESSON) return undefined;
  return { pathType, previousId: lessonBefore(walk, lessonId)?.id ?? null };
}
