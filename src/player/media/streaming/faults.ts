/*
 * Sorts errors of the streaming player by phrases in its message, exception and stack trace. The
 * first match wins, from connection errors through missing and unreadable files to decoding
 * errors, and the network state is asked only if nothing matched.
 */
import type { VideoFault } from "@/platform/video";
import { type ErrorType, errorType, getNetworkState, networkState } from "../../core";

const unreachable =
  /unable\s*to\s*connect\s*to|failed\s*to\s*connect\s*to|unable\s*to\s*resolve\s*host|request\s*timed\s*out/;
const unreadable = /unrecognized\s*media\s*format/;
const undecodable = /decoding_failed|decoder_init_failed/;

/**
 * Determines the type of an error from the messages of the native player. `origin` is the original URL of the slide.
 */
export function kindOfFault(fault: VideoFault, origin: string): ErrorType {
  // The patterns are in lower case, so the texts must be lowered before they are tested.
  const said = fault.errorString.toLowerCase();
  const exception = fault.errorException.toLowerCase();
  const trace = fault.errorStackTrace.toLowerCase();
  const either = `${said}\n${exception}`;
  const isFile = origin.startsWith("file://");

  // A 403 counts only in the exception, while a 500 counts in either text.
  const isRefused =
    /response\s*code\s*:\s*(500|403)/.test(exception) || /response\s*code\s*:\s*500/.test(said);
  if (isRefused || unreachable.test(either)) return errorType.INTERNET_EXCEPTION;
  if (either.includes("filenotfoundexception")) return errorType.FILE_NOT_FOUND_EXCEPTION;
  const isExceeding = trace.includes("exceeds_capabilities") || exception.includes("exceeds_capabilities");
  const isBroken =
    unreadable.test(either) ||
    /source\s*error/.test(exception) ||
    /error\s*code\s*parsing\s*container\s*unsupported/.test(said);
  // This comes before the capability check, so an exception with "source error" counts as a broken
  // source even if the trace says "exceeds_capabilities".
  if (isBroken) return isFile ? errorType.CORRUPTED_MEDIA : errorType.STREAMING_PLAYER_EXCEPTION;
  if (isExceeding) return errorType.EXCEED_CAPABILITIES;
  // Only the message is searched here, not the exception.
  if (undecodable.test(said)) return errorType.SECURE_MEDIA_DECODE_FAILED;
  const isOffline = origin.startsWith("http") && getNetworkState() === networkState.NETWORK_OFFLINE;
  return isOffline ? errorType.INTERNET_EXCEPTION : errorType.STREAMING_PLAYER_EXCEPTION;
}
