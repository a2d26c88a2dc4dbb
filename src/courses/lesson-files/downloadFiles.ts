import { urls } from "@/core/constants";
import { device } from "@/platform/device";
import { fileType } from "../constants";
import { pictureSizeFor } from "./downloadQuality";
import type { ContentSlide } from "./playAddresses";
import type { Scheme } from "./signedUrls";
import { withoutContentRoot } from "./signedUrls";
import { streamPartsOf } from "./streamParts";

const { ENCRYPTED_VIDEO, ENCRYPTED_AUDIO, ENCRYPTED_PDF, ENCRYPTED_IMAGE, UNENCRYPTED_IMAGE } = fileType;
const packages: number[] = [fileType.ENCRYPTED_SCORM, fileType.ENCRYPTED_TINCAN];
const streams: number[] = [ENCRYPTED_VIDEO, ENCRYPTED_AUDIO];

/**
 * The ids under which the content host stores a lesson's files. If the lesson reuses the content of an original lesson,
 * these are the ids of the original lesson, its course and its school.
 */
export interface ContentOwner {
  schoolId: number | string;
  courseId: number;
  lessonId: number;
}

export interface LessonDownload {
  base: string;
  scheme: Scheme;
  courseId: number;
  lessonId: number;
  lessonVersion: number;
  owner: ContentOwner;
  quality: string;
}

/** `localName` is the file's name on the device. `fileName` identifies the file in the download records. */
export interface RemoteFile {
  url: string;
  localName: string;
  fileName: string;
}

const isBought = (base: string) => base.indexOf("paid") > 0;

/**
 * The beginning of a file's name on the device. Before version 6 of the content host's folder structure,
 * purchased and trial downloads have different prefixes.
 */
function localStem({ fileId }: ContentSlide, { base, scheme, courseId, lessonId }: LessonDownload) {
  const prefix = scheme === 6 ? "RARAD" : isBought(base) ? "PTAVO" : "TTAVO";
  return `${prefix}_${courseId}_${lessonId}_${fileId || 0}`;
}

/**
 * `remote` is the file's path in the lesson's folder on the content host. `ending` is the end of the file's
 * name on the device.
 */
type Place = readonly [remote: string, ending: string];

function legacyPlace({ kind, stem, extension }: ContentSlide): Place | undefined {
  if (streams.includes(kind)) return [`offline_audio_video/${stem}_cencm4f.mp4`, "cencm4f.mp4"];
  if (kind === ENCRYPTED_PDF) return [`${stem}_dcf.pdf`, "dcf.pdf"];
  if (kind === ENCRYPTED_IMAGE || kind === UNENCRYPTED_IMAGE)
    return [`${stem}_uenc.${extension}`, `uenc.${extension}`];
  return packages.includes(kind) && !device.isIos ? [`offline_sth/${stem}_dcf.zip`, "dcf.zip"] : undefined;
}

function encryptedPlace({ kind, stem, extension }: ContentSlide, isV6: boolean): Place | undefined {
  const named = (own: string) => `${isV6 ? own : stem}_lenc`;
  if (kind === ENCRYPTED_PDF) return [`${named("pdfFile")}.epdf`, "lenc.pdf"];
  if (kind === ENCRYPTED_IMAGE) return [`${named("imgFile")}.${extension}`, `lenc.${extension}`];
  if (!packages.includes(kind)) return undefined;
  return [`${isV6 ? "" : "offline_sth/"}${named("sthFile")}.zip`, "lenc.zip"];
}

const variantOf = (scheme: Scheme) => {
  if (device.isIos) return scheme === 6 ? "cbcs" : "cenc";
  return scheme === 4 ? "cenc" : "ctr";
};

/**
 * A slide's folders on the content host. `stream` contains its video or audio stream. Until the stream has
 * been transcoded, this can be a separate folder, and only the sound file of an audio slide is already in the
 * final folder, `whole`. `single` contains files that aren't streams.
 */
function foldersOf(slide: ContentSlide, { base, scheme, owner }: LessonDownload) {
  const variant = variantOf(scheme);
  if (scheme === 6) {
    const root = `${base}${slide.contentPath}/${slide.contentPathExtn?.split("/")[1]}`;
    const stream = `${root}/sdrm/${variant}/audio_video/`;
    return { stream, whole: stream, single: `${root}/ldrm/` };
  }
  const cut = withoutContentRoot(base);
  const root = cut === base ? base.replace(/\/$/, "") : cut;
  const streamIn = (folder: string) =>
    `${root}/${folder}/${owner.lessonId}/audio_video/${slide.stem}_${variant}/`;
  const whole = streamIn("sdrm");
  const stream = slide.hasFullyTranscoded === false ? streamIn("sdrm_p") : whole;
  return { stream, whole, single: `${root}/ldrm/${owner.lessonId}/` };
}

function streamFiles(slide: ContentSlide, lesson: LessonDownload): RemoteFile[] {
  const { kind, stem, numOfFormats, contentId } = slide;
  const { scheme, lessonVersion, quality } = lesson;
  const isV6 = scheme === 6;
  const folders = foldersOf(slide, lesson);
  const size = pictureSizeFor(quality, numOfFormats);
  const local = localStem(slide, lesson);
  const shared = `RARAD_1_1_${String(contentId).split("/")[device.isIos ? 1 : 0]}`;
  const parts = streamPartsOf({ kind, stem, size, variant: variantOf(scheme), isV6 });
  return parts.map(({ number, remote, ending, keyEnding = ending, isManifest }) => {
    const isWhole = kind === ENCRYPTED_AUDIO && !isManifest;
    const version = isManifest ? lessonVersion : 0;
    return {
      url: `${isWhole ? folders.whole : folders.stream}${remote}`,
      localName:
        isV6 && !isManifest ? `${shared}-${number}_${ending}` : `${local}-${number}_${version}_${ending}`,
      fileName: `${stem}_${keyEnding}`,
    };
  });
}

/** The files that a slide needs to play without a network. Empty if the slide can't be downloaded. */
export function filesOfSlide(slide: ContentSlide, lesson: LessonDownload): RemoteFile[] {
  const { base, scheme, lessonVersion, owner } = lesson;
  const { contentId, contentPath, contentPathExtn, fileName } = slide;
  if (scheme === 6 && !(contentId && contentPath && contentPathExtn)) return [];
  if (scheme !== 3 && streams.includes(slide.kind)) return streamFiles(slide, lesson);
  const place = scheme === 3 ? legacyPlace(slide) : encryptedPlace(slide, scheme === 6);
  if (!place) return [];
  const [remote, ending] = place;
  const folder = scheme === 3 ? `${base}${owner.lessonId}/` : foldersOf(slide, lesson).single;
  const localName = `${localStem(slide, lesson)}_${lessonVersion}_${ending}`;
  return [{ url: `${folder}${remote}`, localName, fileName }];
}

/** The poster image of a video. */
export function pictureOfFilm(slide: ContentSlide, lesson: LessonDownload): RemoteFile {
  const { scheme, lessonVersion, owner } = lesson;
  const schools = `${urls.THUMBNAIL_CDN_BASE_URL}/v${scheme}/schools`;
  const fileName = `${slide.stem}_HQ.png`;
  const url =
    scheme === 6
      ? `${schools}/${slide.contentPath}/thumbnail_HQ.png`
      : `${schools}/${owner.schoolId}/courses/${owner.courseId}/${owner.lessonId}/${fileName}`;
  return { url, localName: `${localStem(slide, lesson)}_${lessonVersion}_HQ.png`, fileName };
}
