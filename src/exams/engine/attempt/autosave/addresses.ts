import { buildValues } from "@/platform/build";

// All files of an attempt share one signed URL, in which "*" is replaced by the file name.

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

/** Adds a random version to the URL, so that no cache returns an outdated file. */
export function toReadAddress(address: string, file: string): string {
  const [page, query = ""] = split(address);
  const others = query.split("&").filter((part) => part && part.split("=")[0] !== VERSION);
  return withQuery(page, [...others, `${VERSION}=${Math.random()}`]).replace("*", file);
}

/**
 * Ids of the schools for which the server merges all answers of an attempt into one file. A build can override this
 * list.
 */
const MERGED_SCHOOLS = "26132 11075";

/**
 * URL of the service that merges all answers of an attempt into one file. Undefined if the school doesn't use
 * this service.
 */
export function mergeAddress(address: string, file: string): string | undefined {
  const { MERGE_ANSWERS_BASE_URL: service, MERGE_ANSWERS_SCHOOL_IDS: schools = MERGED_SCHOOLS } = buildValues;
  const isMerged = schools.split(" ").some((id) => id && address.includes(`schools/${id}/`));
  if (!service || !isMerged) return undefined;
  return `${service}/mergeanswers?signedUrl=${encodeURIComponent(toWriteAddress(address, file))}`;
}
