import { useAppStore } from "@/core/store";
import { encodeServerData, writeTyped } from "@/core/utils";
import type { Outcome } from "@/ui-mobile/calls";
import { noteBookType } from "@/ui-mobile/enums";
import { productType } from "./constants";
import { bookmarkLinkOf, type LessonPosition } from "./position";

export interface NoteKey {
  id: number;
  tag?: string;
}

/** What the learner writes about the course or, with a position, about the second or page in view. */
export function useNoteWrites(getCurrentPosition?: () => LessonPosition) {
  const app = useAppStore();
  const ofLesson = () => ({
    lesson_id: app.selectCurrentLessonId(),
    section_id: app.selectCurrentCourseSectionId(),
  });
  const create = (text: string, tag?: string): Outcome => {
    const lesson = ofLesson();
    const path = ["/learn", app.selectCurrentCourseSeoTitle(), lesson.section_id, lesson.lesson_id].join("/");
    const place = getCurrentPosition ? `?link:${bookmarkLinkOf(getCurrentPosition())}` : "";
    return app.doAddNoteBook(
      {
        course_id: app.selectCurrentCourseId(),
        note_type: noteBookType.NOTES,
        product_type: productType.LESSON,
        link: `${path}${place}`,
        notes: encodeServerData(writeTyped(text)),
        tag: tag || (app.selectCurrentLessonTitle() ?? ""),
        content_type: app.selectCurrentLessonDetails()?.lessonType,
        ...(getCurrentPosition && lesson),
      },
      Date.now(),
    );
  };
  const edit = (text: string, { id, tag }: NoteKey): Outcome => {
    const lists = [app.selectCurrentLessonNoteBookData(), app.selectCurrentCourseNoteBookData()];
    const before = lists.flatMap((list) => list?.noteBooks ?? []).find(({ noteBookId }) => noteBookId === id);
    const notes = writeTyped(text, before?.notesText);
    return app.doEditNoteBook(
      { data: { notes, tag: tag || app.selectCurrentLessonTitle() || "" }, notesId: id },
      Date.now(),
    );
  };
  return { create, edit };
}
