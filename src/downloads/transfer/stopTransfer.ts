import { deleteFiles } from "../storage/deleteFiles";
import { cancelCurrentDownload } from "./current";
import { dropEarly } from "./early";

/**
 * Cancels the current download and all transfers of files that aren't first in the queue yet, and deletes their partial
 * files.
 */
export async function stopTransfer(): Promise<void> {
  const partialPath = cancelCurrentDownload();
  await Promise.all([dropEarly(), partialPath && deleteFiles([partialPath])]);
}
