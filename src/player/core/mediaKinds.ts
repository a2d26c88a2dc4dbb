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
/** Web packages of every kind. */
export const isMediaSth = (kind: MediaType | undefined) =>
  kind === mediaType.UNENCRYPTED_HTML || kind === mediaType.DCF_HTML || isMediaSCROMANdTINCAN(kind);
/** What is opened from its slide, in a screen of its own. */
export const hasOwnScreen = (kind: MediaType | undefined) => isMediaPdf(kind) || isMediaSth(kind);
export const isMediaSlideQuiz = among(mediaType.SECTION_QUIZ);
export const isMediaLive = among(mediaType.LIVE_LESSON);
export const isMediaTavoLive = among(mediaType.UNENCRYPTED_TAVO_LIVE);
export const isMediaYouTube = among(mediaType.YOUTUBE_VIDEO);

/** Kinds whose playing uses up a course's play time. */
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

/** How a slide plays, by the server's kind of file and by its address. */
export function getMediaType(uri: string | null | undefined, fileType: number): MediaType {
  const kind = uri ? kinds[fileType] : undefined;
  if (kind === undefined) return mediaType.INVALID;
  return typeof kind === "function" ? kind(uri as string) : kind;
}

const oldNames = /_cencm4f\.mp4$|\.cencm4f$|\.dcfpdf$|_dcf\.pdf$|_dcf\//;

/** How content was packed: 3 in the older way, else 4. Files on the device tell it by their names. */
export function getMediaContentVersion(address: string): 3 | 4 {
  const place = address.trim();
  const isOld = /^http/i.test(place) ? /\/v3\//i.test(place) : oldNames.test(place);
  return isOld ? 3 : 4;
}

/** YouTube and Vimeo play with their own controls. */
export const shouldUseYoutubePlayer = () => Boolean(getCustomerConfig().use_youtube_vimeo_player);

export const showWaterMark = (kind: MediaType) => !(isThirdPartyVideo(kind) && shouldUseYoutubePlayer());

/** An interrupted stream comes back. */
export const isOnAir = (status: string | undefined) =>
  status === liveStatus.STREAMING || status === liveStatus.INTERRUPTED;

/** Whether the controls stay, whatever the learner taps. */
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

/** Whether there is something to seek in. */
export const showPlayerControls = (kind: MediaType, state: VideoPlayStatus, status?: string): boolean =>
  isMediaTavoLive(kind)
    ? isOnAir(status)
    : isMediaAudioVideo(kind) && (state === "playing" || state === "paused");

/** Whether a tap also hides the controls. */
export const allowToggleControls = (kind: MediaType, state: VideoPlayStatus): boolean =>
  (isMediaAudioVideo(kind) && state === "paused") || (isMediaImage(kind) && state === "completed");

/** What opens from its slide stands alone while it is read; hosted videos bring a title of their own. */
export function showHeader(kind: MediaType, state: VideoPlayStatus): boolean {
  if (hasOwnScreen(kind)) return state !== "playing";
  return isThirdPartyVideo(kind) ? state === "idle" : !isMediaSlideQuiz(kind);
}

export const showFooter = (kind: MediaType, state: VideoPlayStatus): boolean =>
  state !== "playing" || !(hasOwnScreen(kind) || isThirdPartyVideo(kind));
