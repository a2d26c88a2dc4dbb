import type { Transfer } from "@/platform/downloads";

/** Until all of a file has come, it lies under a name that nobody takes for a stored file. */
export const PARTIAL = ".part";

/** The file that is being fetched. Its transfer begins once its address has been chosen and signed. */
export interface FileOnItsWay {
  fileId: string;
  /** Where the file lies once all of it has come. */
  path: string;
  task?: Transfer;
}

const state: { current?: FileOnItsWay } = {};

export function makeCurrent(file: FileOnItsWay): FileOnItsWay {
  state.current = file;
  return file;
}

/** Tells whether a file still counts; whoever has waited for something asks before going on. */
export const isCurrent = (file: FileOnItsWay): boolean => state.current === file;

/** Forgets a file that has ended, unless another has taken its place. */
export function resetDownloaderData(file?: FileOnItsWay): void {
  if (!file || isCurrent(file)) state.current = undefined;
}

/** The file whose transfer runs. */
export const getCurrentDownloadingFileId = (): string | undefined =>
  state.current?.task && state.current.fileId;

/** The file whose transfer is about to begin. */
export const getPreparedFileId = (): string | undefined =>
  state.current?.task ? undefined : state.current?.fileId;

/** Where the unfinished file of the current download lies. */
export const getCurrentPartialPath = (): string | undefined => state.current && state.current.path + PARTIAL;

/** Stops the current download, also one that is about to begin. Gives what is left of it, for the caller to delete. */
export function cancelCurrentDownload(): string | undefined {
  const partialPath = getCurrentPartialPath();
  state.current?.task?.stop();
  state.current = undefined;
  return partialPath;
}
