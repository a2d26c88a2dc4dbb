const RESOURCE_FOLDER = "/v6/schools/";

/** The download address of a course resource. The link holds a "*" where the file name belongs. */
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

/** A text as the name of a stored file: nothing in it leads out of its folder. */
export const toFileName = (text: string): string => text.replace(/[/\\]/g, "").replace(/^\.+/, "");

/** The file name at the end of an address. */
export function getFileNameFromUrl(address?: string | null): string | null {
  if (!address) return null;
  const path = address.split("?")[0];
  return toFileName(decoded(path.slice(path.lastIndexOf("/") + 1)));
}

/** The value of an address's parameter as it stands there, not decoded. */
export function getQueryParamsValue(name?: string | null, address?: string | null): string | null {
  if (!name || !address) return null;
  return new RegExp(`[?&]${name}=([^&#]*)`, "i").exec(address)?.[1] ?? null;
}
