import type { TransferFailure } from "./failures";

export interface TransferOrder {
  /** Identifies the transfer after the app was restarted. */
  id: string;
  url: string;
  /** Missing folders are created. A partial file stays there, even after a failure. */
  destination: string;
}

export interface TransferHandlers {
  /** Gets the length that the server announced, or 0 or less if it announced none. */
  onBegin?(expectedBytes: number): void;
  /** Gets the progress from 0 to 1, about once a second. */
  onProgress(fraction: number): void;
  /** Gets the file's length: the announced one, or else the number of received bytes. */
  onDone(bytes: number): void;
  /** Gets one of the `downloadError` codes. */
  onError(code: TransferFailure): void;
}

export interface Transfer {
  id: string;
  /**
   * Replaces earlier handlers. If the transfer has already begun or succeeded, the new handlers are called for this,
   * too.
   */
  follow(handlers: TransferHandlers): void;
  /** Stops the transfer. Its handlers aren't called any more. */
  stop(): void;
}

/**
 * Downloads large files one after the other, in the order in which they were started. Transfers continue in the
 * background, but new ones may not start there.
 */
export interface Transfers {
  start(order: TransferOrder, handlers: TransferHandlers): Transfer;
  /** Returns transfers that are still running from before the app was restarted. */
  getSurviving(): Promise<Transfer[]>;
  /** Stops all transfers that were started or followed in this run of the app. */
  stopAll(): Promise<void>;
}
