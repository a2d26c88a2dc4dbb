import { findNewer, lookUp, type NewEntry, newestOf, sendOnce, wordsOf } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import { API_URLS } from "@/courses";
import type { BoardAnswer, BoardReply, BoardsAnswer, CommentAnswer } from "./records";
import type { NewQuestion, NewReply } from "./requests";
import { subjectOf } from "./state";

interface Entry {
  id: number;
  user?: { id?: number } | null;
  attachment_url?: string | null;
}

const findOwn = <Answer extends Entry>(
  { store }: ActionContext,
  entries: (Answer | null)[] | null | undefined,
  newerThan: number,
  written: { text: string; attachment: string | null },
  textOf: (entry: Answer) => string | null | undefined,
) =>
  findNewer(
    entries,
    newerThan,
    (entry) =>
      entry.user?.id === store.selectSharedUserId() &&
      Boolean(entry.attachment_url) === Boolean(written.attachment) &&
      wordsOf(textOf(entry)) === wordsOf(written.text),
  );

type Post<Reply> = NewEntry<Reply>["post"];

export function sendQuestion(context: ActionContext, question: NewQuestion, post: Post<BoardAnswer>) {
  const { lesson_id: lessonId, post_id: postId, course_id: courseId, message: text } = question;
  const list = context.getState().discussions.discussionData;
  const place = lessonId
    ? { lesson_id: lessonId }
    : postId
      ? { post_id: postId }
      : { course_id: courseId, is_enrolment_required: true };
  return sendOnce<BoardAnswer>({
    noteKey: `discussions:sent:${subjectOf({ lessonId, postId, courseId })}`,
    text,
    newerThan: newestOf(list?.discussionIds),
    post,
    find: async (newerThan, timeout) => {
      const query = { ...place, page: 1, student_id: context.store.selectSharedUserId() };
      const response = await lookUp<BoardsAnswer>(context, API_URLS.DISCUSSION_BOARD, query, timeout);
      const written = { text, attachment: question.attachment_url };
      return findOwn(context, response.discussion_boards, newerThan, written, ({ message }) => message);
    },
  });
}

export function sendReply(context: ActionContext, reply: NewReply, post: Post<CommentAnswer>) {
  const { discussion_board_id: boardId, reply_text: text } = reply;
  const { discussionData, postId, courseId } = context.getState().discussions;
  const place = postId ? { post_id: postId } : { course_id: courseId || reply.course_id };
  return sendOnce<CommentAnswer>({
    noteKey: `discussions:sent:${subjectOf({ boardId })}`,
    text,
    newerThan: newestOf(discussionData?.discussionDetails[boardId]?.comments.commentIds),
    post,
    find: async (newerThan, timeout) => {
      const query = { ...place, is_enrolment_required: !postId };
      const url = `${API_URLS.DISCUSSION_BOARD}/${boardId}`;
      const response = await lookUp<BoardReply>(context, url, query, timeout);
      const { comments } = "discussion" in response ? response.discussion : response;
      const written = { text, attachment: reply.attachment_url };
      return findOwn(context, comments, newerThan, written, ({ reply_text }) => reply_text);
    },
  });
}
