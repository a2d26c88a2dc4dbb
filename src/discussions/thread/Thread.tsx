/*
 * Shows one question with its replies, the sheets for acting on them and the field for writing.
 * `Thread` owns the state that the parts share: the selected target with its sheet, and the handle
 * of the input field. A press in the web view selects a target and opens the options sheet, whose
 * choice leads to the input field, the delete dialog or the report form. Submitted texts and
 * deletions go through `useThreadWrites`.
 */
import { type RefObject, useRef, useState } from "react";
import { storageType } from "@/core/constants";
import { askType, DiscussionTypes, flatListLoadType } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { cancelCurrentUpload } from "@/core/upload";
import { convertBytesToSize, decodeServerData, readWritten } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { ReportForm } from "@/support";
import { ActionModal, DeleteReply } from "@/ui-mobile/dialogs";
import { DiscussionWebView } from "@/ui-mobile/discussion";
import type { DownloadAttachments } from "@/ui-mobile/html-view";
import { DiscussionAndNoteBookInput, type InputSheetHandle } from "@/ui-mobile/input-sheet";
import { Loading } from "@/ui-mobile/loading";
import type { DiscussionDetails } from "../models";
import type { MathJaxProps } from "./mathJaxComponentWrapper";
import { useAttachmentPaths, withFile } from "./useAttachmentPaths";
import { useThreadWrites } from "./useThreadWrites";

/**
 * Renames the store's values to the names that the web view and the options sheet expect in
 * `discussionUtils`.
 */
function useReader() {
  const store = useStore("selectSharedIsUserLoggedIn", "selectSharedUserId");
  return { isUserLoggedIn: Boolean(store.sharedIsUserLoggedIn), authUserId: store.sharedUserId };
}

/**
 * Refers to the question or to one of its replies. The id alone isn't enough, because a question and a reply can have
 * the same id.
 */
interface Target {
  id: number;
  isQuestion: boolean;
}

interface ThreadPageProps extends MathJaxProps {
  thread: DiscussionDetails;
  onOptions: (target: Target) => void;
}

/**
 * Renders the thread in a web view. Before that, it adds the local path and download state of the
 * attachment to the question and to the listed replies.
 */
function ThreadPage({ thread, onOptions, mathJaxData, mathJaxCallbacks }: ThreadPageProps) {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  const reader = useReader();
  const paths = useAttachmentPaths(thread);
  // Waits for the first search for downloaded files, because `withFile` needs its result.
  if (!paths) return <Loading />;
  const { commentIds, commentDetails } = thread.comments;
  // Ignores the given kind of storage, because `useAttachmentPaths` only finds discussion attachments.
  const download: DownloadAttachments = (address, directory, _kind, ...rest) =>
    mathJaxCallbacks.downloadAttachments(
      address,
      directory,
      storageType.STORAGE_TYPE_DISCUSSION_ATTACHMENTS,
      ...rest,
    );
  // Fetches the thread again with the parameters that the store holds at the time of the call. If
  // the store has no course id, the thread's own is used, and 0 if that is missing too.
  const refresh = () => {
    const { courseId, bundleId, postId, postSeo, discussionType } = app.selectDiscussionDataRaw();
    const place = [courseId || thread.courseId || 0, bundleId, postId, postSeo, discussionType] as const;
    void app.doFetchDiscussionBoardData(thread.discussionId, flatListLoadType.REFRESH, ...place);
  };
  // The web view passes `isQuestion` to `openModal` as a string, so it is compared with `"true"`.
  // A plain truth test would also accept `"false"`.
  return (
    <DiscussionWebView
      discussion={withFile(thread, paths)}
      comments={{
        commentIds,
        commentDetails: Object.fromEntries(commentIds.map((id) => [id, withFile(commentDetails[id], paths)])),
      }}
      discussionUtils={{
        ...reader,
        facultyText: t("faculty"),
        downloadTexts: {
          inProgress: t("downloading"),
          downloaded: t("viewAttachment"),
          failed: t("attachmentDownloadFailed"),
        },
      }}
      decodeServerData={decodeServerData}
      refreshDiscussionDetails={refresh}
      openModal={(id, isQuestion) => onOptions({ id: Number(id), isQuestion: isQuestion === "true" })}
      downloadAttachment={download}
      openDocuments={mathJaxCallbacks.openDocuments}
      userSelectedDownloadDir={mathJaxData.userSelectedDownloadDir}
    />
  );
}

/** Puts the text of a question or reply into the input field for editing. */
function startEditing(
  thread: DiscussionDetails,
  { id, isQuestion }: Target,
  field: RefObject<InputSheetHandle | null>,
) {
  // For a question the lookup is skipped, because a reply with the same id would be found instead.
  const reply = isQuestion ? undefined : thread.comments.commentDetails[id];
  // `data.kind` comes back to `submit` in `useThreadWrites` when the text is sent, and decides
  // whether a question or a reply is edited.
  field.current?.setInputData({
    type: reply ? askType.COMMENT_EDIT : askType.DISCUSSION_EDIT,
    message: readWritten(reply ? reply.replyText : thread.discussionText),
    data: { kind: reply ? "reply" : "question", id },
    attachmentUrl: (reply ?? thread).attachmentUrl,
    isFocus: true,
  });
}

