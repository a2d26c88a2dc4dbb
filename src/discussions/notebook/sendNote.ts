import { findNewer, lookUp, newestOf, sendOnce } from "@/core/app-state";
import type { ApiResult } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { noteBookType } from "@/ui-mobile/enums";
import type { NewNoteBook } from "../models";
import { NOTES_URL } from "./constants";
import type { EntryAnswer, ListAnswer } from "./lists";

/** A note or a bookmark in a lesson must not stand there twice because an answer was lost. */
export function sendNote(context: ActionContext, entry: NewNoteBook): Promise<ApiResult<EntryAnswer>> {
  const { httpApi, getState } = context;
  const { lesson_id: lessonId, course_id: courseId, notes, link } = entry;
  const isNote = entry.note_type === noteBookType.NOTES;
  const text = isNote ? notes : link;
  const post = () => httpApi.post<EntryAnswer>(NOTES_URL, entry);
  if (!text || entry.question_id) return post();
  const { lessonLevelData, courseLevelData } = getState().notesAndBookmark;
  const held = lessonId ? lessonLevelData[lessonId] : courseLevelData[courseId];
  const place = lessonId
    ? { lesson_id: lessonId }
    : { course_id: courseId, is_enrolment_required: true, page: 1 };
  return sendOnce<EntryAnswer>({
    noteKey: `notesAndBookmark:sent:${lessonId ? `lesson:${lessonId}` : `course:${courseId}`}`,
    text,
    newerThan: newestOf(held?.noteBooks.map(({ noteBookId }) => noteBookId)),
    post,
    find: async (newerThan, timeout) => {
      const query = { ...place, forceRefresh: true };
      const { records } = await lookUp<ListAnswer>(context, NOTES_URL, query, timeout);
      return findNewer(
        records,
        newerThan,
        (one) => one.note_type === entry.note_type && (isNote ? one.notes : one.link) === text,
      );
    },
  });
}
