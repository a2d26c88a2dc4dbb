import type { TransferFailure } from "./failures";

export interface TransferOrder {
  /** Finds the transfer again after a restart. */
  id: string;
  url: string;
  /** Missing folders are made. What has come so far lies there, also after a failure. */
  destination: string;
}

export interface TransferHandlers {
  /** Hears the bytes that the server announced; 0 or less when it didn't say. */
  onBegin?(expectedBytes: number): void;
  /** Hears what has come as a part of the whole, from 0 to 1, about once a second. */
  onProgress(fraction: number): void;
  /** Hears how long the file is: as announced, or else as many bytes as came. */
  onDone(bytes: number): void;
  /** Hears one of the `downloadError` codes. */
  onError(code: TransferFailure): void;
}

export interface Transfer {
  id: string;
  /** Takes the place of earlier handlers. That it has begun, or ended well, is told once more. */
  follow(handlers: TransferHandlers): void;
  /** Ends it; nothing is reported any more. */
  stop(): void;
}

/**
 * Transfers of large files, one after the other in the order in which they were started. They go on while the app is in
 * the background, where no new ones can be relied on.
 */
export interface Transfers {
  start(order: TransferOrder, handlers: TransferHandlers): Transfer;
  /** Those that the app's last run has left. */
  getSurviving(): Promise<Transfer[]>;
  /** Ends all that this run of the app has started or followed. */
  stopAll(): Promise<void>;
}