/**
 * The selected target together with the sheet that is open for it. The target stays selected while
 * one sheet closes and the next one waits.
 */
interface Sheet extends Target {
  kind: "options" | "delete" | "report" | "none";
  /**
   * The sheet or action that follows once the options sheet has closed. Undefined if the learner
   * just dismissed it.
   */
  next?: "edit" | "delete" | "report";
}
/**
 * Id 0 is a placeholder and is not used as a target while `kind` is `none`.
 */
const noSheet: Sheet = { id: 0, isQuestion: false, kind: "none" };

interface SheetsProps {
  thread: DiscussionDetails;
  sheet: Sheet;
  setSheet: (sheet: Sheet) => void;
  edit: (target: Target) => void;
  remove: (target: Target) => unknown;
}

/** Sheets with the actions for the selected question or reply. */
function ThreadSheets({ thread, sheet, setSheet, edit, remove }: SheetsProps) {
  const { t } = useTranslation("discussion");
  const reader = useReader();
  const { isQuestion } = sheet;
  const title = t(isQuestion ? "deleteQuestion" : "deleteReply");
  // Keeps the target and changes only the state of the sheet. A reset to `noSheet` here would set
  // `isQuestion` to false, and the delete dialog for a question would switch to the texts for a
  // reply while closing.
  const close = () => setSheet({ ...sheet, kind: "none", next: undefined });
  // Runs when the options sheet has disappeared, and carries out the choice stored in `next`.
  // Deleting reply 7, for example, goes from `options` to `none` with `next: "delete"`, and from
  // there to `delete`, with id 7 kept throughout.
  const follow = () => {
    if (sheet.next === "edit") edit(sheet);
    // Editing happens in the input field and needs no further sheet, so the selection is cleared
    // just as after a dismissal.
    const isLast = !sheet.next || sheet.next === "edit";
    setSheet(isLast ? noSheet : { ...sheet, kind: sheet.next as "delete" | "report", next: undefined });
  };
  return (
    <>
      <ActionModal
        hideReport={!reader.isUserLoggedIn}
        isModalOpened={sheet.kind === "options"}
        discussion={isQuestion ? { userInfo: thread.userInfo } : thread}
        discussionUtils={reader}
        commentId={sheet.id}
        closeModal={close}
        // The next sheet opens only after this one has closed.
        onEditPress={() => setSheet({ ...sheet, kind: "none", next: "edit" })}
        onDeletePress={() => setSheet({ ...sheet, kind: "none", next: "delete" })}
        onReportPress={() => setSheet({ ...sheet, kind: "none", next: "report" })}
        onModalHide={follow}
      />
      {sheet.kind === "report" && (
        <ReportForm content={{ discussionId: thread.discussionId }} close={() => setSheet(noSheet)} />
      )}
      <DeleteReply
        isModalOpened={sheet.kind === "delete"}
        title={title}
        headline={`${title}?`}
        subTitle={t(isQuestion ? "deleteQuestionMessage" : "deleteReplyMessage")}
        buttonPrimaryText={t("yesDelete")}
        buttonSecondaryText={t("keepIt")}
        primaryFunction={() => remove(sheet)}
        secondaryFunction={close}
        closeModal={close}
      />
    </>
  );
}

/** Page with a question, its replies and an input field. */
export function Thread({ thread, ...mathJax }: { thread: DiscussionDetails } & MathJaxProps) {
  // Gives `startEditing` access to the input field, which is a sibling of the sheets.
  const field = useRef<InputSheetHandle>(null);
  const [sheet, setSheet] = useState(noSheet);
  const { submit, removeQuestion, removeReply } = useThreadWrites(thread);
  // The values reach the input field through a spread, under the selector names without `select`,
  // such as `discussionType`. Removing a selector here therefore silently removes a prop there.
  const store = useStore(
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectUserEnrollmentState",
    "selectIsCourseExpired",
    "selectIsCourseFree",
    "selectIsBundleFree",
    "selectCourseUploadToken",
    "selectSharedAuthToken",
    "selectDiscussionType",
    "selectDiscussionPostId",
    "selectPostDiscussionUrlToken",
  );
  // The draft key contains the discussion id, so unsent text in one thread doesn't turn up in
  // another.
  return (
    <>
      <ThreadPage
        {...mathJax}
        thread={thread}
        onOptions={(target) => setSheet({ ...target, kind: "options" })}
      />
      <ThreadSheets
        thread={thread}
        sheet={sheet}
        setSheet={setSheet}
        edit={(target) => startEditing(thread, target, field)}
        remove={({ id, isQuestion }) => (isQuestion ? removeQuestion() : removeReply(id))}
      />
      <DiscussionAndNoteBookInput
        ref={field}
        type={askType.DISCUSSION_REPLY}
        chooseFileAndUpload={mathJax.mathJaxCallbacks.chooseFileAndUpload}
        getFileNameFromUrl={mathJax.mathJaxCallbacks.getFileNameFromUrl}
        cancelCurrentUpload={cancelCurrentUpload}
        convertBytesToSize={convertBytesToSize}
        {...store}
        allowWriteAccess={store.discussionType === DiscussionTypes.POST_DISCUSSION}
        onSubmit={submit}
        draftKey={`discussions:draft:board:${thread.discussionId}`}
      />
    </>
  );
}
