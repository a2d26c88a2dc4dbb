export interface StorageVolume {
  /** The app's own folder there. */
  path: string;
  /** Free bytes. */
  freemem: number;
}

export interface StoredEntry {
  name: string;
  isFolder: boolean;
}

export interface DownloadOrder {
  url: string;
  /** Where the file goes; missing folders are made, an earlier file is replaced. */
  path: string;
  /** The total is -1 while nobody knows it. */
  onProgress(receivedBytes: number, totalBytes: number): void;
}

export interface RunningDownload {
  /**
   * The answer's status, whatever it is, and its headers by their names in small letters. Rejects when no whole answer
   * came, with the message "canceled" when the download was cancelled. What came so far stays where it is.
   */
  result: Promise<{ status: number; headers: Record<string, string> }>;
  cancel(): void;
}

/** Files in the app's own folders. Paths begin with a slash and are as people read them, without escapes. */
export interface Files {
  /** The app's folder in the phone's own memory; empty where there is none. */
  getHome(): string;
  /** The phone's own memory comes first. */
  getVolumes(): Promise<StorageVolume[]>;
  list(folder: string): Promise<StoredEntry[]>;
  /** Bytes of a file, or of all that a folder holds; 0 when there is nothing. */
  getSize(path: string): Promise<number>;
  /** Replaces an earlier file and makes missing folders. */
  write(path: string, text: string): Promise<void>;
  /** Replaces an earlier file. */
  move(from: string, to: string): Promise<void>;
  /** Removes a file, or a folder with all it holds. What isn't there needs no removing. */
  remove(path: string): Promise<void>;
  download(order: DownloadOrder): RunningDownload;
  /** An address by which views show the file. */
  getAddress(path: string): Promise<string>;
  /** An address by which a frame shows a page of the device together with the files that lie beside it. */
  getPageAddress(path: string): Promise<string>;
  /** Shows the file in the device's own viewer; rejects when no app opens files of this type. */
  open(path: string, type: string): Promise<void>;
}
