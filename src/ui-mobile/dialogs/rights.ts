type Id = string | number;

interface Author {
  userInfo?: { userId?: Id } | null;
}

/** The fields of a question and its replies that decide which actions are allowed. */
export interface Thread extends Author {
  comments?: { commentDetails?: Readonly<Record<Id, Author | undefined>> } | null;
}

export interface Reader {
  authUserId?: Id | null;
  isUserLoggedIn?: boolean;
}

export interface ActionContext {
  discussion?: Thread | null;
  discussionUtils?: Reader | null;
  /** Id of the reply to which the actions apply, or of the question itself. */
  commentId?: Id | null;
}

/**
 * Decides which actions are shown. A note or a bookmark isn't part of a discussion, and always belongs to the learner.
 * In a discussion, everybody can report an entry, but only its author can edit or delete it. The author of a question
 * sees these two actions for all replies to the question as well, although the server may reject the request.
 */
export function allowedActions({ discussion, discussionUtils, commentId }: ActionContext) {
  if (!discussion || !discussionUtils || !commentId) return { canChange: true, canReport: false };
  const { authUserId, isUserLoggedIn } = discussionUtils;
  const reply = discussion.comments?.commentDetails?.[commentId];
  const isAuthor = [discussion, reply].some((entry) => {
    const id = entry?.userInfo?.userId;
    return id !== undefined && id !== null && String(id) === String(authUserId);
  });
  return { canChange: Boolean(isUserLoggedIn) && isAuthor, canReport: true };
}
