import { deleteFiles } from "../storage/deleteFiles";
import { type FileOnItsWay, getCurrentPartialPath, PARTIAL } from "./current";

/**
 * Files whose transfers start before their turn in the queue, because the system may not let new transfers
 * start while the app is in the background.
 */
const early = new Map<string, FileOnItsWay>();

export const isEarly = (file: FileOnItsWay): boolean => early.get(file.fileId) === file;

/** Registers a file whose transfer starts before its turn in the queue, unless it is registered already. */
export function makeEarly(fileId: string, path: string): FileOnItsWay | undefined {
  if (early.has(fileId)) return undefined;
  const file = { fileId, path };
  early.set(fileId, file);
  return file;
}

/** Cancels the transfers of files that are no longer wanted, and deletes their partial files. */
export async function dropEarly(isWanted = (_fileId: string) => false): Promise<void> {
  const dropped = [...early.values()].filter(({ fileId }) => !isWanted(fileId));
  for (const { fileId, task } of dropped) {
    early.delete(fileId);
    task?.stop();
  }
  if (dropped.length) await deleteFiles(dropped.map(({ path }) => path + PARTIAL));
}

/**
 * Called when it is the file's turn in the queue. Returns the file if its transfer was already started before
 * and hasn't failed.
 */
export function takeEarly(fileId: string, path: string): FileOnItsWay | undefined {
  const file = early.get(fileId);
  early.delete(fileId);
  if (file?.path === path) return file.task && file;
  file?.task?.stop();
  return undefined;
}

/** Whether a download still needs the partial file at this path. */
export const isOnItsWay = (path: string): boolean =>
  path === getCurrentPartialPath() || [...early.values()].some((file) => file.path + PARTIAL === path);
