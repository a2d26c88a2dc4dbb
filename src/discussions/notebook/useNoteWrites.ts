/*
 * Turns typed notes into the store's add and edit requests. `create` reads the course and lesson
 * from the store when it is called, so a note belongs to whatever is open at that moment. `edit`
 * gets an id and looks up the old text in the notes that are already loaded.
 */
import { noteBookType } from "@/core/enums";
import type { SentNote } from "@/core/storage";
import { useAppStore } from "@/core/store";
import { encodeServerData, writeTyped } from "@/core/utils";
import type { SendResult } from "@/ui-mobile/calls";
import { productType } from "./constants";
import { bookmarkLinkOf, type LessonPosition } from "./position";

interface WrittenNote {
  text: string;
  tag?: string;
  /** Undefined for a note about the whole course. */
  position?: LessonPosition;
}

interface NoteKey {
  id: number;
  tag?: string;
}

/** Creates and edits notes about the course, or about a position in the current lesson. */
export function useNoteWrites() {
  const app = useAppStore();
  const create = ({ text, tag, position }: WrittenNote, note?: SentNote): SendResult => {
    // Sent as separate fields only if there is a position. A note about the whole course omits
    // them, although its link still contains both ids.
    const lesson = { lesson_id: app.selectCurrentLessonId(), section_id: app.selectCurrentCourseSectionId() };
    // With the title `algebra`, section 5 and lesson 12 this gives `/learn/algebra/5/12`.
    const path = ["/learn", app.selectCurrentCourseSeoTitle(), lesson.section_id, lesson.lesson_id].join("/");
    const second = position ? `?link:${bookmarkLinkOf(position)}` : "";
    return app.doAddNoteBook(
      {
        course_id: app.selectCurrentCourseId(),
        note_type: noteBookType.NOTES,
        product_type: productType.LESSON,
        link: `${path}${second}`,
        notes: encodeServerData(writeTyped(text)),
        tag: tag || app.selectCurrentLessonTitle() || "",
        content_type: app.selectCurrentLessonDetails()?.lessonType,
        ...(position && lesson),
      },
      Date.now(),
      note,
    );
  };
  const edit = (text: string, { id, tag }: NoteKey): SendResult => {
    const lists = [app.selectCurrentLessonNoteBookData(), app.selectCurrentCourseNoteBookData()];
    // The lesson's list is searched first. If the note is in neither list, `before` is undefined
    // and `writeTyped` gets no earlier text.
    const before = lists.flatMap((list) => list?.noteBooks ?? []).find(({ noteBookId }) => noteBookId === id);
    const notes = writeTyped(text, before?.notesText);
    return app.doEditNoteBook(
      { data: { notes, tag: tag || app.selectCurrentLessonTitle() || "" }, notesId: id },
      Date.now(),
    );
  };
  return { create, edit };
}
