import { files } from "../files";
import type { Transfer, TransferHandlers, TransferOrder, Transfers } from "./contract";
import { CUT_OFF, NO_INTERNET, OTHERS, STORAGE_FULL, type TransferFailure } from "./failures";

export type { Transfer, TransferHandlers, TransferOrder, Transfers } from "./contract";

/**
 * Minimum time between two progress events. A video arrives in about a thousand chunks, and the app renders again for
 * each progress event.
 */
const BETWEEN_REPORTS_MS = 1000;

/**
 * Writing to a file fails while a stopped transfer still has it open, so each transfer waits until the previous one has
 * ended.
 */
let lastEnd: Promise<unknown> = Promise.resolve();

function codeOf(error: Error, hasBegun: boolean): TransferFailure {
  if (error.name === "QuotaExceededError") return STORAGE_FULL;
  return hasBegun && navigator.onLine ? CUT_OFF : NO_INTERNET;
}

function start({ id, url, destination }: TransferOrder, first: TransferHandlers): Transfer {
  let handlers: Partial<TransferHandlers> = first;
  let hasBegun = false;
  let announced = 0;
  let length: number | undefined;
  let cancel = () => {};
  let isStopped = false;

  let reportedAt = 0;
  const onProgress = (received: number, total: number) => {
    if (!hasBegun) handlers.onBegin?.(total);
    hasBegun = true;
    announced = total;
    const now = Date.now();
    if (total <= 0 || now - reportedAt < BETWEEN_REPORTS_MS) return;
    reportedAt = now;
    handlers.onProgress?.(Math.min(received / total, 1));
  };
  async function run() {
    if (isStopped) return;
    const download = files.download({ url, path: destination, onProgress });
    cancel = download.cancel;
    try {
      const { status } = await download.result;
      if (status !== 200) return handlers.onError?.(OTHERS);
      length = announced > 0 ? announced : await files.getSize(destination);
      handlers.onDone?.(length);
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
      if (hasBegun) others.onBegin?.(announced);
      if (length !== undefined) others.onDone(length);
    },
    stop: () => {
      handlers = {};
      isStopped = true;
      cancel();
    },
  };
}

/** Transfers end when the page is closed, so none survive. */
export const transfers: Transfers = {
  start,
  getSurviving: async () => [],
  stopAll: async () => undefined,
};
