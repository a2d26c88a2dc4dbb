import { deleteFile } from "@/core/files";
import { KvoLogger } from "@/core/log";
import { removeFromScannedFiles } from "./scannedFiles";

/** Deletes files and folders. One that can't be deleted doesn't keep the others. */
export async function deleteFiles(paths: (string | null | undefined)[] | null | undefined): Promise<void> {
  if (!paths?.length) KvoLogger.info("downloads", "deleteFiles", "nothing to delete");
  for (const entry of paths ?? []) {
    const path = entry?.trim();
    if (!path) continue;
    removeFromScannedFiles(path);
    await deleteFile(path);
  }
}
