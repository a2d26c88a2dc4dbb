import type { Transfer, TransferHandlers, TransferOrder } from "../contract";

/** A transfer that is controlled by the test. */
export interface HeldTransfer extends TransferOrder, TransferHandlers {
  onBegin(expectedBytes: number): void;
  isStopped: boolean;
  hasEnded: boolean;
}

/** A mock of the phone's transfers, which replaces `@/platform/downloads` in tests. */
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
  /** The running transfer. All later transfers wait until it has ended. */
  const current = () => held.find(({ isStopped, hasEnded }) => !isStopped && !hasEnded);
  return { transfers: { start, getSurviving: async () => surviving }, held, surviving, current };
}
