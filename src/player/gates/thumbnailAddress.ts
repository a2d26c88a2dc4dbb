import { urls } from "@/core/constants";
import { getYoutubeVideoId } from "@/core/utils";
import { buildValues } from "@/platform/build";
import { type MediaType, mediaType } from "@/ui-mobile/enums";
import { isMediaAudio } from "../core";

export interface ThumbnailSource {
  uri: string;
  type: MediaType;
  schoolId: number;
  courseId?: number;
  lessonId: number;
  questionId?: number;
  contentPath?: string | null;
}

const YOUTUBE_PICTURES = buildValues.YOUTUBE_PICTURES_URL ?? "https://img.youtube.com";
const VIMEO_SITE = buildValues.VIMEO_URL ?? "https://vimeo.com";
const VIMEO_TIMEOUT_MS = 3000;

/** The picture that the download has laid beside a film. */
function besideDownload(uri: string): string | undefined {
  const legacy = /\.cencm4f|_cencm4f\.mp4/;
  if (uri.search(legacy) > 0) return uri.replace(legacy, "_HQ.png");
  if (uri.indexOf("_stream_") <= 0) return undefined;
  const manifest = /_stream_(ctr|cenc)\.mpd|_stream_(ctr|cenc|cbcs)\.m3u8|_stream_ctr\.lds/g;
  return uri.replace(manifest, "_HQ.png").replace("-1", "").replace("-2", "");
}

/** The platform makes a picture of each film, under the name of its folder. */
function ofStream({ uri, schoolId, courseId, lessonId, questionId, contentPath }: ThumbnailSource): string {
  const host = urls.THUMBNAIL_CDN_BASE_URL;
  if (uri.indexOf("/v6/") > 0) return `${host}/v6/schools/${contentPath}/thumbnail_HQ.png`;
  const version = ["v4", "v5"].find((one) => uri.includes(`/${one}/`)) ?? "v3";
  const folder = uri.split("/").at(-2) ?? "";
  const name = `${folder.slice(0, Math.max(0, folder.lastIndexOf("_")))}_AQ.png`;
  const school = `${host}/${version}/schools/${schoolId}`;
  return courseId
    ? `${school}/courses/${courseId}/${lessonId}/${name}`
    : `${school}/mock_tests/999999/${questionId}/${name}`;
}

async function ofVimeo(uri: string, request: AbortController): Promise<string | undefined> {
  const timer = setTimeout(() => request.abort(), VIMEO_TIMEOUT_MS);
  try {
    const query = new URLSearchParams({ url: uri, width: "1280", height: "720" });
    const reply = await fetch(`${VIMEO_SITE}/api/oembed.json?${query}`, { signal: request.signal });
    const { thumbnail_url } = reply.ok ? await reply.json() : {};
    return typeof thumbnail_url === "string" ? thumbnail_url : undefined;
  } catch (error) {
    console.log("Failed to get vimeo thumbnail ", error);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

/** A still picture of a slide; none for kinds that have no such thing. */
export async function getThumbnail(
  source: ThumbnailSource,
  request: AbortController,
): Promise<string | undefined> {
  const { uri, type } = source;
  if (type === mediaType.YOUTUBE_VIDEO)
    return `${YOUTUBE_PICTURES}/vi/${getYoutubeVideoId(uri)}/sddefault.jpg`;
  if (type === mediaType.VIMEO_VIDEO) return ofVimeo(uri, request);
  if (type === mediaType.CENC_M4F) return besideDownload(uri);
  if (type === mediaType.UNENCRYPTED_DASH || type === mediaType.CENC_DASH) return ofStream(source);
  return isMediaAudio(type) ? "audio" : undefined;
}
