/*
 * Builds the addresses from which slides are streamed, one function for each folder layout of the
 * content host, plus one for live lessons. Each layout function returns a table from kind of slide
 * to address, so a kind that is absent from it has no address in that layout. The tables are
 * filled for all their kinds at once, whatever kind the slide has. The platform picks the
 * manifest: an HLS playlist on iOS, a DASH manifest elsewhere.
 */
import { getCustomerConfig } from "@/core/config";
import { urls } from "@/core/constants";
import { device } from "@/platform/device";
import { fileType as kinds } from "../constants";
import type { Slide } from "../models/syllabus";
import { withoutContentRoot } from "./signedUrls";

/** A slide whose file is on the content host. */
export interface ContentSlide extends Slide {
  /**
   * Kept apart from the inherited `fileType`, which `legacyAddresses` still reads to choose the
   * root folder.
   */
  kind: number;
  stem: string;
  extension: string;
}

type Addresses = Partial<Record<number, string>>;

/**
 * Evaluated once when the module loads, so a test that changes the platform must do so before
 * importing it.
 */
const manifest = device.isIos ? "stream.m3u8" : "stream.mpd";
/**
 * On iOS, the playlist of unencrypted audio has its own name. On Android, the manifest has the same name for audio and
 * video.
 */
const soundManifest = (playlist: string) => (device.isIos ? playlist : manifest);

/** SCORM, Tin Can and HTML packages are always streamed from their unencrypted copies. */
const packages = (address: string): Addresses => ({
  [kinds.UNENCRYPTED_SCORM]: address,
  [kinds.UNENCRYPTED_TINCAN]: address,
  [kinds.UNENCRYPTED_HTML]: address,
});

const encryptedPackages: number[] = [kinds.ENCRYPTED_SCORM, kinds.ENCRYPTED_TINCAN, kinds.ENCRYPTED_HTML];

export function legacyAddresses(slide: ContentSlide, base: string, lessonId: number): Addresses {
  const { stem, extension, startFile, fileType } = slide;
  // For encrypted packages, `/sdrm/` in the base becomes `/ldrm/`. The check uses the slide's
  // `fileType`, because the table below lists packages only under their unencrypted kinds.
  const root = encryptedPackages.includes(fileType) ? base.replace("/sdrm/", "/ldrm/") : base;
  // The lesson id is appended directly, so the base must end with a slash. With lesson 88 the
  // folder ends in `88/`; with 0 the base itself is the folder.
  const folder = lessonId ? `${root}${lessonId}/` : root;
  const plain = `${folder}audio_video/${stem}_uenc`;
  const encrypted = `audio_video/${stem}_cenc/stream.mpd`;
  const picture = `${folder}${stem}_uenc.${extension}`;
  return {
    [kinds.UNENCRYPTED_IMAGE]: picture,
    [kinds.ENCRYPTED_IMAGE]: picture,
    [kinds.UNENCRYPTED_PDF]: `${folder}${stem}_uenc.pdf`,
    [kinds.ENCRYPTED_PDF]: `${folder}${stem}_dcf.pdf`,
    [kinds.UNENCRYPTED_VIDEO]: `${plain}/${manifest}`,
    [kinds.UNENCRYPTED_AUDIO]: `${plain}/${soundManifest("stream_0.m3u8")}`,
    [kinds.ENCRYPTED_VIDEO]: `${folder.replace("/ldrm/", "/sdrm/")}${encrypted}`,
    [kinds.ENCRYPTED_AUDIO]: `${folder}${encrypted}`,
    ...packages(`${folder}sth/${stem}_uenc/${startFile}`),
  };
}

