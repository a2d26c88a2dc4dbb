import { getFileSize } from "@/core/files";
import { keysOf, nameOf } from "./storedNames";

/** What lies in the storage. There is one for the whole app, which a scan fills anew. */
export interface ScannedFileList {
  /** Paths of files and of unpacked packages, by keys such as "PAID_120_4501_88120-5". */
  fileListByFileId: Record<string, string>;
  /** Sizes in bytes, by a file's own name. */
  fileSizeStats: Record<string, number>;
  /** False while nobody knows what is stored. Then nothing that is recorded counts as lost. */
  isStorageRead: boolean;
}

export const scannedFileList: ScannedFileList = {
  fileListByFileId: {},
  fileSizeStats: {},
  isStorageRead: false,
};
export const getScannedFileList = (): ScannedFileList => scannedFileList;

/** Takes a file that has just come as a whole into the list, where whoever looks next has to find it. */
export function listStoredFile(path: string, isPackageFolder: boolean): void {
  for (const key of keysOf(path, isPackageFolder)) scannedFileList.fileListByFileId[key] = path;
}

/** Files whose size is being read. One that is deleted meanwhile leaves them. */
const examined = new Set<string>();

/** Takes a stored file, or the folder of an unpacked package, into the list when it belongs to a lesson. */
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

/** All that is stored of a lesson, also what the school has replaced since: no record tells of that any more. */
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
