import { SyllabusListDataType, syllabusHeights } from "@/core/enums";
import type { Lessons, Sections } from "@/courses";

const { SECTION_DATA, LESSON_DATA } = SyllabusListDataType;
const { SECTION_HEIGHT, LESSON_HEIGHT } = syllabusHeights;

export interface SyllabusRow {
  type: SyllabusListDataType;
  id: number;
  /** Index of a section among all sections, or of a lesson among all lessons. */
  idx: number;
  /** Id of the section that contains the lesson. */
  parentId: number;
  indexInList: number;
  /** Distance between the row and the top of the list. */
  itemOffset: number;
}

export interface SyllabusData {
  data: SyllabusRow[];
  /** Index of the row to scroll to. */
  listScrollIdx: number;
  height: number;
}

/**
 * Returns the rows of all sections, and of the lessons in the open section. Row heights are fixed, so nothing needs to
 * be measured.
 */
export function constructSyllabusData(
  sections: Sections | null,
  lessons: Lessons | null,
  openSection: number,
  currentLesson: number,
): SyllabusData {
  const data: SyllabusRow[] = [];
  let listScrollIdx = 0;
  let height = 0;
  const add = (row: Omit<SyllabusRow, "indexInList" | "itemOffset">) => {
    data.push({ ...row, indexInList: data.length, itemOffset: height });
    height += row.type === SECTION_DATA ? SECTION_HEIGHT : LESSON_HEIGHT;
  };
  for (const [place, id] of (lessons ? (sections?.sectionIds ?? []) : []).entries()) {
    if (id === openSection) listScrollIdx = data.length;
    add({ type: SECTION_DATA, id, idx: place, parentId: 0 });
    if (id !== openSection) continue;
    for (const [idx, lessonId] of (lessons?.lessonIds ?? []).entries()) {
      const lesson = lessons?.lessonDetails[lessonId];
      if (lesson?.sectionId !== id || lesson.isHidden) continue;
      if (lessonId === currentLesson) listScrollIdx = data.length;
      add({ type: LESSON_DATA, id: lessonId, idx, parentId: id });
    }
  }
  return { data, listScrollIdx, height: Math.ceil(height) };
}
