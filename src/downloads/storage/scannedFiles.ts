import { getFileSize } from "@/core/files";
import { keysOf, nameOf } from "./storedNames";

/** The lesson files that the latest scan found on the device. `scannedFileList` is the only instance. */
export interface ScannedFileList {
  /**
   * Paths of files and of unpacked archives. The keys consist of the kind of access and the ids of the
   * course, the lesson and the file, such as "PAID_120_4501_88120".
   */
  fileListByFileId: Record<string, string>;
  /** Sizes in bytes, by file name. */
  fileSizeStats: Record<string, number>;
  /**
   * Whether the latest scan could read a storage volume. If not, recorded files that are missing in the list don't
   * count as deleted.
   */
  isStorageRead: boolean;
}

export const scannedFileList: ScannedFileList = {
  fileListByFileId: {},
  fileSizeStats: {},
  isStorageRead: false,
};
export const getScannedFileList = (): ScannedFileList => scannedFileList;

/** Adds a completely downloaded file to the list, so that it is found without another scan. */
export function listStoredFile(path: string, isPackageFolder: boolean): void {
  for (const key of keysOf(path, isPackageFolder)) scannedFileList.fileListByFileId[key] = path;
}

/**
 * Paths of files whose size is being read. If such a file is deleted in the meantime, its path is removed from this
 * set, and the file isn't added to the list.
 */
const examined = new Set<string>();

/** Adds a stored file, or the folder of an unpacked archive, to the list if it belongs to a lesson. */
export async function addToScannedFiles(
  path: string | null | undefined,
  isPackageFolder: boolean,
): Promise<void> {
  if (!path?.trim()) return;
  examined.add(path);
  const size = await getFileSize(path);
  if (!examined.delete(path) || !size) return;
  scannedFileList.fileSizeStats[nameOf(path)] = size;
  listStoredFile(path, isPackageFolder);
}

/** Returns all stored files of a lesson, including old versions, which no download record mentions any more. */
export function findStoredFilesOf(courseId: number, lessonId: number, isTrial: boolean): string[] {
  const kinds = [isTrial ? "TRIAL" : "PAID", "THUMBNAIL"];
  const prefixes = kinds.map((kind) => `${kind}_${courseId}_${lessonId}_`);
  return Object.entries(scannedFileList.fileListByFileId)
    .filter(([key]) => prefixes.some((prefix) => key.startsWith(prefix)))
    .map(([, path]) => path);
}

export function removeFromScannedFiles(path: string): void {
  examined.delete(path);
  const { fileListByFileId } = scannedFileList;
  for (const [key, stored] of Object.entries(fileListByFileId))
    if (stored === path) delete fileListByFileId[key];
}
