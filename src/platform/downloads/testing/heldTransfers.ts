import type { Transfer, TransferHandlers, TransferOrder } from "../contract";

/** A transfer whose course a test decides. */
export interface HeldTransfer extends TransferOrder, TransferHandlers {
  onBegin(expectedBytes: number): void;
  isStopped: boolean;
  hasEnded: boolean;
}

/** The phone's transfers. Tests put them in the place of `@/platform/downloads`. */
export function createHeldTransfers() {
  const held: HeldTransfer[] = [];
  const surviving: (Pick<Transfer, "id"> & { stop: jest.Mock; follow: jest.Mock })[] = [];

  function start(order: TransferOrder, first: TransferHandlers): Transfer {
    let handlers = first;
    let length = 0;
    const transfer: HeldTransfer = {
      ...order,
      isStopped: false,
      hasEnded: false,
      onBegin: (bytes) => handlers.onBegin?.(bytes),
      onProgress: (fraction) => handlers.onProgress(fraction),
      onDone: (bytes) => {
        transfer.hasEnded = true;
        length = bytes;
        handlers.onDone(bytes);
      },
      onError: (code) => {
        transfer.hasEnded = true;
        handlers.onError(code);
      },
    };
    held.push(transfer);
    return {
      id: order.id,
      follow: (others) => {
        handlers = others;
        if (transfer.hasEnded) others.onDone(length);
      },
      stop: () => {
        transfer.isStopped = true;
      },
    };
  }
  /** The one that runs; others wait until it has ended. */
  const current = () => held.find(({ isStopped, hasEnded }) => !isStopped && !hasEnded);
  return { transfers: { start, getSurviving: async () => surviving }, held, surviving, current };
}
