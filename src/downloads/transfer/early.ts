import { deleteFiles } from "../storage/deleteFiles";
import { type FileOnItsWay, getCurrentPartialPath, PARTIAL } from "./current";

/**
 * Files whose turn is yet to come. The phone is given them while the app is in front, because nothing can be relied on
 * to begin in the background.
 */
const early = new Map<string, FileOnItsWay>();

export const isEarly = (file: FileOnItsWay): boolean => early.get(file.fileId) === file;

/** Notes a file whose transfer begins before its turn in the queue. Nothing when it has begun already. */
export function makeEarly(fileId: string, path: string): FileOnItsWay | undefined {
  if (early.has(fileId)) return undefined;
  const file = { fileId, path };
  early.set(fileId, file);
  return file;
}

/** Ends the transfers of files that are not wanted any more and deletes what has arrived of them. */
export async function dropEarly(isWanted = (_fileId: string) => false): Promise<void> {
  const dropped = [...early.values()].filter(({ fileId }) => !isWanted(fileId));
  for (const { fileId, task } of dropped) {
    early.delete(fileId);
    task?.stop();
  }
  if (dropped.length) await deleteFiles(dropped.map(({ path }) => path + PARTIAL));
}

/** The file whose turn has come, if its transfer has begun or ended well. */
export function takeEarly(fileId: string, path: string): FileOnItsWay | undefined {
  const file = early.get(fileId);
  early.delete(fileId);
  if (file?.path === path) return file.task && file;
  file?.task?.stop();
  return undefined;
}

/** Tells whether something is still being written to a path. */
export const isOnItsWay = (path: string): boolean =>
  path === getCurrentPartialPath() || [...early.values()].some((file) => file.path + PARTIAL === path);
