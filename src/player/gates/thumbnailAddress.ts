import { assets } from "@/assets";
import { urls } from "@/core/constants";
import { mediaType } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { getYoutubeVideoId } from "@/core/utils";
import { buildValues } from "@/platform/build";
import type { LessonData, SlideData } from "../core";

const YOUTUBE_PICTURES = buildValues.YOUTUBE_PICTURES_URL ?? "https://img.youtube.com";
const VIMEO_SITE = buildValues.VIMEO_URL ?? "https://vimeo.com";

type Slide = Pick<SlideData, "uri" | "type" | "contentPath">;
/**
 * Ids that identify the owner of the video. If the video belongs to another school, which shares it with this school,
 * `schoolId` is the id of the other school.
 */
export type Owner = Pick<LessonData, "schoolId" | "courseId" | "lessonId" | "questionId">;

const FILM = /_cencm4f\.mp4|\.cencm4f/;
const MANIFEST = /_stream_(?:(?:ctr|cenc)\.(?:mpd|m3u8)|cbcs\.m3u8|ctr\.lds)/;
/** Part number in the name of a manifest. The name of the thumbnail doesn't contain it. */
const PART = /-[12](?=_[^/]*$)/;

/** Returns the URL of a downloaded video's thumbnail, which is stored in the same folder as the video. */
function besideFile(uri: string): string | undefined {
  if (FILM.test(uri)) return uri.replace(FILM, "_HQ.png");
  return MANIFEST.test(uri) ? uri.replace(MANIFEST, "_HQ.png").replace(PART, "") : undefined;
}

function onHost({ uri, contentPath }: Slide, { schoolId, courseId, lessonId, questionId }: Owner): string {
  const host = urls.THUMBNAIL_CDN_BASE_URL;
  if (uri.indexOf("/v6/") > 0) return `${host}/v6/schools/${contentPath}/thumbnail_HQ.png`;
  const version = ["v4", "v5"].find((name) => uri.includes(`/${name}/`)) ?? "v3";
  const folder = uri.split("/").at(-2) ?? "";
  const picture = `${folder.slice(0, Math.max(0, folder.lastIndexOf("_")))}_AQ.png`;
  const place = courseId ? `courses/${courseId}/${lessonId}` : `mock_tests/999999/${questionId}`;
  return `${host}/${version}/schools/${schoolId}/${place}/${picture}`;
}

/** URL of a video's thumbnail, if it can be derived from the URL of the video. */
export function thumbnailAddress(slide: Slide, owner: Owner): string | undefined {
  switch (slide.type) {
    case mediaType.YOUTUBE_VIDEO:
      return `${YOUTUBE_PICTURES}/vi/${getYoutubeVideoId(slide.uri)}/sddefault.jpg`;
    case mediaType.CENC_M4F:
      return besideFile(slide.uri);
    case mediaType.UNENCRYPTED_DASH:
    case mediaType.CENC_DASH:
      return onHost(slide, owner);
    case mediaType.UNENCRYPTED_ADASH:
    case mediaType.CENC_ADASH:
    case mediaType.AUDIO_CENC_M4F:
      return assets.images.audioThumbnail;
    default:
      return undefined;
  }
}

/** Requests the URL of a video's thumbnail from Vimeo. */
export async function askVimeo(uri: string, signal: AbortSignal): Promise<string | undefined> {
  const query = `url=${encodeURIComponent(uri)}&width=1280&height=720`;
  try {
    const answer = await fetch(`${VIMEO_SITE}/api/oembed.json?${query}`, { signal });
    const { thumbnail_url } = answer.status === 200 ? await answer.json() : {};
    return typeof thumbnail_url === "string" ? thumbnail_url : undefined;
  } catch (error) {
    KvoLogger.info("lplayer: thumbnails", "askVimeo()", `Failed to get vimeo thumbnail ${error}`);
    return undefined;
  }
}
