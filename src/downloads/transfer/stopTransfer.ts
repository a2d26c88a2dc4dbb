import { deleteFiles } from "../storage/deleteFiles";
import { cancelCurrentDownload } from "./current";
import { dropEarly } from "./early";

/** Ends the current download, with those that were to follow, and deletes what has come of them. */
export async function stopTransfer(): Promise<void> {
  const partialPath = cancelCurrentDownload();
  await Promise.all([dropEarly(), partialPath && deleteFiles([partialPath])]);
}
