import { deleteFiles } from "../storage/deleteFiles";
import { cancelCurrentDownload } from "./current";

/** Ends the current download and deletes what has come of it. */
export async function stopTransfer(): Promise<void> {
  const partialPath = cancelCurrentDownload();
  if (partialPath) await deleteFiles([partialPath]);
}
