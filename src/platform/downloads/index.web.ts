import { files } from "../files";
import type { Transfer, TransferHandlers, TransferOrder, Transfers } from "./contract";
import { CUT_OFF, NO_INTERNET, OTHERS, STORAGE_FULL } from "./failures";

export type { Transfer, TransferHandlers, TransferOrder, Transfers } from "./contract";

/** Writing to a file that is still being let go fails, so a transfer waits until the one before has ended. */
let lastEnd: Promise<unknown> = Promise.resolve();

function codeOf(error: Error, hasBegun: boolean): number {
  if (error.name === "QuotaExceededError") return STORAGE_FULL;
  return hasBegun && navigator.onLine ? CUT_OFF : NO_INTERNET;
}

function start({ id, url, destination }: TransferOrder, first: TransferHandlers): Transfer {
  let handlers: Partial<TransferHandlers> = first;
  let hasBegun = false;
  let cancel = () => {};
  let isStopped = false;

  const onProgress = (received: number, total: number) => {
    if (!hasBegun) handlers.onBegin?.(total);
    hasBegun = true;
    if (total > 0) handlers.onProgress?.(Math.min(received / total, 1));
  };
  async function run() {
    if (isStopped) return;
    const download = files.download({ url, path: destination, onProgress });
    cancel = download.cancel;
    try {
      const { status } = await download.result;
      if (status === 200) handlers.onDone?.();
      else handlers.onError?.(OTHERS);
    } catch (error) {
      if (isStopped) await files.remove(destination).catch(() => undefined);
      else handlers.onError?.(codeOf(error as Error, hasBegun));
    }
  }
  lastEnd = lastEnd.then(run);
  return {
    id,
    follow: (others) => {
      handlers = others;
    },
    stop: () => {
      handlers = {};
      isStopped = true;
      cancel();
    },
  };
}

/** A page that closes ends its transfers. */
export const transfers: Transfers = { start, getSurviving: async () => [] };
