export interface StorageVolume {
  /** The app's own folder on this volume. */
  path: string;
  /** Free space in bytes. */
  freemem: number;
}

export interface StoredEntry {
  name: string;
  isFolder: boolean;
}

export interface DownloadOrder {
  url: string;
  /** Target path. Missing folders are created, and an existing file is replaced. */
  path: string;
  /** `totalBytes` is -1 if the total is unknown. */
  onProgress(receivedBytes: number, totalBytes: number): void;
}

export interface RunningDownload {
  /**
   * Resolves to the status of the response, even for HTTP errors, and its headers with lower-case names. Rejects if the
   * response is incomplete, or with the message "canceled" if the download was cancelled. The partial file stays in
   * place.
   */
  result: Promise<{ status: number; headers: Record<string, string> }>;
  cancel(): void;
}

/** Files in the app's own folders. Paths begin with a slash and are not escaped. */
export interface Files {
  /** Path of the app's folder in the phone's own storage, or an empty string if the app has no such folder. */
  getHome(): string;
  /** Returns all storage volumes. The first one is the phone's built-in storage. */
  getVolumes(): Promise<StorageVolume[]>;
  list(folder: string): Promise<StoredEntry[]>;
  /** Size in bytes of a file, or of all files in a folder. 0 if the path doesn't exist. */
  getSize(path: string): Promise<number>;
  /** Replaces an existing file and creates missing folders. */
  write(path: string, text: string): Promise<void>;
  /** Replaces an existing file. */
  move(from: string, to: string): Promise<void>;
  /** Deletes a file, or a folder with its contents. Does nothing if the path doesn't exist. */
  remove(path: string): Promise<void>;
  download(order: DownloadOrder): RunningDownload;
  /** Returns a URL from which the app's views, such as images, can load the file. */
  getAddress(path: string): Promise<string>;
  /** Returns a URL with which a web view can open a stored page and the files beside it. */
  getPageAddress(path: string): Promise<string>;
  /** Opens the file in another app. Rejects if no app can open files of this type. */
  open(path: string, type: string): Promise<void>;
}
