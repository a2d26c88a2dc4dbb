/*
 * Implements file operations on directory and file handles of the browser's private file system.
 * Each method first resolves its path to a handle, then works on that handle. A missing path
 * counts as size 0 and as already removed, while other errors reach the caller.
 */
import type { Files, StoredEntry } from "./contract";
import { startDownload } from "./download.web";
import { getPageAddress } from "./pages.web";
import { HOME, openFile, openFolder, split } from "./privateFolder.web";
import { openInNewTab } from "./viewer.web";

export { toPath } from "./address";
export type { DownloadOrder, Files, RunningDownload, StorageVolume, StoredEntry } from "./contract";

/** False for the temporary files with the extension `.crswap`, which browsers create while they write a file. */
const isOwnEntry = (name: string) => !name.endsWith(".crswap");

/**
 * Calls itself for each entry of a folder, so files in nested folders are counted too.
 */
async function getSizeOf(handle: FileSystemHandle): Promise<number> {
  if (handle.kind === "file") return (await (handle as FileSystemFileHandle).getFile()).size;
  let size = 0;
  for await (const inner of (handle as FileSystemDirectoryHandle).values()) size += await getSizeOf(inner);
  return size;
}

const isMissing = (error: unknown) => (error as Error).name === "NotFoundError";

/** The browser's private file system simulates the phone's storage. */
export const files: Files = {
  getHome: () => HOME,
  getVolumes: async () => {
    const { quota = 0, usage = 0 } = await navigator.storage.estimate();
    // The browser's estimate covers the whole site: a quota of 100 with 30 used leaves 70.
    return [{ path: HOME, freemem: quota - usage }];
  },
  list: async (path) => {
    const entries: StoredEntry[] = [];
    for await (const { name, kind } of (await openFolder(path)).values())
      if (isOwnEntry(name)) entries.push({ name, isFolder: kind === "directory" });
    return entries;
  },
  getSize: async (path) => {
    try {
      // The path may name either kind, so it is tried as a folder if it can't be opened as a file.
      // The error of the second attempt then decides the result.
      const handle = await openFile(path).catch(() => openFolder(path));
      return await getSizeOf(handle);
    } catch (error) {
      if (isMissing(error)) return 0;
      throw error;
    }
  },
  write: async (path, text) => {
    const target = await (await openFile(path, { create: true })).createWritable();
    await target.write(text);
    // The browser puts the written text into the file only on closing.
    await target.close();
  },
  move: async (from, to) => {
    const { folder, name } = split(to);
    // The source is opened first, so if that fails, no target folder is created.
    await (await openFile(from)).move(await openFolder(folder, { create: true }), name);
  },
  remove: async (path) => {
    const { folder, name } = split(path);
    try {
      // Without `recursive`, removing a folder that has contents fails.
      await (await openFolder(folder)).removeEntry(name, { recursive: true });
    } catch (error) {
      if (!isMissing(error)) throw error;
    }
  },
  download: startDownload,
  // Each call creates a new object URL, which holds the file until it is revoked or the page
  // closes.
  getAddress: async (path) => URL.createObjectURL(await (await openFile(path)).getFile()),
  getPageAddress,
  open: openInNewTab,
};
