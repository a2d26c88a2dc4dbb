/*
 * Computes the next state of the loaded questions after something was added, edited, deleted or
 * liked, without modifying the objects it is given. Questions and replies are both kept as details
 * by id plus a list of ids for the order, so adding and removing have to update the two together.
 * Changes inside a question go through `changeBoard`, and those to its replies through
 * `changeComments` on top of it.
 */
import { likeContentTypes } from "@/core/constants";
import { pageAfterRemoval, s3ToCdnUrlConverter } from "@/core/utils";
import type { Comments, DiscussionDetails, Discussiondata, LikeStats } from "../models";
import { type BoardAnswer, type CommentAnswer, type LikeChange, toComment, toDiscussion } from "./records";

type Held = Discussiondata | null;

/** Applies a change to the question with the given id. Does nothing if the question isn't loaded. */
function changeBoard(
  held: Held,
  id: number,
  change: (board: DiscussionDetails) => Partial<DiscussionDetails>,
): Held {
  const board = held?.discussionDetails[id];
  if (!held || !board) return held;
  // Copies only the path to the changed question. The other questions keep their identity.
  return {
    ...held,
    discussionDetails: { ...held.discussionDetails, [id]: { ...board, ...change(board) } },
  };
}

/**
 * If `change` returns the same comments, they keep their identity, although the question around
 * them is copied.
 */
const changeComments = (held: Held, id: number, change: (comments: Comments) => Comments): Held =>
  changeBoard(held, id, ({ comments }) => ({ comments: change(comments) }));

/**
 * Object keys are strings, so both sides are converted before they are compared. An id that
 * arrives as the string "12" therefore still matches 12.
 */
const without = <Item>(items: Record<number, Item>, id: number) =>
  Object.fromEntries(Object.entries(items).filter(([key]) => Number(key) !== Number(id))) as typeof items;
const withoutId = (ids: number[], id: number) => ids.filter((one) => one !== Number(id));

/**
 * Without a loaded list there is nothing to add to, and a question that is already there isn't
 * added twice. If the list was empty, the new question makes up its one page; otherwise the number
 * of pages stays.
 */
export function addNewDiscussion(held: Held, answer: BoardAnswer): Held {
  if (!held || held.discussionDetails[answer.id]) return held;
  return {
    ...held,
    discussionDetails: { ...held.discussionDetails, [answer.id]: toDiscussion(answer) },
    discussionIds: [answer.id, ...held.discussionIds],
    totalPages: held.discussionIds.length ? held.totalPages : 1,
  };
}

/**
 * Takes only the text and the attachment from the answer, so the replies and likes already loaded
 * stay.
 */
export const editQuestion = (held: Held, answer: BoardAnswer): Held =>
  changeBoard(held, answer.id, () => ({
    discussionText: s3ToCdnUrlConverter(answer.message) ?? "",
    attachmentUrl: s3ToCdnUrlConverter(answer.attachment_url) ?? null,
  }));

/**
 * The id has to leave the details and the order together, because the list looks up the details of
 * each id in the order.
 */
export const deleteDiscussion = (held: Held, id: number): Held =>
  held && {
    ...held,
    discussionDetails: without(held.discussionDetails, id),
    discussionIds: withoutId(held.discussionIds, id),
    currentPage: pageAfterRemoval(held.currentPage, held.totalPages),
  };

/**
 * A reply that is already loaded is left alone, so a repeated answer neither duplicates its id nor
 * resets its likes. A new one goes first.
 */
export const addComment = (held: Held, answer: CommentAnswer): Held =>
  changeComments(held, answer.discussion_board_id, (comments) =>
    comments.commentDetails[answer.id]
      ? comments
      : {
          commentDetails: { ...comments.commentDetails, [answer.id]: toComment(answer) },
          commentIds: [answer.id, ...comments.commentIds],
        },
  );

export const editComment = (held: Held, answer: CommentAnswer): Held =>
  changeComments(held, answer.discussion_board_id, (comments) => {
    const reply = comments.commentDetails[answer.id];
    if (!reply) return comments;
    // The rest of the answer is dropped, so the reply keeps its author and its like as they were
    // loaded.
    const { replyText, attachmentUrl } = toComment(answer);
    return {
      ...comments,
      commentDetails: { ...comments.commentDetails, [answer.id]: { ...reply, replyText, attachmentUrl } },
    };
  });

/**
 * The response to a deletion may be empty and not name the question, so all loaded questions are searched for the
 * deleted reply.
 */
export function deleteComment(held: Held, id: number): Held {
  // Without loaded data this is an empty array, so no question is found and `held` is returned as
  // it is.
  const boards = Object.values(held?.discussionDetails ?? {});
  const board = boards.find(({ comments }) => comments.commentDetails[id]);
  if (!board) return held;
  return changeComments(held, board.discussionId, ({ commentDetails, commentIds }) => ({
    commentDetails: without(commentDetails, id),
    commentIds: withoutId(commentIds, id),
  }));
}

/**
 * Sets or removes the learner's like. The like count only changes if `isLiked` changes, so that a repeated like isn't
 * counted twice.
 */
function setLike<Entry extends { isLiked: boolean; likeCount: number; studentLike: LikeStats }>(
  entry: Entry,
  contentId: number,
  likeId = 0,
): Entry {
  const isLiked = Boolean(likeId);
  // Is 1, 0 or -1. For an entry with 4 likes that isn't liked yet, like 55 gives 1 - 0 = 1 and a
  // count of 5. The same like again gives 1 - 1 = 0, and its removal 0 - 1 = -1, back to 4.
  const moved = Number(isLiked) - Number(entry.isLiked);
  return {
    ...entry,
    isLiked,
    likeCount: Math.max(0, entry.likeCount + moved),
    studentLike: { contentId: isLiked ? contentId : 0, id: likeId, userId: 0 },
  };
}

/**
 * `contentId` is the question's id for a like on a question and otherwise the reply's id, so a
 * like on a reply also needs `discussionId` to find its question. A missing or zero `likeId`
 * removes the like.
 */
export function updateLikeIdForDiscussion(held: Held, change: LikeChange): Held {
  const { contentId, discussionId = 0, likeId } = change;
  if (change.contentType === likeContentTypes.DISCUSSION_BOARD)
    return changeBoard(held, contentId, (board) => setLike(board, contentId, likeId));
  return changeComments(held, discussionId, (comments) => {
    const reply = comments.commentDetails[contentId];
    if (!reply) return comments;
    const changed = { ...comments.commentDetails, [contentId]: setLike(reply, contentId, likeId) };
    return { ...comments, commentDetails: changed };
  });
}
