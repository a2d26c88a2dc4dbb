/*
 * Turns a tap on a like button into a call that adds or removes the like, depending on whether the
 * loaded entry is liked. Entries that aren't loaded give false without a call.
 */
import { likeContentTypes } from "@/core/constants";
import type { AppStore } from "@/core/store";

const { DISCUSSION_BOARD, COMMENT } = likeContentTypes;

/** Actions for the like buttons of questions and replies. They resolve to true if the server accepted the change. */
export const discussionLikes = (app: AppStore) => ({
  toggleLikeDiscussion: async (discussionId: number) => {
    const question = app.selectDiscussionData()?.discussionDetails[discussionId];
    if (!question) return false;
    // Removing needs the id of the like itself, while adding needs only the content's id.
    return question.isLiked
      ? app.doRemoveLike(question.studentLike.id, discussionId, DISCUSSION_BOARD)
      : app.doAddLike(discussionId, DISCUSSION_BOARD);
  },
  toggleLikeComment: async (commentId: number, discussionId: number) => {
    // The empty object keeps the destructuring from throwing if the question isn't loaded.
    const { comments } = app.selectDiscussionData()?.discussionDetails[discussionId] ?? {};
    const reply = comments?.commentDetails[commentId];
    if (!reply) return false;
    return reply.isLiked
      ? app.doRemoveLike(reply.studentLike.id, commentId, COMMENT, discussionId)
      : app.doAddLike(commentId, COMMENT, discussionId);
  },
});
