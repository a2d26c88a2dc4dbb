import { navigatorScreens } from "@/core/constants";
import { showToast } from "@/core/services";
import { useAppStore } from "@/core/store";
import { writeTyped } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { close } from "@/navigation";
import type { SendResult } from "@/ui-mobile/calls";
import type { InputSheetProps } from "@/ui-mobile/input-sheet";
import type { DiscussionDetails } from "../models";

/**
 * Sends new replies, edits and deletions to the server, and shows a toast with the result. The thread on the screen
 * changes only after the server has accepted the request.
 */
export function useThreadWrites(thread: DiscussionDetails) {
  const { discussionId, courseId, postId, discussionText, comments } = thread;
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  const tell = async (change: SendResult, success?: string): Promise<Awaited<SendResult>> => {
    const refusal = await change;
    // If the session has expired, no toast is shown, because the app already asks the learner to sign in.
    if (refusal && !app.selectSharedIsUserLoggedIn()) return refusal;
    const failure = app.selectIsOnline()
      ? `${t("unexpected_error")}, ${t("under_maintenance")}`
      : refusal?.message;
    const text = refusal ? failure : success;
    if (text) showToast(text);
    return refusal;
  };
  const submit: InputSheetProps["onSubmit"] = (text, attachment, edited, note) => {
    if (edited?.kind === "question") {
      const question = { message: writeTyped(text, discussionText), attachment_url: attachment };
      return tell(app.doEditQuestion({ data: question, discussionId: edited.id }, Date.now()));
    }
    if (edited?.kind === "reply") {
      const before = comments.commentDetails[edited.id]?.replyText;
      const reply = { reply_text: writeTyped(text, before), attachment_url: attachment };
      return tell(
        app.doEditReply({ data: reply, commentId: edited.id }, Date.now()),
        t("editedReplySuccessfully"),
      );
    }
    const reply = {
      attachment_url: attachment,
      course_id: postId ? undefined : app.selectCurrentCourseId() || courseId || undefined,
      discussion_board_id: discussionId,
      reply_text: writeTyped(text),
    };
    // No toast is needed here, because `doPostReply` itself shows one if the reply fails.
    return app.doPostReply({ requestPayLoadData: reply }, Date.now(), note);
  };
  const removeReply = (id: number) => tell(app.doDeleteComment(id), t("deletedReplySuccessfully"));
  const removeQuestion = async (): Promise<Awaited<SendResult>> => {
    const refusal = await tell(app.doDeleteQuestion(discussionId, Date.now()));
    // Closes the page only if it still shows the deleted question.
    if (!refusal && app.selectCurrentDiscussionBoardId() === discussionId)
      close(navigatorScreens.DISCUSSION_DETAILS);
    return refusal;
  };
  return { submit, removeReply, removeQuestion };
}
