import type { StorageType } from "@/core/constants";
import { getStorageReadPermission, getStorageWritePermission } from "@/core/permissions";
import { getFileNameFromUrl, toFileName } from "@/core/utils";
import { fetchFile, type Waiting } from "./downloads";
import { deleteFile, getAllExternalDirs, getStoragePath, isFilePresent } from "./storage";

/** The id that is returned if no download was started. */
const NONE = 0;

/**
 * Id of the lesson, course, post, discussion or comment that the file belongs to. The file's folder is named after
 * this id.
 */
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
 * Downloads a file to the app's storage. Resolves to the id with which the download can be cancelled. If the download
 * could not be started, the failure callback has been called and the id is 0.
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

/**
 * Resolves to the path of a downloaded file, or to null if the device reports no storage. Rejects if the file doesn't
 * exist.
 */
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
