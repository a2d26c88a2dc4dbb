/*
 * Connects the dialogs around an attachment with the state of the sheet. They stay rendered, and
 * flags in the state open and close them, while each answer goes back as an event through
 * dispatch. A file takes the path from the chooser to the upload and then to the status dialog,
 * whose retry starts again at the chooser. Stopping a transfer needs two steps, because
 * cancelCurrentUpload acts on the upload service and the event changes what the sheet shows.
 */
import type { Dispatch } from "react";
import type { FileChooseTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { DeleteReply } from "@/ui-mobile/dialogs";
import { FileChooser } from "@/ui-mobile/states";
import type { InputSheetProps } from "./models";
import type { SheetEvent } from "./sheetReducer";
import { isUploading, type SheetState } from "./sheetState";
import { UploadStatusComponent } from "./upload-status/UploadStatusComponent";
import { useSheetUpload } from "./useSheetUpload";

interface SheetModalsProps {
  inputs: InputSheetProps;
  state: SheetState;
  dispatch: Dispatch<SheetEvent>;
  onRetry: () => void;
}

type RemoveProps = Pick<SheetModalsProps, "inputs" | "state" | "dispatch">;

function RemoveConfirmation({ inputs, state, dispatch }: RemoveProps) {
  const { t } = useTranslation("discussion");
  const remove = () => {
    // A file can be removed while it is still being transferred, so the upload is stopped before
    // the state forgets it.
    if (isUploading(state)) inputs.cancelCurrentUpload();
    dispatch({ type: "removed" });
  };
  // Closing the dialog in another way counts as keeping the file, so this also serves as
  // closeModal.
  const keep = () => dispatch({ type: "removeAsked", isOpen: false });
  return (
    <DeleteReply
      isAttachment
      isModalOpened={state.openRemoveAttachmentModal}
      title={t("removeAttachment")}
      headline={`${t("removeAttachment")}?`}
      subTitle={t("removeAttachmentMessage")}
      buttonPrimaryText={t("yesRemove")}
      buttonSecondaryText={t("keepIt")}
      primaryFunction={remove}
      secondaryFunction={keep}
      closeModal={keep}
    />
  );
}

/** The dialogs for choosing, uploading and removing a file. */
export function SheetModals({ inputs, state, dispatch, onRetry }: SheetModalsProps) {
  const upload = useSheetUpload(inputs, dispatch);
  // The report carries the id of the upload in the current state, in the same form as a report
  // about a failed upload, and isCancelled tells the two apart.
  const cancelUpload = () => {
    inputs.cancelCurrentUpload();
    // If the upload hasn't started yet, the upload service doesn't report that it was cancelled. The state is
    // therefore updated here.
    dispatch({ type: "upload", id: state.uploadId, report: { type: "failed", isCancelled: true } });
  };
  return (
    <>
      <RemoveConfirmation inputs={inputs} state={state} dispatch={dispatch} />
      <FileChooser
        shouldShowFileChooser={state.showFileChooser}
        onFileChooseModeSelected={(source: FileChooseTypes) => dispatch({ type: "chooserClosed", source })}
        onFileChooserClose={() => dispatch({ type: "chooserClosed" })}
        onModalCompletelyHidden={() => {
          // The choice is only stored when the chooser closes, and the upload waits until the
          // chooser has disappeared. If no source is stored, nothing starts.
          if (state.fileChooseMode) upload(state.fileChooseMode);
        }}
      />
      <UploadStatusComponent
        isModalOpened={state.openFileAttachmentModal}
        fileUploadStatus={state.fileUploadState}
        selectedFileSize={state.selectedFileSize}
        uploadedFileSize={state.uploadedFileSize}
        uploadPercentage={Math.floor(state.uploadProgressInPercentage)}
        isUploadFileSizeExceeded={state.isUploadFileSizeExceeded}
        isUploadCancelled={state.isUploadCancelled}
        attachmentName={state.attachmentName}
        attachmentPreviewImage={state.attachmentPreviewImage}
        convertBytesToSize={inputs.convertBytesToSize}
        cancelCurrentUpload={cancelUpload}
        retryFunction={onRetry}
        closeModal={() => dispatch({ type: "statusShown", isOpen: false })}
      />
    </>
  );
}
