import type { LikeContentType } from "@/core/constants";
import { entriesOf, s3ToCdnUrlConverter } from "@/core/utils";
import { enrollmentOf, type StudentAnswer } from "../enrollment";
import type { CommentDetails, Comments, DiscussionDetails, Discussiondata, LikeStats } from "../models";

interface EntryAnswer {
  id: number;
  attachment_url?: string | null;
  created_at: string;
  like_count?: number | null;
  student_like?: { id?: number; content_id?: number; user_id?: number } | null;
  user?: { id?: number; name?: string; role_id?: number; profile_photo_file_name?: string | null } | null;
}

/** A reply as the school's server sends it. */
export interface CommentAnswer extends EntryAnswer {
  discussion_board_id: number;
  reply_text?: string | null;
}

/** A question as the school's server sends it. */
export interface BoardAnswer extends EntryAnswer {
  comments?: CommentAnswer[] | null;
  course_id?: number | null;
  lesson_id?: number | null;
  post_id?: number | null;
  discussion_link?: string | null;
  message?: string | null;
  tag?: string | null;
  title?: string | null;
  product_title?: string | null;
  community_slug?: string | null;
  community_id?: number | null;
}

export interface BoardsAnswer extends StudentAnswer {
  discussion_boards?: (BoardAnswer | null)[] | null;
  current_page?: number;
  total_pages?: number;
  url_token?: string | null;
}

/**
 * Response with a single question. The question may be wrapped in an object that also contains the learner's enrolment.
 */
export type BoardReply = BoardAnswer | (StudentAnswer & { discussion: BoardAnswer });

const toLike = (like: EntryAnswer["student_like"]): LikeStats => ({
  contentId: like?.content_id ?? 0,
  id: like?.id ?? 0,
  userId: like?.user_id ?? 0,
});

const toEntry = (entry: EntryAnswer) => ({
  attachmentUrl: s3ToCdnUrlConverter(entry.attachment_url) ?? null,
  createdAt: entry.created_at,
  likeCount: entry.like_count ?? 0,
  studentLike: toLike(entry.student_like),
  isLiked: Boolean(entry.student_like?.id),
  userInfo: {
    userId: entry.user?.id,
    userName: entry.user?.name,
    userRole: entry.user?.role_id,
    profilePhotoUrl: entry.user?.profile_photo_file_name,
  },
});

export const toComment = (reply: CommentAnswer): CommentDetails => ({
  ...toEntry(reply),
  commentId: reply.id,
  discussionId: reply.discussion_board_id,
  replyText: s3ToCdnUrlConverter(reply.reply_text) ?? "",
});

const byId = <Answer extends { id: number }, Item>(answers: Answer[], read: (answer: Answer) => Item) =>
  Object.fromEntries(answers.map((answer) => [answer.id, read(answer)])) as Record<number, Item>;

const idsOf = (answers: { id: number }[]) => [...new Set(answers.map(({ id }) => id))];

export const setComments = (replies: CommentAnswer[] | null | undefined): Comments => ({
  commentDetails: byId(entriesOf(replies), toComment),
  commentIds: idsOf(entriesOf(replies)),
});

export const toDiscussion = (board: BoardAnswer): DiscussionDetails => ({
  ...toEntry(board),
  comments: setComments(board.comments),
  courseId: board.course_id ?? null,
  lessonId: board.lesson_id ?? null,
  postId: board.post_id ?? null,
  lessonLink: board.discussion_link ?? null,
  discussionId: board.id,
  discussionText: s3ToCdnUrlConverter(board.message) ?? "",
  discussionTag: board.tag ?? null,
  discussionTitle: board.title ?? null,
  productTitle: board.product_title ?? null,
  communitySlug: board.community_slug,
  communityId: board.community_id,
});

/**
 * Stores a page of questions. Page 1 replaces the list, and further pages are appended. With `isFurther`,
 * page 1 is appended, too. This is needed after a deletion, because a question from page 2 has then moved to
 * page 1.
 */
export function setQuestionPage(
  held: Discussiondata | null,
  answer: BoardsAnswer,
  isFurther: boolean,
): Discussiondata {
  const boards = entriesOf(answer.discussion_boards);
  const details = byId(boards, toDiscussion);
  const currentPage = answer.current_page ?? 0;
  const enrollmentType = enrollmentOf(answer);
  if ((currentPage === 1 && !isFurther) || !held)
    return {
      discussionDetails: details,
      discussionIds: idsOf(boards),
      currentPage,
      totalPages: answer.total_pages ?? 1,
      enrollmentType,
    };
  return {
    ...held,
    discussionDetails: { ...held.discussionDetails, ...details },
    // New questions push older ones onto the next page, so this page may contain questions that are already in the
    // list.
    discussionIds: [...new Set([...held.discussionIds, ...idsOf(boards)])],
    currentPage,
    enrollmentType,
  };
}

/**
 * Stores a question that was fetched alone, for the page that shows only this question. If the loaded list
 * doesn't contain the question, the list is emptied, and is fetched again when it is next shown.
 */
export function setBoard(held: Discussiondata | null, answer: BoardReply): Discussiondata {
  const board = toDiscussion("discussion" in answer ? answer.discussion : answer);
  const own = { [board.discussionId]: board };
  if (held?.discussionDetails[board.discussionId])
    return { ...held, discussionDetails: { ...held.discussionDetails, ...own } };
  return {
    discussionDetails: own,
    discussionIds: [],
    currentPage: 0,
    totalPages: held?.totalPages ?? 1,
    enrollmentType: enrollmentOf("discussion" in answer ? answer : {}),
  };
}

export interface LikeChange {
  contentType: LikeContentType;
  contentId: number;
  /** Id of the question to which a liked reply belongs. */
  discussionId?: number;
  /** Id of the new like, or undefined if a like was removed. */
  likeId?: number;
}
