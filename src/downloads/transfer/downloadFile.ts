import { describeError } from "@/core/log";
import { downloadStatus } from "@/courses";
import { type TransferHandlers, transfers } from "@/platform/downloads";
import { downloadError } from "@/ui-mobile/enums";
import { say } from "../records/lookups";
import { deleteFiles } from "../storage/deleteFiles";
import { completeDownload, giveUp } from "./arrival";
import {
  cancelCurrentDownload,
  type FileOnItsWay,
  isCurrent,
  makeCurrent,
  PARTIAL,
  resetDownloaderData,
} from "./current";
import type { DownloadReport, FileOrder } from "./models";
import { fetchLessonSignedUrl } from "./signedUrl";
import { getValidOnlineUrl } from "./validUrl";

const { STARTED, INPROGRESS, FAILED } = downloadStatus;

const isPicture = (url: string) => url.toLowerCase().includes("/thumbnail");

function handlersOf(file: FileOnItsWay, report: DownloadReport): TransferHandlers {
  let expectedBytes = 0;
  return {
    onBegin: (bytes) => {
      expectedBytes = bytes;
      report(file.fileId, STARTED, bytes);
    },
    onProgress: (fraction) => report(file.fileId, INPROGRESS, fraction),
    onDone: () => void completeDownload(file, expectedBytes, report),
    onError: (code) => void giveUp(file, code, report),
  };
}

/** Clears the file's place and finds the address to fetch it from; nothing once another download counts. */
async function prepare(file: FileOnItsWay, order: FileOrder): Promise<string | undefined> {
  const url = await getValidOnlineUrl(order.url, order.alternateUrls);
  if (!isCurrent(file)) return undefined;
  await deleteFiles([file.path, file.path + PARTIAL]);
  if (!isCurrent(file)) return undefined;
  if (isPicture(order.url)) return url;
  const { modifiedContentUrl } = await fetchLessonSignedUrl({ ...order, url });
  return isCurrent(file) ? modifiedContentUrl : undefined;
}

/** Fetches one file into the storage, in place of the one that is under way. All that happens is reported. */
export async function downloadFile(order: FileOrder, report: DownloadReport): Promise<void> {
  cancelCurrentDownload();
  const { fileId, path } = order;
  if (![fileId, order.url, path].every((text) => text?.trim())) {
    report(fileId, FAILED, downloadError.OTHERS);
    return;
  }
  const file = makeCurrent({ fileId, path });
  try {
    const url = await prepare(file, order);
    if (!url) return;
    const destination = path + PARTIAL;
    file.task = transfers.start({ id: fileId, url, destination }, handlersOf(file, report));
  } catch (error) {
    say(`the transfer of ${fileId} didn't start, ${describeError(error)}`);
    if (!isCurrent(file)) return;
    resetDownloaderData(file);
    report(fileId, FAILED, downloadError.OTHERS);
  }
}
