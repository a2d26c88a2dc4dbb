import type { Comments, DiscussionDetails } from "../models";

export interface DiscussionRecords {
  discussion: DiscussionDetails;
  comments: Comments;
  isUserLoggedIn?: boolean;
  /** Decodes a text from the format in which the server stores it. */
  decodeServerData: (text: string) => string | null;
}

export interface DiscussionTexts {
  facultyText: string;
  /** The title above the replies. It includes the number of replies. */
  allReply: string;
  noReply: string;
  attachment: string;
  options: string;
}

/** The keys by which the app and the discussion's web page identify an attachment. */
export const questionKey = (id: string | number) => `${id}discussionId`;
export const replyKey = (id: string | number) => `${id}id`;

/** Paths of the attachments that are already on the phone, by attachment key. */
export function collectFilePaths({
  discussion,
  comments,
}: Pick<DiscussionRecords, "discussion" | "comments">) {
  const replies = comments.commentIds.map((id) => [
    replyKey(id),
    comments.commentDetails[id]?.attachmentFilePath,
  ]);
  const question = [questionKey(discussion.discussionId ?? ""), discussion.attachmentFilePath];
  return Object.fromEntries([question, ...replies]) as Record<string, string | null | undefined>;
}
