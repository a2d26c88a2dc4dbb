import { bytes, picture, type Reply } from "../kernel/reply";
import { cover } from "./covers";
import { makePdf } from "./pdf";

const sentences = [
  "Sit down before you look.",
  "Write what you see, not what you know.",
  "Draw it, however badly.",
  "Ask who else is there.",
  "Come back tomorrow and compare.",
];

function sheet(stem: string): Buffer {
  const count = stem.startsWith("Twelve") ? 12 : 3;
  return makePdf(
    Array.from({ length: count }, (_, index) => [
      `${stem}, page ${index + 1}`,
      ...sentences.slice(index % 3),
      ...(index === 0 ? ["https://example.org/field-notes"] : []),
    ]),
  );
}

const filmLength = 90;
const lengths: Record<string, number> = { Long: 600, Short: 45 };

/** The film of ninety seconds as a shorter one, or as a longer one that shows it again and again. */
export function stretch(manifest: string, seconds: number): string {
  const [head, ...rest] = manifest.split(/<Period [^>]*>/);
  const body = rest.join("").split("</Period>")[0];
  const periods = Array.from({ length: Math.ceil(seconds / filmLength) }, (_, index) => {
    const start = index * filmLength;
    const duration = Math.min(filmLength, seconds - start);
    return `<Period id="${index}" start="PT${start}S" duration="PT${duration}S">${body}</Period>`;
  });
  const timed = head.replace(
    /mediaPresentationDuration="[^"]*"/,
    `mediaPresentationDuration="PT${seconds}S"`,
  );
  return `${timed}${periods.join("\n")}</MPD>`;
}

/** Folder, name and kind of a lesson's file in the address that the app builds for it. */
const streamPath = /\/audio_video\/(.+)_(?:uenc|ctr|cenc)\/([^/]+)$/;
const filePath = /\/([^/]+)_(?:uenc|lenc|dcf)\.(\w+)$/;

export interface StandIn {
  film: string;
  /** Where it isn't the film's own. */
  seconds?: number;
}

/** A file of a lesson: what it holds, or the film that stands for it. */
export function lessonFile(path: string): Reply | StandIn | undefined {
  const stream = streamPath.exec(`/${path}`);
  if (stream) return { film: `stream/${stream[2]}`, seconds: lengths[stream[1].split(" ")[0]] };
  const file = filePath.exec(`/${path}`);
  if (!file) return undefined;
  const [, stem, extension] = file;
  return extension === "pdf" || extension === "epdf"
    ? bytes(sheet(stem), "application/pdf")
    : picture(cover(stem.toLowerCase()));
}
