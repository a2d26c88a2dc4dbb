import { CONTENT_ROOT_PATH } from "../constants/delivery";

/** The folder of the platform that an address lies in; requests for a signature name it. */
export function checkRootPathForMedia(uri?: string | null): string {
  const lies = (folder: string) => (uri ?? "").indexOf(folder) > 0;
  if (lies("/ldrm/")) return CONTENT_ROOT_PATH.LDRM;
  if (lies("/sdrm/")) return CONTENT_ROOT_PATH.SDRM;
  return lies("/resources/") ? CONTENT_ROOT_PATH.RESOURCES : CONTENT_ROOT_PATH.NO_DRM;
}
