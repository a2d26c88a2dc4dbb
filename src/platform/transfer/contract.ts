export interface UploadOrder {
  url: string;
  /** URI of the local file, as the picker has returned it. */
  fileUri: string;
  contentType: string;
  onProgress(sentBytes: number, totalBytes: number): void;
}

export interface RunningUpload {
  /**
   * Resolves to the status of the response, even for HTTP errors. Rejects if there was no response, or with the message
   * "canceled" if the upload was cancelled.
   */
  result: Promise<{ status: number }>;
  cancel(): void;
}

export interface Uploader {
  /** Uploads a local file with a PUT request, as a stream. */
  upload(order: UploadOrder): RunningUpload;
}
