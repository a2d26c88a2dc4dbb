import type { Transfer } from "@/platform/downloads";

/** Suffix of files that are not completely downloaded, so that they aren't taken for complete ones. */
export const PARTIAL = ".part";

/** A file that is being downloaded. `task` is missing until the file's URL has been chosen and signed. */
export interface FileOnItsWay {
  fileId: string;
  /** Final path of the file, once it is complete. */
  path: string;
  task?: Transfer;
}

const state: { current?: FileOnItsWay } = {};

export function makeCurrent(file: FileOnItsWay): FileOnItsWay {
  state.current = file;
  return file;
}

/** Whether a file is still the current download. Check this after each `await`. */
export const isCurrent = (file: FileOnItsWay): boolean => state.current === file;

/** Clears the current download. If `file` is given, nothing happens unless `file` is the current download. */
export function resetDownloaderData(file?: FileOnItsWay): void {
  if (!file || isCurrent(file)) state.current = undefined;
}

/** Returns the id of the current file if its transfer has started. */
export const getCurrentDownloadingFileId = (): string | undefined =>
  state.current?.task && state.current.fileId;

/** Returns the id of the current file if its transfer has not started yet. */
export const getPreparedFileId = (): string | undefined =>
  state.current?.task ? undefined : state.current?.fileId;

export const getCurrentPartialPath = (): string | undefined => state.current && state.current.path + PARTIAL;

/**
 * Cancels the current download, even before its transfer has started. Returns the path of its partial file, which the
 * caller deletes.
 */
export function cancelCurrentDownload(): string | undefined {
  const partialPath = getCurrentPartialPath();
  state.current?.task?.stop();
  state.current = undefined;
  return partialPath;
}