export function v4Addresses(
  slide: ContentSlide,
  base: string,
  lessonId: number,
  { isV5 }: { isV5: boolean },
): Addresses {
  const { stem, extension, startFile } = slide;
  const course = withoutContentRoot(base);
  // Adds the slashes on both sides of the folder name: `root("ndrm")` ends in `/ndrm/88/` for
  // lesson 88 and in `/ndrm/` for lesson 0.
  const root = (name: string) => `${course}/${name}/${lessonId ? `${lessonId}/` : ""}`;
  // While a stream is still being transcoded, its files are in a separate folder.
  const partly = slide.hasFullyTranscoded === false ? "_p" : "";
  // Only the streams take the `_p` suffix, and only if the flag is exactly false; a missing flag
  // counts as finished. Images, PDFs and packages stay in the normal folders.
  const plain = `${root(`ndrm${partly}`)}audio_video/${stem}_uenc`;
  // The `ctr` copy is used only for v5 content outside iOS. All other combinations use the `cenc`
  // folder.
  const variant = isV5 && !device.isIos ? "ctr" : "cenc";
  const encrypted = `${root(`sdrm${partly}`)}audio_video/${stem}_${variant}/${manifest}`;
  return {
    [kinds.UNENCRYPTED_IMAGE]: `${root("ndrm")}${stem}_uenc.${extension}`,
    [kinds.ENCRYPTED_IMAGE]: `${root("ldrm")}${stem}_lenc.${extension}`,
    [kinds.UNENCRYPTED_PDF]: `${root("ndrm")}${stem}_uenc.pdf`,
    [kinds.ENCRYPTED_PDF]: `${root("ldrm")}${stem}_lenc.epdf`,
    [kinds.UNENCRYPTED_VIDEO]: `${plain}/${manifest}`,
    [kinds.UNENCRYPTED_AUDIO]: `${plain}/${soundManifest("Stream_Audio.m3u8")}`,
    [kinds.ENCRYPTED_VIDEO]: encrypted,
    [kinds.ENCRYPTED_AUDIO]: encrypted,
    ...packages(`${root("ndrm")}sth/${stem}_uenc/${startFile}`),
  };
}

/** The slide's URLs on the content host, by kind of slide. Empty if the slide has no content path. */
export function v6Addresses(slide: ContentSlide, base: string): Addresses {
  const { extension, startFile, contentPath, contentPathExtn } = slide;
  // The first half is the folder of the unencrypted copy, the second that of the encrypted one.
  // "1/2" leads to `1/ndrm` and `2/sdrm`; a value without a slash leaves the second undefined, and
  // the table is empty.
  const [first, second] = contentPathExtn?.split("/") ?? [];
  if (!contentPath || !first || !second) return {};
  // Nothing separates the base from the content path, so the base must end with a slash here too.
  // File names in this layout are fixed, and the slide's own name isn't used.
  const plain = `${base}${contentPath}/${first}/ndrm`;
  const encrypted = `${base}${contentPath}/${second}`;
  const picture = `${plain}/imgFile_uenc.${extension}`;
  const stream = `${encrypted}/sdrm/${device.isIos ? "cbcs" : "ctr"}/audio_video/${manifest}`;
  // Encrypted images share the address of the unencrypted copy, unlike in `v4Addresses`, where
  // they have an `_lenc` file.
  return {
    [kinds.UNENCRYPTED_IMAGE]: picture,
    [kinds.ENCRYPTED_IMAGE]: picture,
    [kinds.UNENCRYPTED_PDF]: `${plain}/pdfFile_uenc.pdf`,
    [kinds.ENCRYPTED_PDF]: `${encrypted}/ldrm/pdfFile_lenc.epdf`,
    [kinds.UNENCRYPTED_VIDEO]: `${plain}/audio_video/${manifest}`,
    [kinds.UNENCRYPTED_AUDIO]: `${plain}/audio_video/${soundManifest("Stream_Audio.m3u8")}`,
    [kinds.ENCRYPTED_VIDEO]: stream,
    [kinds.ENCRYPTED_AUDIO]: stream,
    ...packages(`${plain}/sth/${startFile}`),
  };
}

/**
 * The school id is read on each call, so the address follows the current customer configuration.
 */
export const liveStreamAddress = (courseId: number, lessonId: number): string =>
  [
    `${urls.CDN_BASE_URL}/tavorolive`,
    getCustomerConfig().SCHOOL_ID,
    courseId,
    lessonId,
    device.isIos ? "master.m3u8" : "tavorolivestream.mpd",
  ].join("/");
