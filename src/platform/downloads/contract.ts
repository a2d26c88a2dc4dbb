import type { TransferFailure } from "./failures";

export interface TransferOrder {
  /** Identifies the transfer, even after a restart of the app. */
  id: string;
  url: string;
  /**
   * Path of the downloaded file. Missing folders are created. If the transfer fails, the partial file isn't deleted.
   */
  destination: string;
}

export interface TransferHandlers {
  /** Called with the length that the server has announced, or with 0 or less if the length is unknown. */
  onBegin?(expectedBytes: number): void;
  /** Called about once a second with the progress, from 0 to 1. */
  onProgress(fraction: number): void;
  /** Called with the length of the file: the length that the server announced, or else the number of received bytes. */
  onDone(bytes: number): void;
  onError(code: TransferFailure): void;
}

export interface Transfer {
  id: string;
  /**
   * Replaces earlier handlers. If the transfer has already begun or succeeded, the new `onBegin` or `onDone` is called
   * immediately.
   */
  follow(handlers: TransferHandlers): void;
  /** Stops the transfer. Its handlers aren't called any more. */
  stop(): void;
}

/**
 * Downloads large files one after the other, in the order in which they were started. While the app is in the
 * background, the running transfer continues, but the next one may not start.
 */
export interface Transfers {
  start(order: TransferOrder, handlers: TransferHandlers): Transfer;
  /** Returns the transfers that began before the app was restarted. They may have finished in the meantime. */
  getSurviving(): Promise<Transfer[]>;
  /** Stops all transfers that were started or followed in this run of the app. */
  stopAll(): Promise<void>;
}
