import { lookUp, sendDraft, sendOnce } from "@/core/app-state";
import { noteBookType } from "@/core/enums";
import type { ApiResult } from "@/core/http";
import { noteAt, type SentNote } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { entriesOf } from "@/core/utils";
import type { NewNoteBook } from "../models";
import { NOTES_URL } from "./constants";
import type { EntryAnswer, ListAnswer } from "./lists";

/** Posts a note or a bookmark. A retry after a lost response doesn't create a duplicate. */
export function sendNote(
  context: ActionContext,
  entry: NewNoteBook,
  note?: SentNote,
): Promise<ApiResult<EntryAnswer>> {
  const { httpApi, getState } = context;
  const { lesson_id: lessonId, course_id: courseId, notes, link } = entry;
  const post = () => httpApi.post<EntryAnswer>(NOTES_URL, entry);
  const readEqual = async (timeout?: number, lesson_id?: number) => {
    const place = lesson_id ? { lesson_id } : { course_id: courseId, is_enrolment_required: true, page: 1 };
    const query = { ...place, forceRefresh: true };
    const { records } = await lookUp<ListAnswer>(context, NOTES_URL, query, timeout);
    const isNote = entry.note_type === noteBookType.NOTES;
    return entriesOf(records).filter(
      (one) => one.note_type === entry.note_type && (isNote ? one.notes === notes : one.link === link),
    );
  };
  // If the response was lost, the bookmark is looked up on the server. A position in a lesson has at most one bookmark,
  // so a bookmark found at this position is the one that was sent.
  if (entry.note_type === noteBookType.BOOKMARK)
    return sendOnce({
      note: noteAt(`notesAndBookmark:sent:${lessonId}:${link}`),
      post,
      find: async (_, timeout) => (await readEqual(timeout, lessonId))[0],
    });
  const { lessonLevelData, courseLevelData } = getState().notesAndBookmark;
  const held = lessonId ? lessonLevelData[lessonId] : courseLevelData[courseId];
  const known = held?.lastFetchTime ? held.noteBooks.map(({ noteBookId }) => noteBookId) : undefined;
  return sendDraft({ note, known, lessonId, post, readEqual });
}
