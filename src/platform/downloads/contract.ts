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
  onDone(): void;
  /** Hears one of the `downloadError` codes. */
  onError(code: number): void;
}

export interface Transfer {
  id: string;
  /** Takes the place of earlier handlers. */
  follow(handlers: TransferHandlers): void;
  /** Ends it; nothing is reported any more. */
  stop(): void;
}

/** Transfers of large files, which go on while the app is in the background. */
export interface Transfers {
  start(order: TransferOrder, handlers: TransferHandlers): Transfer;
  /** Those that the app's last run has left. */
  getSurviving(): Promise<Transfer[]>;
}
