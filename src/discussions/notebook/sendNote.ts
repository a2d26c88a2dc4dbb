import { sendOnce } from "@/core/app-state";
import type { ApiResult } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { noteBookType } from "@/ui-mobile/enums";
import type { NewNoteBook } from "../models";
import { NOTES_URL } from "./constants";
import type { EntryAnswer, ListAnswer } from "./lists";

/** A note must not stand there twice because an answer was lost. */
export function sendNote(context: ActionContext, entry: NewNoteBook): Promise<ApiResult<EntryAnswer>> {
  const { httpApi, getState } = context;
  const { lesson_id: lessonId, course_id: courseId, notes } = entry;
  const post = () => httpApi.post<EntryAnswer>(NOTES_URL, entry);
  if (entry.note_type !== noteBookType.NOTES || !notes) return post();
  const { lessonLevelData, courseLevelData } = getState().notesAndBookmark;
  const held = lessonId ? lessonLevelData[lessonId] : courseLevelData[courseId];
  const place = lessonId
    ? { lesson_id: lessonId }
    : { course_id: courseId, is_enrolment_required: true, page: 1 };
  return sendOnce<EntryAnswer>({
    noteKey: `notesAndBookmark:sent:${lessonId ? `lesson:${lessonId}` : `course:${courseId}`}`,
    text: notes,
    newestId: Math.max(0, ...(held?.noteBooks ?? []).map(({ noteBookId }) => noteBookId)),
    post,
    find: async (newerThan, timeout) => {
      const query = { ...place, forceRefresh: true };
      const rest = [undefined, undefined, undefined, true, timeout] as const;
      const { response } = await httpApi.get<ListAnswer>(NOTES_URL, query, ...rest);
      return response.records?.find((one) => one.id > newerThan && one.notes === notes);
    },
  });
}
