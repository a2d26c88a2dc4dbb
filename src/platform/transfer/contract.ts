export interface UploadOrder {
  url: string;
  /** Address of the local file as its picker gave it. */
  fileUri: string;
  contentType: string;
  onProgress(sentBytes: number, totalBytes: number): void;
}

export interface RunningUpload {
  /**
   * The answer's status, whatever it is. Rejects when no answer came, with the message "canceled" when the
   * upload was cancelled.
   */
  result: Promise<{ status: number }>;
  cancel(): void;
}

export interface Transfer {
  /** Sends a local file with PUT, as a stream. */
  upload(order: UploadOrder): RunningUpload;
}
