import { uploadErrors } from "@/core/constants";
import type { PickedFile } from "@/platform/pickers";
import { type RunningUpload, transfer } from "@/platform/transfer";
import { getContentType } from "./fileRules";
import type { UploadCall } from "./models";

/** The newest pending upload, which is the one that can be cancelled. */
let current: RunningUpload | undefined;

let cancellations = 0;

/**
 * Returns a function that tells whether uploads have been cancelled since this call. An upload that still waits for
 * its URL needs this function, because it has no running transfer yet that could be cancelled.
 */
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

/** Resolves only for a 2xx status, because the storage also sends a response if it rejects the file. */
async function waitUntilStored({ result }: RunningUpload) {
  const { status } = await result;
  if (status < 200 || status > 299) throw new Error(`The storage answered ${status}`);
}

function reportFailure(error: Error, { onError }: UploadCall) {
  console.log("Uploading failed", error.message);
  const isCancelled = error.message === "canceled";
  onError?.(isCancelled ? uploadErrors.FILE_UPLOAD_CANCELED : uploadErrors.FILE_UPLOAD_FAILED);
}

/** Starts the upload and returns at once. The callbacks get the result. */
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
