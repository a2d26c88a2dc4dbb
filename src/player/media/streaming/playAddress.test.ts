/*
 * Checks which address is given to the native player for streamed and downloaded media.
 */
import { type MediaType, mediaType } from "@/core/enums";
import type { ReadySlideProps } from "../../gates";
import { playAddressOf } from "./useMedia";

const { CENC_DASH, CENC_M4F, UNENCRYPTED_DASH } = mediaType;
// The signature is added only to the protected stream. Of the two downloads, only the shared
// `RARAD_` manifest changes its ending.
test.each<[MediaType, string, string]>([
  [CENC_DASH, "https://c.test/a.mpd", "https://c.test/a.mpd?sig=1"],
  [UNENCRYPTED_DASH, "https://c.test/a.mpd", "https://c.test/a.mpd"],
  [CENC_M4F, "file:///d/PTAVO_9_88_stream_ctr.mpd", "file:///d/PTAVO_9_88_stream_ctr.mpd"],
  [CENC_M4F, "file:///d/RARAD_9_88_stream_ctr.mpd", "file:///d/RARAD_9_88_stream_ctr.lds"],
])("plays media type %i at %s from %s", (type, uri, address) => {
  // The cast is enough because `playAddressOf` reads only these fields.
  const props = { data: { type, uri }, params: { queryparams: "sig=1" } } as unknown as ReadySlideProps;
  expect(playAddressOf(props)).toBe(address);
});
