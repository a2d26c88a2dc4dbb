import { uploadErrors } from "@/core/constants";
import type { PickedFile } from "@/platform/pickers";
import { type RunningUpload, transfer } from "@/platform/transfer";
import { getContentType } from "./fileRules";
import type { UploadCall } from "./models";

/** The newest upload under way: the one that a cancellation reaches. */
let current: RunningUpload | undefined;

let cancellations = 0;

/** Tells later whether an upload that waits for its address has been cancelled meanwhile. */
export function watchCancelling(): () => boolean {
  const before = cancellations;
  return () => cancellations > before;
}

export function cancelCurrentUpload(): void {
  cancellations += 1;
  try {
    current?.cancel();
  } catch (error) {
    console.log("Failed to cancel the upload attachment task", String(error));
  }
  current = undefined;
}

/** The storage answers refusals too: only a 2xx status means that it has the file. */
async function waitUntilStored({ result }: RunningUpload) {
  const { status } = await result;
  if (status < 200 || status > 299) throw new Error(`The storage answered ${status}`);
}

function reportFailure(error: Error, { onError }: UploadCall) {
  console.log("Uploading failed", error.message);
  const isCancelled = error.message === "canceled";
  onError?.(isCancelled ? uploadErrors.FILE_UPLOAD_CANCELED : uploadErrors.FILE_UPLOAD_FAILED);
}

/** Starts the transfer and returns; the caller's listeners hear of its end. */
export function sendFile(file: PickedFile, uploadUrl: string, call: UploadCall): void {
  const url = uploadUrl.split("?")[0];
  const task = transfer.upload({
    url: uploadUrl,
    fileUri: file.uri,
    contentType: getContentType(file),
    onProgress: (sent, total) => total > 0 && call.onProgress?.(sent / total, sent, total, url),
  });
  current = task;
  const leave = () => {
    if (current === task) current = undefined;
  };
  waitUntilStored(task)
    .finally(leave)
    .then(
      () => call.onSuccess?.(url),
      (error) => reportFailure(error, call),
    );
}
