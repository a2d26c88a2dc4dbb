import { getYoutubeVideoId, isHostedVideo } from "@/core/utils";

const SECONDS = [1, 60, 3600];

/** Converts a time such as "1h2m3s", "2m30s", "1:30" or "90" to seconds. Returns 0 if it can't be parsed. */
function readOffset(value: string): number {
  const fields = value.toLowerCase().replace("s", "").replace("m", ":").replace("h", ":").split(":");
  if (fields.length > 3) return 0;
  const numbers = fields.reverse().map((field) => Number.parseInt(field, 10));
  return numbers.reduce((sum, number, place) => sum + number * SECONDS[place], 0) || 0;
}

/** Start time of a YouTube link, in seconds. */
export function getYoutubeVideoTime(link: string): number {
  const [, query = ""] = link.split("?");
  const starts = query
    .split("&")
    .map((piece) => piece.split("="))
    .filter(([name, ...values]) => values.length === 1 && ["t", "start"].includes(name.trim().toLowerCase()));
  return readOffset(starts.at(-1)?.[1].trim() ?? "");
}

/**
 * Returns the id of a Vimeo video, which is the last number in the path. In links to private videos, a key follows the
 * id.
 */
export function getVimeoVideoId(link: string): string {
  const segments = link.split("?")[0].split("/").filter(Boolean);
  const last = segments.at(-1) ?? "";
  return /^\d+$/.test(last) ? last : (segments.at(-2) ?? "");
}

export interface HostedVideo {
  videoId: string;
  provider: "youtube" | "vimeo";
  /** Start time in seconds. */
  startTime: number;
}

/** Parses a link to a YouTube or Vimeo video. Returns null for other links. */
export function getYVVideoDetails(link: string): HostedVideo | null {
  const lowered = link.toLowerCase();
  if (isHostedVideo(lowered))
    return { videoId: getYoutubeVideoId(link), provider: "youtube", startTime: getYoutubeVideoTime(link) };
  return lowered.includes("vimeo.com")
    ? { videoId: getVimeoVideoId(link), provider: "vimeo", startTime: 0 }
    : null;
}
