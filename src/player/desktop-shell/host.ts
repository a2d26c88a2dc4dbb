import { isMacApp, isWindowsApp } from "@/core/utils";

/**
 * Functions that the desktop apps for Windows and Mac provide to store lessons on the computer. These functions don't
 * exist on phones.
 */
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

/** Calls a function of the desktop app. Resolves to undefined if the call fails or on phones. */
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
