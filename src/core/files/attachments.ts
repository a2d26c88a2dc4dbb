import type { StorageType } from "@/core/constants";
import { getStorageReadPermission, getStorageWritePermission } from "@/core/permissions";
import { getFileNameFromUrl, toFileName } from "@/core/utils";
import { fetchFile, type Waiting } from "./downloads";
import { deleteFile, getAllExternalDirs, getStoragePath, isFilePresent } from "./storage";

/** Not started. */
const NONE = 0;

/** Id of the lesson, course, post, discussion or comment that the file belongs to: its folder's name. */
type FolderKey = number | string;

async function mayStore(): Promise<boolean> {
  try {
    await getStorageWritePermission();
    const isPermitted = await getStorageReadPermission();
    if (!isPermitted) console.log("downloadAttachments, permissions not granted");
    return isPermitted;
  } catch (error) {
    console.log("downloadAttachments, error when getting permissions ", error);
    return false;
  }
}

const inFolder = (storageDir: string, folderKey: FolderKey, fileName: string) =>
  `${storageDir}/${toFileName(String(folderKey))}/${fileName}`;

/**
 * Fetches a file into the app's storage. Gives the download's id, by which it can be cancelled, or 0 when none was
 * started; then the failure callback has run.
 */
export async function downloadAttachments(
  url: string,
  baseDir: string | null | undefined,
  kind: StorageType | null | undefined,
  folderKey: FolderKey,
  onProgress?: Waiting["onProgress"],
  onSuccess?: Waiting["onSuccess"],
  onFailure?: Waiting["onFailure"],
): Promise<number> {
  const fileName = getFileNameFromUrl(url);
  const storageDir = getStoragePath(baseDir, kind);
  if (!(await mayStore())) {
    onFailure?.();
    return NONE;
  }
  if (!fileName || !storageDir) {
    console.log(
      `downloadAttachments: invalid fileName or storageDir, fileName: ${fileName} storageDir: ${storageDir}`,
    );
    onFailure?.();
    return NONE;
  }
  return fetchFile(url, inFolder(storageDir, folderKey, fileName), { onProgress, onSuccess, onFailure });
}

/** The path of a file that was fetched before. Fails when there is none; null when the device lists no storage. */
export async function isAttachmentDownloaded(
  kind: StorageType | null | undefined,
  fileName: string,
  folderKey: FolderKey,
): Promise<string | null> {
  const volumes = await getAllExternalDirs();
  if (!volumes.length) return null;
  for (const { path } of volumes) {
    const storageDir = getStoragePath(path, kind);
    const filePath = storageDir && inFolder(storageDir, folderKey, toFileName(fileName));
    if (await isFilePresent(filePath)) return filePath;
  }
  throw new Error("file is not downloaded");
}

export function deleteAttachment(path: string): void {
  void deleteFile(path).then(() => console.log(`delete file success ${path}`));
}
