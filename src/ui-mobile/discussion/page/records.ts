import type { Comments, DiscussionDetails } from "../models";

/** What a discussion page shows. */
export interface DiscussionRecords {
  discussion: DiscussionDetails;
  comments: Comments;
  isUserLoggedIn?: boolean;
  /** Turns a stored text into the text that was written. */
  decodeServerData: (text: string) => string | null;
}

export interface DiscussionTexts {
  facultyText: string;
  /** The title over the replies, with their number. */
  allReply: string;
  noReply: string;
  attachment: string;
  options: string;
}

/** Names an attachment to the page and to the app. */
export const questionKey = (id: string | number) => `${id}discussionId`;
export const replyKey = (id: string | number) => `${id}id`;

/** The files that the records know to be on the phone, by the key names of their attachments. */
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
