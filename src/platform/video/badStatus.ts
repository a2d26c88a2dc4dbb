import type { VideoFault } from "./contract";

/** The server refused the film, in the words that the app sorts faults by. */
export const badStatus = (status: unknown): VideoFault => ({
  errorString: "ERROR_CODE_IO_BAD_HTTP_STATUS",
  errorException: `Source error: Response code: ${status}`,
  errorStackTrace: "",
});
