import { getCustomerConfig } from "@/core/config-state";
import { buildValues } from "@/platform/build";

/** The storage hosts, each with the CDN host that serves the same files. */
const HOST_PAIRS = [
  [buildValues.USER_ASSETS_STORAGE_HOST, buildValues.USER_ASSETS_CDN_HOST],
  [buildValues.ASSETS_STORAGE_HOST, buildValues.ASSETS_CDN_HOST],
] as const;

/** Replaces the storage hosts in a URL or in HTML with the CDN hosts. */
export function s3ToCdnUrlConverter<T>(text: T): T {
  if (typeof text !== "string") return text;
  const moveHost = (moved: string, [storage, cdn]: (typeof HOST_PAIRS)[number]) =>
    storage && cdn ? moved.replaceAll(storage, cdn) : moved;
  return HOST_PAIRS.reduce(moveHost, text as string) as T;
}

const isOnAssetHost = (path: string) =>
  (buildValues.ASSET_LOCATIONS ?? "").split(" ").some((location) => location && path.startsWith(location));

/** Returns the URL of a resized image, which the server's image proxy creates. */
export function constructProxyImagePathWithDimenions(
  path: string | null | undefined,
  width?: number,
  height?: number,
  fit?: string,
) {
  if (!path || !isOnAssetHost(path)) return path;
  const address = `${buildValues.IMAGE_PROXY_URL ?? ""}/${path}`;
  const mode = fit === "cover" || fit === "fill" ? "fill" : "fit";
  const joint = address.indexOf("?") > 0 ? "&" : "?";
  return `${address}${joint}w=${width || 0}&h=${height || 0}&resizetype=${mode}`;
}

/** Returns the URL of a teacher's picture. A plain file name refers to the school's folder in the asset bucket. */
export function getProfileImage(fileName?: string | null, teacherId?: number | string): string | null {
  if (!fileName) return null;
  if (fileName.includes("/") || !teacherId) return fileName;
  const folder = `${buildValues.ASSETS_BUCKET_URL ?? ""}/schools/${getCustomerConfig().SCHOOL_ID}/teachers/photoes`;
  return `${folder}/${teacherId}/${fileName}`;
}
