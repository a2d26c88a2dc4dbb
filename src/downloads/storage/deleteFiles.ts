import { deleteFile } from "@/core/files";
import { KvoLogger } from "@/core/log";
import { removeFromScannedFiles } from "./scannedFiles";

/** Deletes files and folders. One that can't be deleted doesn't keep the others. */
export async function deleteFiles(paths: (string | null | undefined)[] | null | undefined): Promise<void> {
  if (!paths?.length) KvoLogger.info("downloads", "deleteFiles", "nothing to delete");
  const named = (paths ?? []).flatMap((path) => path?.trim() || []);
  // All at once: nobody may find the last one while the first is being deleted.
  for (const path of named) removeFromScannedFiles(path);
  for (const path of named) await deleteFile(path);
}
