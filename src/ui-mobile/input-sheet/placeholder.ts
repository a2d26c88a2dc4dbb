/*
 * Chooses the hint for the empty input field: a post discussion gets one fixed key whatever the
 * text's type, and elsewhere a type missing from the table falls back to "writeHere".
 */
import type { TextKey } from "@/i18n";
import { type AskType, askType, DiscussionTypes } from "@/ui-mobile/enums";

const byType: { readonly [Type in AskType]?: TextKey<"discussion"> } = {
  [askType.DISCUSSION_ASK]: "askQuestionHere",
  [askType.DISCUSSION_REPLY]: "addYourReplyHere",
  [askType.NOTES_CREATE]: "addNoteHere",
  [askType.COMMENT_EDIT]: "editYourReply",
  [askType.DISCUSSION_EDIT]: "editYourQuestion",
};

export const placeholderKey = (type: AskType, discussionType?: DiscussionTypes): TextKey<"discussion"> =>
  discussionType === DiscussionTypes.POST_DISCUSSION ? "writeAComment" : (byType[type] ?? "writeHere");
