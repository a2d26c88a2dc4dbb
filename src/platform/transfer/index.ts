import { requireOptionalNativeModule } from "expo-modules-core";
import { files } from "../files";
import type { Uploader, UploadOrder } from "./contract";

export type { RunningUpload, UploadOrder } from "./contract";

/** The app's own native module (`modules/device-files`), which only exists on Android. */
const fetcher = () => requireOptionalNativeModule<{ fetch(address: string): Promise<string> }>("DeviceFiles");

/**
 * Copies a file of another app into our own storage, passes the copy to `use`, and then deletes the copy. Upload
 * servers need the length of a file, and the length of a document in the cloud is unknown until it has been downloaded.
 */
async function withOwnFile<Result>(address: string, use: (address: string) => Promise<Result>) {
  const path = address.startsWith("content:") ? await fetcher()?.fetch(address) : undefined;
  if (!path) return use(address);
  return use(await files.getAddress(path)).finally(() => files.remove(path).catch(() => undefined));
}

async function send({ url, fileUri, contentType, onProgress }: UploadOrder, signal: AbortSignal) {
  const { File, UploadType } = await import("expo-file-system");
  return withOwnFile(fileUri, async (address) => {
    const { status } = await new File(address).upload(url, {
      httpMethod: "PUT",
      uploadType: UploadType.BINARY_CONTENT,
      headers: { "Content-Type": contentType },
      onProgress: ({ bytesSent, totalBytes }) => onProgress(bytesSent, totalBytes),
      signal,
    });
    return { status };
  });
}

export const transfer: Uploader = {
  upload: (order) => {
    const controller = new AbortController();
    const { signal } = controller;
    // If the upload is cancelled while a document is still being downloaded from the cloud, the upload's promise
    // rejects immediately.
    const cancelled = new Promise<never>((_, reject) => {
      signal.addEventListener("abort", () => reject(new Error("canceled")));
    });
    return { result: Promise.race([cancelled, send(order, signal)]), cancel: () => controller.abort() };
  },
};
