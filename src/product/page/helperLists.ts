import { twoDigits } from "@/core/utils";
import type { CourseDetails, Lesson, Lessons, ProductSummary, Sections } from "@/courses";
import type { DescriptionWord, SectionLessonRow, TaggedLessonGroup } from "./model";

/** The courses, tests, test series and messenger groups of a bundle, in the bundle's order. */
export function membersOf(members?: CourseDetails["bundleCourses"] | null): ProductSummary[] {
  if (!members) return [];
  const known: Record<number, ProductSummary> = {
    ...members.courses?.coursesDetails,
    ...members.test?.testsDetails,
    ...members.testSeries?.testSeriesDetails,
    ...members.telegrams?.telegramsDetails,
  };
  return members.allBundleCoursesIds.flatMap((id) => known[id] ?? []);
}

export const taggedLessons = (lessons?: Lesson[] | null) => lessons?.filter(({ lessonTag }) => lessonTag);

/** Groups consecutive lessons with the same tag. Lessons without a tag come last. */
export function taggedGroups(lessons?: Lesson[] | null): TaggedLessonGroup[] {
  const groups: TaggedLessonGroup[] = [];
  for (const lesson of taggedLessons(lessons) ?? []) {
    const last = groups.at(-1);
    if (last?.title === lesson.lessonTag) last.data.push(lesson);
    else groups.push({ title: lesson.lessonTag, data: [lesson] });
  }
  const others = lessons?.filter(({ lessonTag }) => !lessonTag) ?? [];
  return others.length ? [...groups, { title: "", data: others }] : groups;
}

/** One row for each section. The lessons of the open section follow its row. */
export function rowsOf(sections: Sections | null, lessons: Lessons | null, openId: number | null) {
  const lessonRows = (sectionId: number): SectionLessonRow[] =>
    (lessons?.lessonIds ?? []).flatMap((id, dataId) => {
      const lesson = lessons?.lessonDetails[id];
      const isShown = lesson && lesson.sectionId === sectionId && !lesson.isHidden;
      return isShown ? { type: 1, id, dataId, parentId: sectionId } : [];
    });
  const data = !(sections && lessons)
    ? []
    : sections.sectionIds.flatMap((id, dataId): SectionLessonRow[] => [
        { type: 0, id, dataId, parentId: 0, sectionIndex: twoDigits(dataId + 1) },
        ...(id === openId ? lessonRows(id) : []),
      ]);
  return { data, listScrollIdx: 0 as const, stickyHeaderIndices: [] as number[] };
}

const LINK =
  /(?:https?:\/\/|www\.)(?:\([-\w+&@#/%=~|$?!:,.]*\)|[-\w+&@#/%=~|$?!:,.])*(?:\([-\w+&@#/%=~|$?!:,.]*\)|[\w+&@#/%=~|$])/i;

/** Splits a text into words, and tells which of them contain a link. */
export const linksIn = (text?: string | null): DescriptionWord[] =>
  text ? text.split(/[\s|]+/).map((value) => ({ isLink: LINK.test(value), value })) : [];
