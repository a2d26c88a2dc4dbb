import { KvoLogger } from "@/core/log";
import { files, type RunningDownload } from "@/platform/files";
import { checkAnswer } from "./checkAnswer";
import { deleteFile } from "./storage";

/** Callbacks of a caller that waits for a file. */
export interface Waiting {
  onProgress?(fraction: number): void;
  onSuccess?(path: string): void;
  onFailure?(): void;
}

interface DownloadRecord {
  /** Path of the temporary file for the data that has already arrived. */
  tempFilePath: string;
  filePath: string;
  downloadTask: RunningDownload;
  waiting: Waiting[];
}

const SMALLEST_PROGRESS = 0.01;

let nextDownloadId = 1;
const currentAttachmentDownloadList = new Map<number, DownloadRecord>();
/** Pending deletions of the partial files of cancelled downloads, by the path of the complete file. */
const leftovers = new Map<string, Promise<void>>();

function reportProgress(waiting: Waiting[], received: number, total: number): void {
  if (total <= 0) return;
  const fraction = received / total;
  KvoLogger.info("Downloading", "progress", fraction);
  if (fraction < SMALLEST_PROGRESS) return;
  for (const { onProgress } of waiting) onProgress?.(Math.min(fraction, 1));
}

async function moveToPlace({ tempFilePath, filePath }: DownloadRecord): Promise<boolean> {
  try {
    await files.move(tempFilePath, filePath);
    return true;
  } catch {
    console.log(`Failed to move the attachment from ${tempFilePath} to ${filePath}`);
    return false;
  }
}

/** Waits for a download, and resolves to whether the file was stored. */
async function complete(id: number, url: string, record: DownloadRecord): Promise<boolean> {
  try {
    await checkAnswer(await record.downloadTask.result, url, record.tempFilePath);
    if (!currentAttachmentDownloadList.has(id)) throw new Error("canceled");
  } catch (error) {
    KvoLogger.warn("Downloading", "Failure", (error as Error).message);
    currentAttachmentDownloadList.delete(id);
    return false;
  }
  KvoLogger.info("Downloading", "Success", record.tempFilePath);
  const moved = moveToPlace(record);
  currentAttachmentDownloadList.delete(id);
  return moved;
}

function start(url: string, filePath: string, first: Waiting): number {
  const id = nextDownloadId++;
  const tempFilePath = `${filePath}.temp`;
  const waiting = [first];
  const onProgress = (received: number, total: number) => reportProgress(waiting, received, total);
  const downloadTask = files.download({ url, path: tempFilePath, onProgress });
  const record = { tempFilePath, filePath, downloadTask, waiting };
  currentAttachmentDownloadList.set(id, record);
  void complete(id, url, record).then((isInPlace) => {
    for (const { onSuccess, onFailure } of waiting) isInPlace ? onSuccess?.(filePath) : onFailure?.();
  });
  return id;
}

/**
 * Downloads a file and resolves to the download's id. If the file is already being downloaded, the caller joins that
 * download, because two downloads would write to the same partial file.
 */
export async function fetchFile(url: string, filePath: string, caller: Waiting): Promise<number> {
  await leftovers.get(filePath);
  for (const [id, running] of currentAttachmentDownloadList) {
    if (running.filePath !== filePath) continue;
    running.waiting.push(caller);
    return id;
  }
  return start(url, filePath, caller);
}

/** Cancels a download for all callers that wait for it, and calls their failure callbacks. */
export async function cancelDownloads(id: number): Promise<void> {
  const record = currentAttachmentDownloadList.get(id);
  if (!record) return;
  const { downloadTask, tempFilePath, filePath } = record;
  currentAttachmentDownloadList.delete(id);
  downloadTask.cancel();
  const gone = downloadTask.result
    .catch(() => console.log("Download Canceled"))
    .then(() => deleteFile(tempFilePath))
    .then(() => void leftovers.delete(filePath));
  leftovers.set(filePath, gone);
  await gone;
}
