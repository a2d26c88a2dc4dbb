type Id = string | number;

interface Author {
  userInfo?: { userId?: Id } | null;
}

/** A question with its replies, as far as the actions depend on them. */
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
  /** The reply that the actions are for, or the question's own id. */
  commentId?: Id | null;
}

/**
 * Who may do what. Outside a discussion the item is the learner's own. In one, everybody may report; the author of
 * the question may also change its replies, if the server agrees.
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
