import type { TimeValue } from "@/core/utils";

type Id = string | number;

/** Who wrote a question or a reply. */
export interface UserInfo {
  userId?: Id;
  userName?: string | null;
  /** One of `userRole`, for example 3 for a teacher. */
  userRole?: number;
  profilePhotoUrl?: string | null;
}

interface Entry {
  createdAt: TimeValue;
  userInfo?: UserInfo | null;
  attachmentUrl?: string | null;
  /** One of `attachmentDownloadingState`. */
  downloadState?: number;
  /** Path of the downloaded attachment on the phone. */
  attachmentFilePath?: string | null;
  /** False if the learner can neither edit nor delete nor report this entry. The entry then has no menu. */
  hasOptions?: boolean;
}

export interface CommentDetails extends Entry {
  replyText?: string | null;
}

export interface Comments {
  commentIds: readonly Id[];
  commentDetails: Readonly<Record<Id, CommentDetails | undefined>>;
}

export interface DiscussionDetails extends Entry {
  discussionId?: Id;
  discussionText?: string | null;
  /** The lesson and the place in it that the question is about, such as "Light and lenses • 00:12:05". */
  discussionTag?: string | null;
}
