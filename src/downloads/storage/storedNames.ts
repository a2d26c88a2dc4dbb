// Names of lesson files on the device, such as "PTAVO_120_4501_88120_3_lenc.pdf". They begin with "PTAVO" for
// purchased files, "TTAVO" for trial files, and "RARAD" for files that can be both. The ids of the course,
// the lesson and the file follow, then the lesson's version and other optional details.

const marks = ["_cencm4f", "_dcf", "_lenc", "_cenc", "_ctr", "_lctr"];
const extensions = ["pdf", "epdf", "mp4", "mpd", "lds", "m3u8", "png", "jpg", "jpeg", "gif", "zip"];
const olderExtensions: Partial<Record<string, string>> = { cencm4f: "mp4", dcfpdf: "pdf" };
const PICTURE = /_[hmal]q$/i;
/** Prefix of files that are used both in the trial of a course and after its purchase. */
const SHARED = "RARAD_";

export const nameOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1);

/** Whether a folder with this name contains the files of an unpacked archive. */
export const isPackageName = (name: string): boolean => /_(dcf|lenc)$/.test(name);

function stemOf(name: string): string {
  const end = name.lastIndexOf(".");
  return (end < 0 ? name : name.slice(0, end)).trim();
}

function extensionOf(name: string, isPackage: boolean): string | undefined {
  const dot = name.lastIndexOf(".");
  if (dot < 1) return isPackage && isPackageName(name) ? "zip" : undefined;
  const extension = name.slice(dot + 1).toLowerCase();
  const known = olderExtensions[extension] ?? extension;
  return extensions.includes(known) ? known : undefined;
}

/** Returns the lesson version in the name of a stored file, or 0 if the name contains no version. */
export const versionOf = (path: string): number => Number(stemOf(nameOf(path)).split("_")[4]) || 0;

/**
 * Returns the ids of the course and the lesson to which a file belongs. If the file name contains the
 * placeholder "1" instead of one of these ids, both are read from the names of the file's folders.
 */
function ownersOf(path: string, course: string, lesson: string): [course: string, lesson: string] {
  if (course !== "1" && lesson !== "1") return [course, lesson];
  const folders = path.split(`/${SHARED}`)[0].split("/");
  return folders.length > 2 ? (folders.slice(-2) as [string, string]) : [course, lesson];
}

/**
 * Returns the keys under which `scannedFileList` lists a stored file, such as "PAID_120_4501_88120". The
 * result is empty if the file belongs to no lesson.
 */
export function keysOf(path: string, isPackage: boolean): string[] {
  const name = nameOf(path);
  const extension = extensionOf(name, isPackage);
  const whole = stemOf(name);
  const mark = marks.find((ending) => whole.endsWith(ending)) ?? "";
  const stem = whole.slice(0, whole.length - mark.length);
  const fields = stem.split("_");
  const isShared = stem.startsWith(SHARED);
  if (!extension || fields.length < 4 || !(isShared || /^[PT]TAVO_/.test(stem))) return [];

  const [prefix, course, lesson, file] = fields;
  const owners = isShared ? ownersOf(path, course, lesson) : [course, lesson];
  const place = [...owners, file].join("_");
  if (extension === "png" && PICTURE.test(stem)) return [`THUMBNAIL_${place}`];
  if (isShared) return [`PAID_${place}`, `TRIAL_${place}`];
  return [`${prefix === "PTAVO" ? "PAID" : "TRIAL"}_${place}`];
}
