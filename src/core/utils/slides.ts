/*
 * Finds the slide that belongs to a media URL. Both the URL and the file name of each slide are
 * reduced to a bare name, or to the video id for hosted videos, and the first equal pair wins.
 */
import { getYoutubeVideoId, isHostedVideo } from "./hostedVideo";

export interface SlideFile {
  fileName?: string | null;
}

const MANIFEST_ENDING = /\/(?:webTrack\.mpd|stream\.mpd|stream\.m3u8)$/;
const VARIANT_ENDING = /_(?:uenc|lenc|cenc|dcf|ctr|cencm4f)$/;

const beforeLastDot = (text: string) => (text.includes(".") ? text.slice(0, text.lastIndexOf(".")) : text);
const afterLastSlash = (text: string) => text.slice(text.lastIndexOf("/") + 1);

function mediaNameOf(address: string): string {
  // The manifest has to go first, because the endings after it are only recognised at the end:
  // "x/a_cenc.mp4/stream.mpd" becomes "x/a_cenc.mp4", then "a".
  const file = address.replace(MANIFEST_ENDING, "");
  if (isHostedVideo(file)) return getYoutubeVideoId(file);
  return afterLastSlash(beforeLastDot(file)).replace(VARIANT_ENDING, "");
}

const slideNameOf = ({ fileName }: SlideFile): string =>
  isHostedVideo(fileName ?? "") ? getYoutubeVideoId(fileName ?? "") : beforeLastDot(fileName ?? "");

/** Returns the index of the slide with this media URL, or -1. Used to open the slide of a bookmark. */
export function getSlideNumber(
  mediaAddress = "",
  slides: Readonly<Record<number, SlideFile | null | undefined>> = {},
): number {
  const name = mediaNameOf(mediaAddress).trim();
  return Object.values(slides).findIndex((slide) => slideNameOf(slide ?? {}).trim() === name);
}
