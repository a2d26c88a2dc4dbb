import { isMacApp, isWindowsApp } from "@/core/utils";

/** Functions of the desktop shells for storing lessons on the computer. They don't exist on phones. */
interface DesktopHost {
  getStatusOfLessonDownload: Method;
  /** Returns the lesson's files as JSON. */
  getLessonDownloadData: Method;
  cancelLessonDownload: Method;
  deleteLessonDownload: Method;
  getCurDownloadDirectory: Method;
  selectDownloadFolder: Method;
  getProductDownloadStats: Method;
  downloadFile: Method;
}
type Method = (...values: unknown[]) => Promise<unknown>;
type Id = number | string;

const isInDesktopShell = () => isWindowsApp() || isMacApp();

/** Resolves to undefined outside the desktop shells, and if the call fails. */
export async function askHost(method: keyof DesktopHost, ...values: unknown[]): Promise<unknown> {
  if (!isInDesktopShell()) return undefined;
  try {
    return await (globalThis as { sample?: DesktopHost }).sample?.[method](...values);
  } catch (error) {
    console.error("Method failed. HRESULT:", error);
    return undefined;
  }
}

export const getLessonDownloadStatusForDesktopApp = (bundleId: Id, courseId: Id, lessonId: Id, version: Id) =>
  askHost("getStatusOfLessonDownload", bundleId, courseId, lessonId, version);

export const getLessonDownloadDataForDesktopApp = (bundleId: Id, courseId: Id, lessonId: Id, version: Id) =>
  askHost("getLessonDownloadData", bundleId, courseId, lessonId, version);

export const cancelLessonDownloadingInDesktopApp = (...ids: [Id, Id, Id]) =>
  askHost("cancelLessonDownload", ...ids);

export const deleteDownloadedLessonInDesktopApp = (...ids: [Id, Id, Id]) =>
  askHost("deleteLessonDownload", ...ids);

export const getCurrentDownloadDirectory = () => askHost("getCurDownloadDirectory");
export const selectDownloadFolder = () => askHost("selectDownloadFolder");
export const getProductDownloadStats = () => askHost("getProductDownloadStats");
