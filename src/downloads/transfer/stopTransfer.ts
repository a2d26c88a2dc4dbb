import { deleteFiles } from "../storage/deleteFiles";
import { cancelCurrentDownload } from "./current";
import { dropEarly } from "./early";

/** Cancels all downloads in progress and deletes their partial files. */
export async function stopTransfer(): Promise<void> {
  const partialPath = cancelCurrentDownload();
  await Promise.all([dropEarly(), partialPath && deleteFiles([partialPath])]);
}
