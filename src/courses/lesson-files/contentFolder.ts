import { CONTENT_ROOT_PATH } from "../constants/delivery";

/** The root folder in the URL of a file. Requests for a signed URL name it. */
export function checkRootPathForMedia(uri?: string | null): string {
  const lies = (folder: string) => (uri ?? "").indexOf(folder) > 0;
  if (lies("/ldrm/")) return CONTENT_ROOT_PATH.LDRM;
  if (lies("/sdrm/")) return CONTENT_ROOT_PATH.SDRM;
  return lies("/resources/") ? CONTENT_ROOT_PATH.RESOURCES : CONTENT_ROOT_PATH.NO_DRM;
}
