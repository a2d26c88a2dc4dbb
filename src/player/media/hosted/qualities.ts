import { KvoLogger } from "@/core/log";
import type { VideoTrack } from "../../core";

/** Parses a JSON list of video qualities, such as "720p". The entry "auto" is left out. */
export function readQualities(list: unknown): VideoTrack[] {
  if (typeof list !== "string") return [];
  try {
    const qualities: { id?: unknown }[] = JSON.parse(list);
    return qualities
      .map(({ id }) => Number.parseInt(String(id), 10))
      .filter((height) => height > 0)
      .map((height) => ({ height, bitrate: 0 }));
  } catch (error) {
    KvoLogger.info(
      "lplayer: YoutubePlayer",
      "onPlayerDuration()",
      `YV player parsing qualities failed ${error}`,
    );
    return [];
  }
}
