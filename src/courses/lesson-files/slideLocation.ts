/*
 * Turns one slide into the address that the player opens. `locateSlide` first handles content from
 * elsewhere, then a copy on the device, and only then asks `hostAddress` for a URL in the folder
 * layout of the host's scheme. A slide without a usable name or address is logged and gives
 * undefined, which the caller drops from the lesson.
 */
import { KvoLogger } from "@/core/log";
import { type FileType, fileType as kinds } from "../constants";
import type { Slide } from "../models/syllabus";
import { effectiveFileKind } from "./downloadable";
import { splitFileName } from "./fileNames";
import type { SlidePlayRecord, StoredFile } from "./models";
import {
  type ContentSlide,
  legacyAddresses,
  liveStreamAddress,
  v4Addresses,
  v6Addresses,
} from "./playAddresses";
import type { Scheme } from "./signedUrls";
import { storedAddress } from "./storedAddress";

/** The label in log messages, by the version of the content host's folder structure. */
const builders: Record<Scheme, string> = {
  3: "getSlideDataForPlay",
  4: "getV4SlideDataForPlay",
  5: "getV4SlideDataForPlay",
  6: "getV6SlideDataForPlay",
};

/** Kinds of slides whose content isn't a file on the content host. */
const elsewhere: number[] = [
  kinds.YOUTUBE,
  kinds.VIMEO,
  kinds.TEST_TYPE,
  kinds.LIVE_LESSON,
  kinds.TAVORO_LIVE_UNENCRYPTED,
];

/**
 * Applies to streaming only; a stored package keeps its encrypted kind. Kinds without an entry
 * stay as they are.
 */
const streamedKinds: Partial<Record<number, FileType>> = {
  [kinds.ENCRYPTED_SCORM]: kinds.UNENCRYPTED_SCORM,
  [kinds.ENCRYPTED_TINCAN]: kinds.UNENCRYPTED_TINCAN,
};

/** The location of a lesson's content on the host. */
export interface ContentHost {
  base: string;
  scheme: Scheme;
  courseId: number;
  lessonId: number;
}

type Location = Pick<SlidePlayRecord, "fileType" | "uri" | "hasFullyTranscoded">;

const leaveOut = (reason: string) => {
  KvoLogger.info("lessonFiles", "locateSlide()", reason);
  return undefined;
};

/**
 * A missing file name gives an empty address here, and the slide stays in the lesson.
 */
const elsewhereAddress = ({ fileType, fileName }: Slide, { courseId, lessonId }: ContentHost) =>
  fileType === kinds.TAVORO_LIVE_UNENCRYPTED ? liveStreamAddress(courseId, lessonId) : (fileName ?? "");

function hostAddress(slide: ContentSlide, { base, scheme, lessonId }: ContentHost): string | undefined {
  if (slide.kind === kinds.ZIP_CONTENT) return slide.fileName;
  if (scheme === 3) return legacyAddresses(slide, base, lessonId)[slide.kind];
  if (scheme === 6) return v6Addresses(slide, base)[slide.kind];
  // Schemes 4 and 5 share their addresses except for details such as the video folder, `a_cenc` in
  // 4 and `a_ctr` in 5. A kind without an address gives undefined.
  return v4Addresses(slide, base, lessonId, { isV5: scheme === 5 })[slide.kind];
}

/**
 * Where a slide is played from: its copy on the device, or else the host. Undefined if it can't be played.
 */
export function locateSlide(
  slide: Slide | undefined,
  host: ContentHost,
  stored?: StoredFile,
): Location | undefined {
  const builder = builders[host.scheme];
  if (!slide) return leaveOut(`Invalid params in ${builder}`);
  const streamed = host.scheme === 3 ? {} : { hasFullyTranscoded: slide.hasFullyTranscoded };
  // Has to come before the name is split, because these names can be URLs without a file
  // extension.
  if (elsewhere.includes(slide.fileType))
    return { fileType: slide.fileType, uri: elsewhereAddress(slide, host), ...streamed };

  const name = splitFileName(slide.fileName);
  if (!name) return leaveOut(`Invalid filename in ${builder}`);
  const kind = effectiveFileKind(slide.fileType, slide.fileName) as FileType;
  if (stored) {
    const uri = storedAddress({ ...slide, ...name, kind }, stored.downloadPath, host.scheme);
    return { fileType: kind, uri };
  }
  const fileType = streamedKinds[kind] ?? kind;
  // `name` and `kind` are spread last so that they override the slide's own fields.
  const uri = hostAddress({ ...slide, ...name, kind: fileType }, host);
  return uri ? { fileType, uri, ...streamed } : leaveOut(`${builder}: Invalid file type: ${fileType}`);
}
