import { useAppStore } from "@/core/store";
import { encodeServerData, writeTyped } from "@/core/utils";
import type { Outcome } from "@/ui-mobile/calls";
import { noteBookType } from "@/ui-mobile/enums";
import { productType } from "./constants";
import { type LessonPlace, placeInView } from "./lessonPlace";
import { bookmarkLinkOf } from "./position";

const noPosition = { currentSlide: 0, currentVideoTime: 0 };

export interface NoteKey {
  id: number;
  tag?: string;
}

/** What the learner writes about the course or, with a place, about a second or page of a lesson. */
export function useNoteWrites() {
  const app = useAppStore();
  const create = (text: string, tag?: string, place?: LessonPlace): Outcome => {
    const about = place ?? placeInView(app, () => noPosition);
    const lesson = { lesson_id: about.lessonId, section_id: about.sectionId };
    const path = ["/learn", app.selectCurrentCourseSeoTitle(), lesson.section_id, lesson.lesson_id].join("/");
    const second = place ? `?link:${bookmarkLinkOf(place.position)}` : "";
    return app.doAddNoteBook(
      {
        course_id: app.selectCurrentCourseId(),
        note_type: noteBookType.NOTES,
        product_type: productType.LESSON,
        link: `${path}${second}`,
        notes: encodeServerData(writeTyped(text)),
        tag: tag || (about.title ?? ""),
        content_type: about.lessonType,
        ...(place && lesson),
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
