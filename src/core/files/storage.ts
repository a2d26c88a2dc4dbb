import {
  deviceType,
  OS,
  type StoragePermissionStatus,
  type StorageType,
  storageFolder,
  storagePermissionStatus,
  storageType,
} from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { files, type StorageVolume } from "@/platform/files";

const { PERMISSION_GRANTED_WRITABLE, PERMISSION_GRANTED_NOT_WRITABLE } = storagePermissionStatus;
const isIos = OS === deviceType.DEVICE_IOS;

const folders: Readonly<Record<StorageType, string>> = {
  [storageType.STORAGE_TYPE_COURSE]: storageFolder.COURSE_FOLDER,
  [storageType.STORAGE_TYPE_DISCUSSION_ATTACHMENTS]: storageFolder.DISCUSSION_ATTACHMENTS_FOLDER,
  [storageType.STORAGE_TYPE_LESSON_ATTACHMENTS]: storageFolder.LESSON_ATTACHMENTS_FOLDER,
  [storageType.STORAGE_TYPE_TEST_ATTACHMENTS]: storageFolder.TEST_ATTACHMENTS_FOLDER,
  [storageType.STORAGE_TYPE_CERTIFICATES]: storageFolder.CERTIFICATE_FOLDER,
  [storageType.STORAGE_TYPE_RESOURCE]: storageFolder.RESOURCE_FOLDER,
};

/** If the file operation fails, the error is logged and the fallback value is returned. */
async function attempt<T>(name: string, path: string, work: Promise<T>, otherwise: T): Promise<T> {
  try {
    return await work;
  } catch (error) {
    KvoLogger.warn("storage", name, `${path} ${error}`);
    return otherwise;
  }
}

/** Returns the app's folder on each storage volume, starting with the phone's internal memory. */
export const getAllExternalDirs = (): Promise<StorageVolume[]> =>
  attempt("getAllExternalDirs", "", files.getVolumes(), []);

/**
 * Returns the path of the folder for a type of file. The folder is inside `base`, or in the phone's internal memory if
 * `base` is missing. On iOS, `base` is ignored.
 */
export function getStoragePath(base?: string | null, kind?: StorageType | null): string | null {
  const root = (!isIos && base?.trim()) || files.getHome();
  if (!root) return null;
  const folder = folders[kind as StorageType] ?? storageFolder.DISCUSSION_ATTACHMENTS_FOLDER;
  const path = `${root.replaceAll('"', "")}/${folder}`;
  return path.startsWith("/") ? path : null;
}

/** Checks whether a folder is writable by writing a file to it. Creates the folder if it is missing. */
export async function testPermissionForPath(path?: string | null): Promise<StoragePermissionStatus> {
  if (isIos) return PERMISSION_GRANTED_WRITABLE;
  if (!path) return PERMISSION_GRANTED_NOT_WRITABLE;
  const test = files.write(`${path}/kvoTstFile.txt`, "kvoTest").then(() => PERMISSION_GRANTED_WRITABLE);
  return attempt<StoragePermissionStatus>(
    "testPermissionForPath",
    path,
    test,
    PERMISSION_GRANTED_NOT_WRITABLE,
  );
}

export const checkReadWritePermissionsForDirectory = async (path?: string | null) => ({
  permission: await testPermissionForPath(path),
  isGrantedNow: false,
});

export const getFileSize = async (path?: string | null): Promise<number> =>
  path ? attempt("getFileSize", path, files.getSize(path), 0) : 0;

export const isFilePresent = async (path?: string | null): Promise<boolean> => (await getFileSize(path)) > 0;

export async function deleteFile(path?: string | null): Promise<void> {
  if (path?.trim()) await attempt("deleteFile", path, files.remove(path), undefined);
}
