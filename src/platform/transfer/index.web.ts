/*
 * Reads the local file into a blob with `fetch`, then sends it with `XMLHttpRequest`, which
 * reports upload progress. One abort signal serves both steps.
 */
import type { Uploader, UploadOrder } from "./contract";

export type { RunningUpload, UploadOrder } from "./contract";

async function send({ url, fileUri, contentType, onProgress }: UploadOrder, signal: AbortSignal) {
  const body = await (await fetch(fileUri, { signal })).blob();
  return new Promise<{ status: number }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    // Also runs for HTTP errors, so a 403 resolves to its status.
    request.onload = () => resolve({ status: request.status });
    request.onerror = () => reject(new Error("Network Error"));
    request.onabort = () => reject(new Error("canceled"));
    request.upload.onprogress = ({ loaded, total }) => onProgress(loaded, total);
    signal.addEventListener("abort", () => request.abort());
    request.open("PUT", url);
    request.setRequestHeader("Content-Type", contentType);
    request.send(body);
  });
}

export const transfer: Uploader = {
  upload: (order) => {
    const controller = new AbortController();
    // A cancelled `fetch` rejects with the browser's own abort error, so callers get "canceled"
    // whichever step was interrupted. Other errors pass unchanged.
    const result = send(order, controller.signal).catch((error) => {
      throw controller.signal.aborted ? new Error("canceled") : error;
    });
    return { result, cancel: () => controller.abort() };
  },
};
