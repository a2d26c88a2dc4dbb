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
  /** Gets the length that the server announced, or 0 or less if it announced none. */
  onBegin?(expectedBytes: number): void;
  /** Gets the progress from 0 to 1, about once a second. */
  onProgress(fraction: number): void;
  /** Gets the length of the file: the length that the server announced, or else the number of received bytes. */
  onDone(bytes: number): void;
  /** Gets one of the codes in `failures.ts`. */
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
