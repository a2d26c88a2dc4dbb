import { CONTENT_ROOT_PATH } from "../constants/delivery";

/** Returns the root folder in a file's URL. A request for a signed URL must contain the name of this folder. */
export function checkRootPathForMedia(uri?: string | null): string {
  const lies = (folder: string) => (uri ?? "").indexOf(folder) > 0;
  if (lies("/ldrm/")) return CONTENT_ROOT_PATH.LDRM;
  if (lies("/sdrm/")) return CONTENT_ROOT_PATH.SDRM;
  return lies("/resources/") ? CONTENT_ROOT_PATH.RESOURCES : CONTENT_ROOT_PATH.NO_DRM;
}
