import { toAddress } from "./address";
import type { DownloadOrder, RunningDownload } from "./contract";

const inSmallLetters = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/**
 * Uses the library's legacy API, because the new API doesn't report the HTTP status. Without the status, an error page
 * would be stored as if it were the requested file.
 */
export function startDownload(
  { url, path, onProgress }: DownloadOrder,
  prepare: () => Promise<void>,
): RunningDownload {
  const controller = new AbortController();
  const { signal } = controller;

  async function run() {
    const [{ createDownloadResumable }] = await Promise.all([import("expo-file-system/legacy"), prepare()]);
    if (signal.aborted) throw new Error("canceled");
    const task = createDownloadResumable(url, toAddress(path), {}, (progress) =>
      onProgress(progress.totalBytesWritten, progress.totalBytesExpectedToWrite),
    );
    // `stop` is also called when the download has finished, because the library would otherwise continue to send
    // progress events.
    const stop = () => task.cancelAsync();
    signal.addEventListener("abort", stop);
    const answer = await task.downloadAsync().finally(stop);
    if (!answer) throw new Error("canceled");
    return { status: answer.status, headers: inSmallLetters(answer.headers) };
  }

  return { result: run(), cancel: () => controller.abort() };
}
