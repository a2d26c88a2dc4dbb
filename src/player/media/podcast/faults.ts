/*
 * Sorts audio errors by searching the player's messages for known phrases. The checks run in a
 * fixed order and the first match decides, so a message with both a 500 and a missing file counts
 * as an internet error.
 */
import type { VideoFault } from "@/platform/video";
import { type ErrorType, errorType, getNetworkState, networkState } from "../../core";

const refused = /Response\s*code\s*:\s*500/;
const forbidden = /Response\s*code\s*:\s*403/;
const unreachable =
  /Unable\s*to\s*connect\s*to|Failed\s*to\s*connect\s*to|Unable\s*to\s*resolve\s*host|request\s*timed\s*out/;

/** Determines the type of an audio error from the messages of the native player. */
export function kindOfSoundFault({ errorException, errorString }: VideoFault, origin: string): ErrorType {
  const either = `${errorException}\n${errorString}`;
  if (refused.test(either) || forbidden.test(errorException) || unreachable.test(either))
    return errorType.INTERNET_EXCEPTION;
  if (either.includes("FileNotFoundException")) return errorType.FILE_NOT_FOUND_EXCEPTION;
  // An unreadable format means a damaged file only if the slide is on the device.
  if (/Unrecognized\s*media\s*format/.test(either))
    return origin.startsWith("file://") ? errorType.CORRUPTED_MEDIA : errorType.STREAMING_PLAYER_EXCEPTION;
  // Without a known phrase, a web address still counts as an internet error while the device is
  // offline.
  const isOffline = origin.startsWith("http") && getNetworkState() === networkState.NETWORK_OFFLINE;
  return isOffline ? errorType.INTERNET_EXCEPTION : errorType.STREAMING_PLAYER_EXCEPTION;
}
