import { storageFolder } from "@/core/constants";
import { getAllExternalDirs } from "@/core/files";
import { KvoLogger } from "@/core/log";
import { files, type StoredEntry } from "@/platform/files";
import { PARTIAL } from "../transfer/current";
import { isOnItsWay } from "../transfer/early";
import { endSurvivingTransfers } from "../transfer/survivors";
import { deleteFiles } from "./deleteFiles";
import { addToScannedFiles, type ScannedFileList, scannedFileList } from "./scannedFiles";
import { isPackageName } from "./storedNames";

const isBeingUnpacked = (name: string) => name.includes("tmpunzip");

async function list(folder: string): Promise<StoredEntry[] | undefined> {
  try {
    return await files.list(folder);
  } catch (error) {
    KvoLogger.warn("storage", "scan", `${folder} can't be listed: ${error}`);
    return undefined;
  }
}

const ARCHIVE = `.zip${PARTIAL}`;

/**
 * Leaves out incomplete files, and folders whose archive is still being unpacked. If their transfer is no longer
 * running, the app was closed during the download, and these files and folders are deleted.
 */
async function leaveOutUnfinished(folder: string, entries: StoredEntry[]): Promise<StoredEntry[]> {
  const unfinished = new Set<string>();
  for (const { name } of entries) {
    if (!name.endsWith(PARTIAL)) continue;
    const parts = name.endsWith(ARCHIVE) ? [name.slice(0, -ARCHIVE.length), name] : [name];
    for (const part of parts) unfinished.add(part);
    if (isOnItsWay(`${folder}/${name}`)) continue;
    await deleteFiles(parts.map((part) => `${folder}/${part}`));
  }
  return entries.filter(({ name }) => !unfinished.has(name));
}

/**
 * Scans the lesson folders of a storage volume. Returns false if the volume can't be read, or if a newer scan
 * has started.
 */
async function scanFileListForDirectory(root: string, isOvertaken: () => boolean): Promise<boolean> {
  const folders = [root];
  let isRead = false;
  for (const folder of folders) {
    const entries = await list(folder);
    if (folder === root) isRead = Boolean(entries);
    const own = entries?.filter(({ name }) => `${folder}/${name}`.includes(storageFolder.COURSE_FOLDER));
    for (const { name, isFolder } of await leaveOutUnfinished(folder, own ?? [])) {
      const path = `${folder}/${name}`;
      if (isOvertaken()) return false;
      if (!isFolder || isPackageName(name)) await addToScannedFiles(path, isFolder);
      else if (!isBeingUnpacked(name)) folders.push(path);
    }
  }
  return isRead;
}

let latest: Promise<ScannedFileList> | undefined;

async function scanAll(isOvertaken: () => boolean): Promise<void> {
  scannedFileList.fileListByFileId = {};
  await endSurvivingTransfers();
  let isRead = false;
  for (const { path } of await getAllExternalDirs()) {
    if (isOvertaken()) return;
    if (path?.trim() && (await scanFileListForDirectory(path, isOvertaken))) isRead = true;
  }
  if (!isOvertaken()) scannedFileList.isStorageRead = isRead;
}

/**
 * Scans all storage volumes and rebuilds `scannedFileList`. If a newer scan starts in the meantime, the returned
 * promise resolves with the result of the newer scan.
 */
export function scanListOfDownloadedFiles(): Promise<ScannedFileList> {
  const scan: Promise<ScannedFileList> = scanAll(() => latest !== scan).then(() =>
    latest && latest !== scan ? latest : scannedFileList,
  );
  latest = scan;
  return scan;
}
