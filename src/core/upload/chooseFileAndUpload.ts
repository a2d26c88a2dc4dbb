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
 * Lets the learner choose a file and uploads it. Settles when the flow has ended early or the transfer has
 * started; how it ends reaches the callbacks. Closing a picker or refusing a right ends it silently.
 */
export async function uploadChosenFile(call: UploadCall): Promise<void> {
  // A menu that offered the sources is still closing.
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

/** The same for the kit's views, which know the inputs by their order. */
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
