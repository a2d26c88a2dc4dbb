import { type DownloadError, downloadError } from "@/core/enums";
import { getFileSize } from "@/core/files";
import { crashReporter } from "@/core/log";
import { downloadStatus } from "@/courses";
import { files } from "@/platform/files";
import { unzip } from "@/platform/unzip";
import { say } from "../records/lookups";
import { deleteFiles } from "../storage/deleteFiles";
import { type FileOnItsWay, isCurrent, PARTIAL, resetDownloaderData } from "./current";
import type { DownloadReport } from "./models";

const { SUCCESS, FAILED } = downloadStatus;
const { CONTENT_SIZE_MISMATCH, UNZIP_FAILED, FILE_NOT_FOUND } = downloadError;
const ARCHIVE = ".zip";

/** Deletes the file and reports that its download has failed. */
export async function giveUp(file: FileOnItsWay, code: DownloadError, report: DownloadReport): Promise<void> {
  if (!isCurrent(file)) return;
  await deleteFiles([file.path + PARTIAL, file.path]);
  if (!isCurrent(file)) return;
  report(file.fileId, FAILED, code);
  resetDownloaderData(file);
}

/**
 * Resolves when the last archive has been unpacked. Archives are unpacked one after the other. Otherwise, a
 * cancelled download and its retry could write into the same folder at once.
 */
let lastUnpacking: Promise<unknown> = Promise.resolve();

/** Unpacks an archive. The archive is deleted last, because a scan ignores folders whose archive still exists. */
async function unpack(file: FileOnItsWay, folder: string, report: DownloadReport): Promise<void> {
  const archive = file.path + PARTIAL;
  try {
    await files.remove(folder);
    await unzip(archive, folder);
    await files.remove(archive);
    if (!isCurrent(file)) throw new Error("canceled");
    report(file.fileId, SUCCESS, folder);
    resetDownloaderData(file);
  } catch (error) {
    say(`unpacking failed, ${folder}: ${error}`);
    await deleteFiles([folder]);
    await giveUp(file, UNZIP_FAILED, report);
  }
}

/** Moves a completely downloaded file to its final path, or unpacks it if it is an archive. */
export async function finalizeFile(file: FileOnItsWay, report: DownloadReport): Promise<void> {
  const { fileId, path } = file;
  if (path.endsWith(ARCHIVE)) {
    const folder = path.slice(0, -ARCHIVE.length);
    const unpacking = lastUnpacking.then(() => unpack(file, folder, report));
    lastUnpacking = unpacking.catch(() => undefined);
    return unpacking;
  }
  await files.move(path + PARTIAL, path);
  if (!isCurrent(file)) return deleteFiles([path]);
  report(fileId, SUCCESS);
  resetDownloaderData(file);
}

/** Finishes a download whose transfer has ended, after checking the size of the file. */
export async function completeDownload(
  file: FileOnItsWay,
  bytes: number,
  report: DownloadReport,
): Promise<void> {
  if (!isCurrent(file)) return say(`completed ${file.fileId}, which is no longer current`);
  try {
    const size = await getFileSize(file.path + PARTIAL);
    if (size && size === bytes) await finalizeFile(file, report);
    else await giveUp(file, CONTENT_SIZE_MISMATCH, report);
  } catch (error) {
    crashReporter.notify(error);
    await giveUp(file, FILE_NOT_FOUND, report);
  }
}
