import { deleteFile } from "@/core/files";
import { KvoLogger } from "@/core/log";
import { removeFromScannedFiles } from "./scannedFiles";

/** Deletes files and folders. If one of them can't be deleted, the function continues with the next one. */
export async function deleteFiles(paths: (string | null | undefined)[] | null | undefined): Promise<void> {
  if (!paths?.length) KvoLogger.info("downloads", "deleteFiles", "nothing to delete");
  const named = (paths ?? []).flatMap((path) => path?.trim() || []);
  // Remove all paths from the list before the first file is deleted, so that no lookup returns a file that is about to
  // be deleted.
  for (const path of named) removeFromScannedFiles(path);
  for (const path of named) await deleteFile(path);
}
