// How lesson files are called on the device: whose copy it is, course, lesson and file, and more, joined by "_".

const marks = ["_cencm4f", "_dcf", "_lenc", "_cenc", "_ctr", "_lctr"];
const extensions = ["pdf", "epdf", "mp4", "mpd", "lds", "m3u8", "png", "jpg", "jpeg", "gif", "zip"];
const olderExtensions: Partial<Record<string, string>> = { cencm4f: "mp4", dcfpdf: "pdf" };
const PICTURE = /_[hmal]q$/i;
/** Files of one content that all its courses share are called so; their folder tells where they belong. */
const SHARED = "RARAD_";

export const nameOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1);

/** Whether a folder is an unpacked package. */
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

/** The version of its lesson that a stored file belongs to; 0 where its name doesn't tell. */
export const versionOf = (path: string): number => Number(stemOf(nameOf(path)).split("_")[4]) || 0;

/** Course and lesson of a file, which for shared ones are those of its folder. */
function ownersOf(path: string, course: string, lesson: string): [course: string, lesson: string] {
  if (course !== "1" && lesson !== "1") return [course, lesson];
  const folders = path.split(`/${SHARED}`)[0].split("/");
  return folders.length > 2 ? (folders.slice(-2) as [string, string]) : [course, lesson];
}

/** Under which keys a stored file is found; none for one that belongs to no lesson. */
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
