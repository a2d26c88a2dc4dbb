import { isDevelopmentMode, uploadErrors } from "@/core/constants";
import type { PickedFile } from "@/platform/pickers";
import { chooseFile } from "./chooseFile";
import { getUploadName, isTooLarge, isTypeSupported } from "./fileRules";
import type { UploadCall } from "./models";
import { sendFile, watchCancelling } from "./sendFile";
import { requestUploadAddress } from "./uploadAddress";

const START_DELAY = isDevelopmentMode ? 2000 : 100;

const { FILE_SELECTION_FAILED, FILE_SIZE_TOO_HIGH, FILE_TYPE_NOT_SUPPORTED } = uploadErrors;
const { FILE_UPLOAD_CANCELED, FILE_UPLOAD_FAILED } = uploadErrors;

async function upload(file: PickedFile, call: UploadCall): Promise<void> {
  const isCancelled = watchCancelling();
  try {
    const address = await requestUploadAddress(call, getUploadName(file, Date.now()));
    if (isCancelled()) call.onError?.(FILE_UPLOAD_CANCELED);
    else sendFile(file, address, call);
  } catch (error) {
    console.log("Uploading failed", error instanceof Error ? error.message : "no upload address");
    call.onError?.(FILE_UPLOAD_FAILED);
  }
}

/**
 * Lets the learner choose a file and uploads it. Resolves when the upload has started, or when no upload will start.
 * The callbacks get the result. If the learner closes the picker or denies a permission, no callback is called.
 */
export async function uploadChosenFile(call: UploadCall): Promise<void> {
  // Wait until the menu in which the learner chose the file's source has closed.
  await new Promise((resolve) => setTimeout(resolve, START_DELAY));
  const choice = await chooseFile(call);
  if (choice.kind === "failed") {
    console.log("Choosing a file failed", choice.message);
    return call.onError?.(FILE_SELECTION_FAILED);
  }
  if (choice.kind === "cancelled" || !choice.file.uri?.trim()) return;
  if (!isTypeSupported(choice.file, call.quizType)) return call.onError?.(FILE_TYPE_NOT_SUPPORTED);
  call.onFileChosen?.();
  if (isTooLarge(choice.file)) return call.onError?.(FILE_SIZE_TOO_HIGH);
  return upload(choice.file, call);
}

/** `uploadChosenFile` with positional arguments, for the views of the UI kit. */
export const chooseFileAndUpload = (
  uploadToken: UploadCall["uploadToken"],
  extraKey: string | null | undefined,
  extraValue: unknown,
  authToken: UploadCall["authToken"],
  chooseType: UploadCall["chooseType"],
  uploadType: UploadCall["uploadType"],
  onFileChosen?: UploadCall["onFileChosen"],
  onSuccess?: UploadCall["onSuccess"],
  onError?: UploadCall["onError"],
  onProgress?: UploadCall["onProgress"],
  userId?: UploadCall["userId"],
  quizType?: UploadCall["quizType"],
): Promise<void> => {
  const extra = extraKey ? { [extraKey]: extraValue } : {};
  const purpose = { uploadToken, extra, authToken, chooseType, uploadType, userId, quizType };
  return uploadChosenFile({ ...purpose, onFileChosen, onSuccess, onError, onProgress });
};
