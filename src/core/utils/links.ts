const RESOURCE_FOLDER = "/v6/schools/";

/** Returns the download URL of a course attachment. `link` contains a "*" in place of the file name. */
export function getAttachmentsDownloadLink(
  schoolId: number | string | null | undefined,
  link: string | null | undefined,
  fileName: string,
): string | null {
  if (!link) return null;
  const named = (text: string) => text.replace("*", () => fileName);
  const [host, ...rest] = link.split(RESOURCE_FOLDER);
  if (rest.length === 0) return named(link);
  if (!schoolId) return null;
  if (!link.includes("*")) return link;
  const resource = named(link.slice(link.indexOf("*"))).split("?")[0];
  return `${host}${RESOURCE_FOLDER}${schoolId}/resources/${resource}`;
}

function decoded(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** Makes a string safe as a file name: the result can't refer to another folder. */
export const toFileName = (text: string): string => text.replace(/[/\\]/g, "").replace(/^\.+/, "");

/** Returns the file name at the end of a URL. */
export function getFileNameFromUrl(address?: string | null): string | null {
  if (!address) return null;
  const path = address.split("?")[0];
  return toFileName(decoded(path.slice(path.lastIndexOf("/") + 1)));
}

/** Returns the value of a URL parameter without decoding it. */
export function getQueryParamsValue(name?: string | null, address?: string | null): string | null {
  if (!name || !address) return null;
  return new RegExp(`[?&]${name}=([^&#]*)`, "i").exec(address)?.[1] ?? null;
}
