interface Section {
  sectionTitle?: string | null;
  lessonIds?: readonly number[] | null;
}

interface Lesson {
  sectionId: number;
  lessonTitle?: string | null;
  lessonThumbnailSrc?: string | null;
}

/** The part of a course that its syllabus needs. */
export interface SyllabusCourse {
  sections?: {
    sectionIds: readonly number[];
    sectionDetails: Readonly<Record<number, Section | undefined>>;
  } | null;
  lessons?: { lessonDetails: Readonly<Record<number, Lesson | undefined>> } | null;
}

export interface SyllabusRow {
  /** Id of the lesson. */
  id: number;
  /** Whether this is the first lesson of its section. */
  isFirstItem: boolean;
}

/** All lessons of a course in the order of its syllabus. */
export const syllabusRows = ({ sections }: SyllabusCourse): SyllabusRow[] =>
  (sections?.sectionIds ?? []).flatMap((sectionId) =>
    (sections?.sectionDetails[sectionId]?.lessonIds ?? []).map((id, place) => ({
      id,
      isFirstItem: place === 0,
    })),
  );
