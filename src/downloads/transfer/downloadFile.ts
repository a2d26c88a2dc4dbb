/*
 * Starts transfers into a partial file beside the final path, for the file whose turn it is or for
 * files further back in the queue. Both ways share one preparation, which chooses a URL, clears
 * old copies and has the URL signed. Because a download can be cancelled during each wait, the
 * same file object serves as proof of ownership, and work stops once another object has taken its
 * place.
 */
import { downloadError } from "@/core/enums";
import { describeError } from "@/core/log";
import { downloadStatus } from "@/courses";
import { type TransferHandlers, transfers } from "@/platform/downloads";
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
import { dropEarly, isEarly, makeEarly, takeEarly } from "./early";
import type { DownloadReport, FileOrder } from "./models";
import { fetchLessonSignedUrl } from "./signedUrl";
import { getValidOnlineUrl } from "./validUrl";

const { STARTED, INPROGRESS, FAILED } = downloadStatus;

const isPicture = (url: string) => url.toLowerCase().includes("/thumbnail");

/**
 * Only the start and the progress are reported directly. The end goes through `completeDownload`
 * or `giveUp`, which ignore a file that is no longer current.
 */
const handlersOf = (file: FileOnItsWay, report: DownloadReport): TransferHandlers => ({
  onBegin: (bytes) => report(file.fileId, STARTED, bytes),
  onProgress: (fraction) => report(file.fileId, INPROGRESS, fraction),
  onDone: (bytes) => void completeDownload(file, bytes, report),
  onError: (code) => void giveUp(file, code, report),
});

/**
 * Deletes old copies of the file and returns the URL for its transfer. Returns undefined if the download was cancelled
 * in the meantime.
 */
async function prepare(
  file: FileOnItsWay,
  order: FileOrder,
  counts: typeof isCurrent,
): Promise<string | undefined> {
  const url = await getValidOnlineUrl(order.url, order.alternateUrls);
  if (!counts(file)) return undefined;
  // A finished copy goes too, so nothing exists at the final path until the new transfer has
  // arrived.
  await deleteFiles([file.path, file.path + PARTIAL]);
  if (!counts(file)) return undefined;
  if (isPicture(order.url)) return url;
  // If signing fails, the unchanged URL comes back and the transfer is still tried with it.
  const { modifiedContentUrl } = await fetchLessonSignedUrl({ ...order, url });
  return counts(file) ? modifiedContentUrl : undefined;
}

async function fetchBeforeTurn(file: FileOnItsWay, order: FileOrder): Promise<void> {
  const { fileId: id, path } = file;
  // `dropEarly` takes a test for the files to keep, so this keeps every id except this one.
  const forget = () => void dropEarly((fileId) => fileId !== id);
  try {
    const url = await prepare(file, order, isEarly);
    const handlers = { onProgress: () => {}, onDone: () => {}, onError: forget };
    if (url) file.task = transfers.start({ id, url, destination: path + PARTIAL }, handlers);
  } catch {
    forget();
  }
}

/**
 * Starts the transfers of files that aren't first in the queue yet. If such a transfer fails, the file is downloaded
 * again when it is first in the queue.
 */
export async function fetchEarly(orders: FileOrder[]): Promise<void> {
  const files = orders.map(({ fileId, path }) => makeEarly(fileId, path));
  // `makeEarly` returns undefined for files that are registered already. These gaps stay in the
  // list, so that each index still matches its order.
  for (const [index, file] of files.entries()) if (file) await fetchBeforeTurn(file, orders[index]);
}

/** Cancels the current download and starts to download the given file. */
export async function downloadFile(order: FileOrder, report: DownloadReport): Promise<void> {
  cancelCurrentDownload();
  const { fileId, path } = order;
  if (![fileId, order.url, path].every((text) => text?.trim())) {
    report(fileId, FAILED, downloadError.OTHERS);
    return;
  }
  const early = takeEarly(fileId, path);
  // The same object becomes current, so its running transfer goes on and only the handlers change.
  if (early) return early.task?.follow(handlersOf(makeCurrent(early), report));
  const file = makeCurrent({ fileId, path });
  try {
    const url = await prepare(file, order, isCurrent);
    if (!url) return;
    const destination = path + PARTIAL;
    file.task = transfers.start({ id: fileId, url, destination }, handlersOf(file, report));
  } catch (error) {
    say(`the transfer of ${fileId} didn't start, ${describeError(error)}`);
    // An error of a cancelled download must neither be reported nor clear the download that
    // replaced it.
    if (!isCurrent(file)) return;
    resetDownloaderData(file);
    report(fileId, FAILED, downloadError.OTHERS);
  }
}
