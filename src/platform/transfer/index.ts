import type { Transfer, UploadOrder } from "./contract";

export type { RunningUpload, UploadOrder } from "./contract";

async function send({ url, fileUri, contentType, onProgress }: UploadOrder, signal: AbortSignal) {
  const { File, UploadType } = await import("expo-file-system");
  const { status } = await new File(fileUri).upload(url, {
    httpMethod: "PUT",
    uploadType: UploadType.BINARY_CONTENT,
    headers: { "Content-Type": contentType },
    onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes),
    signal,
  });
  return { status };
}

export const transfer: Transfer = {
  upload: (order) => {
    const controller = new AbortController();
    const result = send(order, controller.signal).catch((error) => {
      throw controller.signal.aborted ? new Error("canceled") : error;
    });
    return { result, cancel: () => controller.abort() };
  },
};
