import { getCustomerConfig } from "@/core/config";
import { ContentType, liveStatus, type MediaType, mediaType, type VideoPlayStatus } from "@/core/enums";

const among =
  (...kinds: MediaType[]) =>
  (kind: MediaType | undefined) =>
    kinds.includes(kind as MediaType);

export const isMediaImage = among(mediaType.UNENCRYPTED_IMAGE, mediaType.DCF_IMAGE);
export const isMediaPdf = among(mediaType.UNENCRYPTED_PDF, mediaType.DCF_PDF);
export const isMediaAudio = among(
  mediaType.UNENCRYPTED_ADASH,
  mediaType.CENC_ADASH,
  mediaType.AUDIO_ONLY_HLS,
  mediaType.AUDIO_CENC_M4F,
);
export const isThirdPartyVideo = among(mediaType.YOUTUBE_VIDEO, mediaType.VIMEO_VIDEO);
export const isMediaVideo = among(
  mediaType.YOUTUBE_VIDEO,
  mediaType.VIMEO_VIDEO,
  mediaType.UNENCRYPTED_DASH,
  mediaType.CENC_DASH,
  mediaType.HLS,
  mediaType.CENC_M4F,
);
export const isMediaAudioVideo = (kind: MediaType | undefined) => isMediaAudio(kind) || isMediaVideo(kind);
export const isMediaSCROMANdTINCAN = among(
  mediaType.UNENCRYPTED_SCORM,
  mediaType.DCF_SCORM,
  mediaType.UNENCRYPTED_TINCAN,
  mediaType.DCF_TINCAN,
);
/** HTML, SCORM and Tin Can packages. */
export const isMediaSth = (kind: MediaType | undefined) =>
  kind === mediaType.UNENCRYPTED_HTML || kind === mediaType.DCF_HTML || isMediaSCROMANdTINCAN(kind);
/** Documents and HTML packages, which open on a separate screen. */
export const hasOwnScreen = (kind: MediaType | undefined) => isMediaPdf(kind) || isMediaSth(kind);
export const isMediaSlideQuiz = among(mediaType.SECTION_QUIZ);
export const isMediaLive = among(mediaType.LIVE_LESSON);
export const isMediaTavoLive = among(mediaType.UNENCRYPTED_TAVO_LIVE);
export const isMediaYouTube = among(mediaType.YOUTUBE_VIDEO);

/** Only encrypted media count towards a course's play time limit. */
export const isMediaEncryptedVideo = among(mediaType.CENC_DASH, mediaType.HLS, mediaType.CENC_M4F);
export const isMediaEncryptedAudio = among(
  mediaType.CENC_ADASH,
  mediaType.AUDIO_ONLY_HLS,
  mediaType.AUDIO_CENC_M4F,
);

const isDownloaded = (uri: string) => uri.startsWith("file://");

function encryptedImageKind(uri: string): MediaType {
  if (uri.trim().toLowerCase().includes("/v3/")) return mediaType.UNENCRYPTED_IMAGE;
  const isPlain = uri.indexOf("/v6/", 1) > 0 && uri.indexOf("_lenc.", 1) < 0;
  return isPlain ? mediaType.UNENCRYPTED_IMAGE : mediaType.DCF_IMAGE;
}

