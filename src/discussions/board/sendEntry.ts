/*
 * Sends new questions and replies in such a way that an entry which has already arrived can be
 * found again. Both functions give `sendDraft` the request itself, the ids of the entries already
 * in the state, and `readEqual`, which loads the learner's matching entries from the server.
 */
import { lookUp, sendDraft, wordsOf } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config-state";
import type { SentNote } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { entriesOf } from "@/core/utils";
import { API_URLS } from "@/courses";
import type { BoardAnswer, BoardReply, BoardsAnswer, CommentAnswer } from "./records";
import type { NewQuestion, NewReply } from "./requests";
import { subjectOf } from "./state";

/**
 * The fields that questions and replies have in common, so that `filterEqual` can compare both.
 */
interface Entry {
  user?: { id?: number } | null;
  attachment_url?: string | null;
}

/**
 * Returns the learner's own entries with the same text as `written`. Of the attachments, only their presence
 * is compared.
 */
const filterEqual = <Answer extends Entry>(
  { store }: ActionContext,
  entries: (Answer | null)[] | null | undefined,
  written: { text: string; attachment_url: string | null },
  textOf: (entry: Answer) => string | null | undefined,
) =>
  entriesOf(entries).filter(
    (entry) =>
      entry.user?.id === store.selectSharedUserId() &&
      Boolean(entry.attachment_url) === Boolean(written.attachment_url) &&
      wordsOf(textOf(entry)) === wordsOf(written.text),
  );

/**
 * Reads the configuration at each call, not when the module is loaded.
 */
export const ofSchool = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

export function sendQuestion(context: ActionContext, question: NewQuestion, note?: SentNote) {
  const { lesson_id: lessonId, post_id: postId, course_id: courseId, message: text } = question;
  const { listOf, discussionData } = context.getState().discussions;
  // The ids in the state say something about this question's list only if that list is loaded.
  // Otherwise, `known` stays undefined.
  const isHeld = listOf === subjectOf({ lessonId, postId, courseId });
  const place = postId ? { post_id: postId } : { course_id: courseId, is_enrolment_required: true };
  return sendDraft<BoardAnswer>({
    note,
    known: isHeld ? discussionData?.discussionIds : undefined,
    lessonId,
    post: () => context.httpApi.post(API_URLS.DISCUSSION_BOARD, { ...question, ...ofSchool() }),
    // Uses the lesson id that `sendDraft` passes in. If there is none, the post or course is
    // searched instead.
    readEqual: async (timeout, lesson_id) => {
      const student_id = context.store.selectSharedUserId();
      const query = { ...(lesson_id ? { lesson_id } : place), page: 1, student_id };
      const response = await lookUp<BoardsAnswer>(context, API_URLS.DISCUSSION_BOARD, query, timeout);
      return filterEqual(context, response.discussion_boards, { ...question, text }, (one) => one.message);
    },
  });
}

export function sendReply(context: ActionContext, reply: NewReply, note?: SentNote) {
  const { discussion_board_id: boardId, reply_text: text } = reply;
  const { discussionData, postId, courseId } = context.getState().discussions;
  // `courseId` is 0 after a lesson's list was fetched, so the course of the reply is used then.
  const place = postId ? { post_id: postId } : { course_id: courseId || reply.course_id };
  return sendDraft<CommentAnswer>({
    note,
    known: discussionData?.discussionDetails[boardId]?.comments.commentIds,
    post: () => context.httpApi.post(API_URLS.DISCUSSION_COMMENTS, reply),
    // Replies are read as part of their question, so the whole question is loaded.
    readEqual: async (timeout) => {
      const query = { ...place, is_enrolment_required: !postId };
      const url = `${API_URLS.DISCUSSION_BOARD}/${boardId}`;
      const response = await lookUp<BoardReply>(context, url, query, timeout);
      const { comments } = "discussion" in response ? response.discussion : response;
      return filterEqual(context, comments, { ...reply, text }, (one) => one.reply_text);
    },
  });
}
