/*
 * Picks up a transfer that outlived the app's restart and leads it to the same end as a new one:
 * moved or unpacked, or deleted and reported as failed.
 */
import { downloadError } from "@/core/enums";
import { downloadStatus } from "@/courses";
import { transfers } from "@/platform/downloads";
import { finalizeFile, giveUp } from "./arrival";
import { type FileOnItsWay, isCurrent, makeCurrent, resetDownloaderData } from "./current";
import type { DownloadReport } from "./models";

async function takeArrived(file: FileOnItsWay, report: DownloadReport): Promise<void> {
  if (!isCurrent(file)) return;
  // This catches a failed move to the final path. A failed unpacking has already been reported by
  // then.
  await finalizeFile(file, report).catch(() => giveUp(file, downloadError.FILE_NOT_FOUND, report));
}

/**
 * Continues to handle a file's transfer that was started before the app was restarted and is still running. Cancels all
 * other transfers.
 */
export async function reattachToDownload(
  fileId: string | null | undefined,
  path: string | null | undefined,
  report: DownloadReport,
): Promise<void> {
  resetDownloaderData();
  for (const task of await transfers.getSurviving()) {
    // Without an id or a path, no transfer can match, so all of them are stopped.
    if (!fileId || !path || task.id !== fileId) {
      task.stop();
      continue;
    }
    const file = makeCurrent({ fileId, path, task });
    task.follow({
      onProgress: (fraction) => report(fileId, downloadStatus.INPROGRESS, fraction),
      onDone: () => void takeArrived(file, report),
      onError: (code) => void giveUp(file, code, report),
    });
  }
}