const kinds: Partial<Record<number, MediaType | ((uri: string) => MediaType)>> = {
  [ContentType.UNENCRYPTED_IMAGE]: mediaType.UNENCRYPTED_IMAGE,
  [ContentType.ENCRYPTED_VIDEO]: (uri) => (isDownloaded(uri) ? mediaType.CENC_M4F : mediaType.CENC_DASH),
  [ContentType.ENCRYPTED_PDF]: mediaType.DCF_PDF,
  [ContentType.UNENCRYPTED_VIDEO]: mediaType.UNENCRYPTED_DASH,
  [ContentType.YOUTUBE]: mediaType.YOUTUBE_VIDEO,
  [ContentType.VIMEO]: mediaType.VIMEO_VIDEO,
  [ContentType.UNENCRYPTED_PDF]: mediaType.UNENCRYPTED_PDF,
  [ContentType.ENCRYPTED_AUDIO]: (uri) =>
    isDownloaded(uri) ? mediaType.AUDIO_CENC_M4F : mediaType.CENC_ADASH,
  [ContentType.UNENCRYPTED_AUDIO]: mediaType.UNENCRYPTED_ADASH,
  [ContentType.ENCRYPTED_IMAGE]: encryptedImageKind,
  [ContentType.ENCRYPTED_SCORM]: mediaType.DCF_SCORM,
  [ContentType.UNENCRYPTED_SCORM]: mediaType.UNENCRYPTED_SCORM,
  [ContentType.ENCRYPTED_TINCAN]: mediaType.DCF_TINCAN,
  [ContentType.UNENCRYPTED_TINCAN]: mediaType.UNENCRYPTED_TINCAN,
  [ContentType.ENCRYPTED_HTML]: mediaType.DCF_HTML,
  [ContentType.UNENCRYPTED_HTML]: mediaType.UNENCRYPTED_HTML,
  [ContentType.TEST_TYPE]: mediaType.SECTION_QUIZ,
  [ContentType.LIVE_LESSON]: mediaType.LIVE_LESSON,
  [ContentType.TAVORO_LIVE_UNENCRYPTED]: mediaType.UNENCRYPTED_TAVO_LIVE,
};

/** Media type of a slide, from the server's file type and the URL. */
export function getMediaType(uri: string | null | undefined, fileType: number): MediaType {
  const kind = uri ? kinds[fileType] : undefined;
  if (kind === undefined) return mediaType.INVALID;
  return typeof kind === "function" ? kind(uri as string) : kind;
}

const oldNames = /_cencm4f\.mp4$|\.cencm4f$|\.dcfpdf$|_dcf\.pdf$|_dcf\//;

/**
 * Returns 3 for files in the server's old format, and 4 for the current format. The format is recognized by
 * the URL, or by the file name for downloaded files.
 */
export function getMediaContentVersion(address: string): 3 | 4 {
  const place = address.trim();
  const isOld = /^http/i.test(place) ? /\/v3\//i.test(place) : oldNames.test(place);
  return isOld ? 3 : 4;
}

/** True if YouTube and Vimeo videos are shown with the providers' own controls. */
export const shouldUseYoutubePlayer = () => Boolean(getCustomerConfig().use_youtube_vimeo_player);

export const showWaterMark = (kind: MediaType) => !(isThirdPartyVideo(kind) && shouldUseYoutubePlayer());

/** Whether a live stream is on the air. Interrupted streams count as well, because they usually continue. */
export const isOnAir = (status: string | undefined) =>
  status === liveStatus.STREAMING || status === liveStatus.INTERRUPTED;

/** Whether the controls stay visible even if the learner taps on the slide. */
export function showControlsForcefully(
  isSeeking: boolean,
  isBuffering: boolean,
  kind: MediaType,
  state: VideoPlayStatus,
  status?: string,
): boolean {
  if (isSeeking || isBuffering || state === "completed") return true;
  if (state === "idle" && !isMediaImage(kind)) return true;
  if (isMediaPdf(kind) || isMediaSth(kind) || isMediaLive(kind)) return true;
  return isMediaTavoLive(kind) && !isOnAir(status);
}

/** Whether the slide can be paused and seeked. */
export const showPlayerControls = (kind: MediaType, state: VideoPlayStatus, status?: string): boolean =>
  isMediaTavoLive(kind)
    ? isOnAir(status)
    : isMediaAudioVideo(kind) && (state === "playing" || state === "paused");

/** Whether a tap hides the visible controls. While a video plays, a tap keeps them visible for longer. */
export const allowToggleControls = (kind: MediaType, state: VideoPlayStatus): boolean =>
  (isMediaAudioVideo(kind) && state === "paused") || (isMediaImage(kind) && state === "completed");

/**
 * The header is hidden while a document or an HTML package is open on its separate screen. It is also hidden
 * once a YouTube or Vimeo video has started, because the provider's player shows the title.
 */
export function showHeader(kind: MediaType, state: VideoPlayStatus): boolean {
  if (hasOwnScreen(kind)) return state !== "playing";
  return isThirdPartyVideo(kind) ? state === "idle" : !isMediaSlideQuiz(kind);
}

export const showFooter = (kind: MediaType, state: VideoPlayStatus): boolean =>
  state !== "playing" || !(hasOwnScreen(kind) || isThirdPartyVideo(kind));
