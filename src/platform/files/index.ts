import { requireOptionalNativeModule } from "expo-modules-core";
import { toAddress } from "./address";
import type { Files } from "./contract";
import { startDownload } from "./phoneDownload";

export { toPath } from "./address";
export type { DownloadOrder, Files, RunningDownload, StorageVolume, StoredEntry } from "./contract";

/** Our native module for Android (see `modules/device-files`). It takes paths that are not escaped. */
interface DeviceFiles extends Omit<Files, "getHome" | "download" | "getAddress" | "getPageAddress" | "open"> {
  getHome(): string | null;
  makeFolder(path: string): Promise<void>;
  show(address: string, type: string): Promise<void>;
}

/**
 * Throws if the module is missing. The methods that call it are async, so their callers see a
 * rejected promise instead of an exception.
 */
function device(): DeviceFiles {
  const module = requireOptionalNativeModule<DeviceFiles>("DeviceFiles");
  if (!module) throw new Error("This device keeps no files");
  return module;
}

/**
 * "/phone/a b/x.pdf" gives "/phone/a b".
 */
const folderOf = (path: string) => path.slice(0, path.lastIndexOf("/"));

async function open(path: string, type: string): Promise<void> {
  const { getContentUriAsync } = await import("expo-file-system/legacy");
  await device().show(await getContentUriAsync(toAddress(path)), type);
}

export const files: Files = {
  // Synchronous and without `device()`, so a missing module gives an empty string instead of an
  // exception.
  getHome: () => requireOptionalNativeModule<DeviceFiles>("DeviceFiles")?.getHome() ?? "",
  getVolumes: async () => device().getVolumes(),
  list: async (folder) => device().list(folder),
  getSize: async (path) => device().getSize(path),
  write: async (path, text) => device().write(path, text),
  move: async (from, to) => device().move(from, to),
  remove: async (path) => device().remove(path),
  download: (order) => startDownload(order, async () => device().makeFolder(folderOf(order.path))),
  getAddress: async (path) => toAddress(path),
  getPageAddress: async (path) => toAddress(path),
  open,
};
