/*
 * Supplies the field's placeholder and the send button's label as a pair, so that both fit the
 * kind of text being written.
 */
import { type AskType, askType, DiscussionTypes } from "@/core/enums";
import type { TextKey } from "@/i18n";

interface Wording {
  placeholder: TextKey<"discussion">;
  /** Label for screen readers, because the send button shows only an icon. */
  send: TextKey<"discussion">;
}

/**
 * Types may be missing here, since `wordingOf` then uses `ofOthers`.
 */
const byType: { readonly [Type in AskType]?: Wording } = {
  [askType.DISCUSSION_ASK]: { placeholder: "askQuestionHere", send: "sendQuestion" },
  [askType.DISCUSSION_REPLY]: { placeholder: "addYourReplyHere", send: "sendReply" },
  [askType.NOTES_CREATE]: { placeholder: "addNoteHere", send: "saveNote" },
  [askType.NOTES_EDIT]: { placeholder: "writeHere", send: "saveNote" },
  [askType.COMMENT_EDIT]: { placeholder: "editYourReply", send: "sendReply" },
  [askType.DISCUSSION_EDIT]: { placeholder: "editYourQuestion", send: "sendQuestion" },
};
const ofPosts: Wording = { placeholder: "writeAComment", send: "sendComment" };
const ofOthers: Wording = { placeholder: "writeHere", send: "postDiscussion" };

/**
 * The discussion type is checked first, so in a post discussion even an edited reply gets
 * "writeAComment" and "sendComment", not the entry for its own type.
 */
export const wordingOf = (type: AskType, discussionType?: DiscussionTypes): Wording =>
  discussionType === DiscussionTypes.POST_DISCUSSION ? ofPosts : (byType[type] ?? ofOthers);
