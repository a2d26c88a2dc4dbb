import type { VideoFault } from "./contract";

/** An HTTP error in the format of the phone's player, which the app uses to classify errors. */
export const badStatus = (status: unknown): VideoFault => ({
  errorString: "ERROR_CODE_IO_BAD_HTTP_STATUS",
  errorException: `Source error: Response code: ${status}`,
  errorStackTrace: "",
});
