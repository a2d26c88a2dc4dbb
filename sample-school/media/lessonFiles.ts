import { strToU8, zipSync } from "fflate";
import { bytes, type Reply } from "../kernel/reply";
import { landscape } from "./landscapes";
import { makePdf } from "./pdf";

const sentences = [
  "Sit down before you look.",
  "Write what you see, not what you know.",
  "Draw it, however badly.",
  "Ask who else is there.",
  "Come back tomorrow and compare.",
];

/** A PDF with three pages, or with twelve if its name says so. */
export function sheet(stem: string): Buffer {
  const count = stem.startsWith("Twelve") ? 12 : 3;
  return makePdf(
    Array.from({ length: count }, (_, index) => [
      `${stem}, page ${index + 1}`,
      ...sentences.slice(index % 3),
      ...(index === 0 ? ["https://example.org/field-notes"] : []),
    ]),
  );
}

/** The ZIP file that the app downloads for a lesson that consists of web pages. */
function archive(stem: string, folder: string): Buffer {
  const start = `<!doctype html><meta name="viewport" content="width=device-width"><title>${stem}</title><h1>${stem}</h1><p>${sentences[2]}</p>`;
  const whole = Buffer.from(zipSync({ [folder]: { "index.html": strToU8(start) } }));
  return stem.startsWith("Broken") ? whole.subarray(0, whole.length / 2) : whole;
}

/** The two URL layouts of lesson files, such as "Moss_uenc.png" and "Moss/plain/ndrm/imgFile_uenc.png". */
const named = /\/([^/]+)_(uenc|lenc|dcf)\.(\w+)$/;
const inFolder = /\/([^/]+)\/\w+\/[nl]drm\/(?:img|pdf|sth)File_(uenc|lenc)\.(\w+)$/;

/** Returns a lesson's file, except for videos. */
export function lessonFile(path: string): Reply | undefined {
  const foldered = inFolder.exec(path);
  const found = foldered ?? named.exec(path);
  if (!found) return undefined;
  const [, name, mark, extension] = found;
  const stem = name.replaceAll("-", " ");
  if (extension === "zip") {
    return bytes(archive(stem, `${foldered ? "sthFile" : name}_${mark}`), "application/zip");
  }
  if (extension === "pdf" || extension === "epdf") {
    return { ...bytes(sheet(stem), "application/pdf"), isCutOff: stem.startsWith("Cut off") };
  }
  return bytes(landscape(stem.toLowerCase()), "image/png");
}
