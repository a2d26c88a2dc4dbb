import { device } from "@/platform/device";
import { fileType } from "../constants";
import { getFileNameWithOutExtn } from "./fileNames";
import type { SlideFileSet } from "./models";

/** One file of a stream: the end of its name, and the number that is appended to the id of the slide's file. */
type Part = readonly [ending: string, number: number];

const sound: Part = ["audiostream.mp4", 6];
const picture: Part = ["videostream.mp4", 5];
const partsOfStreams: Partial<Record<number, readonly Part[]>> = device.isIos
  ? {
      [fileType.ENCRYPTED_VIDEO]: [
        ["stream_ctrcenc.m3u8", 2],
        ["video_ctrcenc.m3u8", 3],
        ["audio_ctrcenc.m3u8", 4],
        picture,
        sound,
      ],
      [fileType.ENCRYPTED_AUDIO]: [["stream_ctrcenc.m3u8", 2], sound],
    }
  : {
      [fileType.ENCRYPTED_VIDEO]: [["stream_ctrcenc.mpd", 1], picture, sound],
      [fileType.ENCRYPTED_AUDIO]: [["stream_ctrcenc.mpd", 1], sound],
    };

/**
 * The possible sets of files for a slide on the device. A slide is complete if all files of one set exist. A stream
 * consists of several files, or of a single file if the content host uses its oldest folder structure.
 */
export function getAllFileSetsOfSlide(
  kind: number,
  fileName: string | null | undefined,
  fileId?: number | string | null,
): SlideFileSet[] {
  const parts = partsOfStreams[kind];
  const whole = { fileName: fileName ?? "", isMainFile: true, fileId: fileId ? String(fileId) : undefined };
  if (!parts) return [[whole]];
  const stem = getFileNameWithOutExtn(fileName) ?? "";
  return [
    parts.map(([ending, number], index) => ({
      fileName: `${stem}_${ending}`,
      isMainFile: index === 0,
      fileId: fileId ? `${fileId}-${number}` : undefined,
    })),
    [whole],
  ];
}
