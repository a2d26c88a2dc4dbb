import type { ComponentType } from "react";
import { type MediaType, mediaType } from "@/ui-mobile/enums";
import type { SlideData, SlideProps } from "../core";
import { loadPlayer } from "./loadPlayer";

const streaming = loadPlayer(() => import("../media/streaming"), { isTavoroLive: false });

const picture = loadPlayer(() => import("../media/pictures"));
const hosted = loadPlayer(() => import("../media/hosted"));
const pdf = loadPlayer(() => import("../media/pdf"));
const webPackage = loadPlayer(() => import("../media/packages"));

const podcast = loadPlayer(() => import("../media/podcast"));
const podcastKinds: MediaType[] = [
  mediaType.UNENCRYPTED_ADASH,
  mediaType.CENC_ADASH,
  mediaType.AUDIO_CENC_M4F,
];

/** Which player shows which kind of media; `loadPlayer` makes an entry. */
const kinds: Partial<Record<MediaType, ComponentType<SlideProps>>> = {
  [mediaType.UNENCRYPTED_IMAGE]: picture,
  [mediaType.DCF_IMAGE]: picture,
  [mediaType.YOUTUBE_VIDEO]: hosted,
  [mediaType.VIMEO_VIDEO]: hosted,
  [mediaType.UNENCRYPTED_PDF]: pdf,
  [mediaType.DCF_PDF]: pdf,
  [mediaType.UNENCRYPTED_DASH]: streaming,
  [mediaType.CENC_DASH]: streaming,
  [mediaType.HLS]: streaming,
  [mediaType.CENC_M4F]: streaming,
  [mediaType.UNENCRYPTED_ADASH]: streaming,
  [mediaType.CENC_ADASH]: streaming,
  [mediaType.AUDIO_CENC_M4F]: streaming,
  [mediaType.UNENCRYPTED_HTML]: webPackage,
  [mediaType.DCF_HTML]: webPackage,
  [mediaType.UNENCRYPTED_SCORM]: webPackage,
  [mediaType.DCF_SCORM]: webPackage,
  [mediaType.UNENCRYPTED_TINCAN]: webPackage,
  [mediaType.DCF_TINCAN]: webPackage,
  [mediaType.LIVE_LESSON]: loadPlayer(() => import("../media/live")),
  [mediaType.UNENCRYPTED_TAVO_LIVE]: loadPlayer(() => import("../media/streaming"), { isTavoroLive: true }),
};

export const playerOf = ({ type, isPodcastPlayer }: SlideData) =>
  isPodcastPlayer && podcastKinds.includes(type) ? podcast : kinds[type];
