import { fileType as kinds } from "../constants";
import type { ContentSlide } from "./playAddresses";
import type { Scheme } from "./signedUrls";

const packages: number[] = [kinds.ENCRYPTED_SCORM, kinds.ENCRYPTED_TINCAN];
const streams: number[] = [kinds.ENCRYPTED_VIDEO, kinds.ENCRYPTED_AUDIO];

/** Path of the page that a SCORM or Tin Can package opens first, relative to the package's folder. */
function startPageOf({ stem, startFile }: ContentSlide, path: string, scheme: Scheme): string {
  const isShared = scheme === 6 && path.includes("/RARAD_");
  const ending = scheme === 3 || path.trim().endsWith("_dcf") ? "_dcf" : "_lenc";
  return `/${isShared ? "sthFile" : stem}${ending}/${startFile}`;
}

/** The "file://" URL that the player opens for a downloaded slide. */
export function storedAddress(slide: ContentSlide, path: string, scheme: Scheme): string {
  const address = path.startsWith("file://") ? path : `file://${path}`;
  if (packages.includes(slide.kind)) return address + startPageOf(slide, path, scheme);
  const isManifest = scheme === 6 && streams.includes(slide.kind) && path.includes("/RARAD_");
  return isManifest ? address.replace(".lds", ".mpd") : address;
}
