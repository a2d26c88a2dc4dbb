import type { VideoFault } from "./contract";

/** Creates an HTTP error with the texts of the Android player, by which the app classifies errors. */
export const badStatus = (status: unknown): VideoFault => ({
  errorString: "ERROR_CODE_IO_BAD_HTTP_STATUS",
  errorException: `Source error: Response code: ${status}`,
  errorStackTrace: "",
});
