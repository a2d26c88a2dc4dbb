import { buildValues } from "@/platform/build";

// One signed address serves for all files of an attempt: "*" stands where the file's name goes.

const VERSION = "version";

const split = (address: string): [page: string, query: string | undefined] => {
  const [page, query] = address.split("?", 2);
  return [page, query];
};
const withQuery = (page: string, parts: readonly string[]) =>
  parts.length ? `${page}?${parts.join("&")}` : page;

export const toWriteAddress = (address: string, file: string): string => {
  const [page, query = ""] = split(address);
  const kept = query.split(/[&;]/).filter((part) => part && !part.startsWith(`${VERSION}=`));
  return withQuery(page, kept).replace("*", file);
};

/** A version of its own for each reading: no cache may answer with an older file. */
export function toReadAddress(address: string, file: string): string {
  const [page, query = ""] = split(address);
  const others = query.split("&").filter((part) => part && part.split("=")[0] !== VERSION);
  return withQuery(page, [...others, `${VERSION}=${Math.random()}`]).replace("*", file);
}

/** Schools for which the platform puts all answers into one file, where a build names no others. */
const MERGED_SCHOOLS = "26132 11075";

/** Where answers of such a school are sent. */
export function mergeAddress(address: string, file: string): string | undefined {
  const { MERGE_ANSWERS_BASE_URL: service, MERGE_ANSWERS_SCHOOL_IDS: schools = MERGED_SCHOOLS } = buildValues;
  const isMerged = schools.split(" ").some((id) => id && address.includes(`schools/${id}/`));
  if (!service || !isMerged) return undefined;
  return `${service}/mergeanswers?signedUrl=${encodeURIComponent(toWriteAddress(address, file))}`;
}
