/*
 * Checks how URL and file type select a media type, and how this type and the play state decide
 * whether controls, header and footer are visible.
 */
import { ContentType, liveStatus, mediaType } from "@/core/enums";
import {
  getMediaType,
  showControlsForcefully,
  showFooter,
  showHeader,
  showPlayerControls,
} from "./mediaKinds";

const { ENCRYPTED_VIDEO, ENCRYPTED_IMAGE } = ContentType;

// For encrypted images, `/v3/` in upper or lower case means unencrypted, and `/v6/` does so unless
// the name contains `_lenc.`. Other paths give DCF_IMAGE. An empty URL or a file type without an
// entry is INVALID.
test.each([
  ["", ENCRYPTED_VIDEO, mediaType.INVALID],
  ["file:///lessons/a.m4f", ENCRYPTED_VIDEO, mediaType.CENC_M4F],
  ["https://c.test/a.mpd", ENCRYPTED_VIDEO, mediaType.CENC_DASH],
  ["https://c.test/V3/a.png", ENCRYPTED_IMAGE, mediaType.UNENCRYPTED_IMAGE],
  ["https://c.test/v6/a_lenc.png", ENCRYPTED_IMAGE, mediaType.DCF_IMAGE],
  ["https://c.test/v6/a.png", ENCRYPTED_IMAGE, mediaType.UNENCRYPTED_IMAGE],
  ["https://c.test/v5/a.png", ENCRYPTED_IMAGE, mediaType.DCF_IMAGE],
  ["https://c.test/a.zip", ContentType.ATTACHMENT_TYPE, mediaType.INVALID],
])("plays %s with file type %i as media type %i", (uri, fileType, kind) => {
  expect(getMediaType(uri, fileType)).toBe(kind);
});

test("keeps the controls visible before playback, and lets them disappear during playback", () => {
  // Seeking and buffering are off, because either would keep the controls visible regardless of
  // the other arguments.
  const stays = (
    kind: Parameters<typeof showControlsForcefully>[2],
    state: "idle" | "playing",
    live?: string,
  ) => showControlsForcefully(false, false, kind, state, live);
  expect(stays(mediaType.UNENCRYPTED_IMAGE, "idle")).toBe(false);
  expect(stays(mediaType.CENC_DASH, "idle")).toBe(true);
  expect(stays(mediaType.CENC_DASH, "playing")).toBe(false);
  expect(stays(mediaType.DCF_PDF, "playing")).toBe(true);
  // For this type, the stream's status decides once playback runs: on the air, the controls may
  // disappear.
  expect(stays(mediaType.UNENCRYPTED_TAVO_LIVE, "playing", liveStatus.STREAMING)).toBe(false);
  expect(showPlayerControls(mediaType.UNENCRYPTED_TAVO_LIVE, "playing", liveStatus.NOT_STARTED)).toBe(false);
});

// Each expected pair is header, then footer. They differ for a paused hosted video, whose header
// needs "idle" while its footer is hidden only during "playing".
test.each([
  ["a video", mediaType.CENC_DASH, "playing", [true, true]],
  ["an open document", mediaType.DCF_PDF, "playing", [false, false]],
  ["a closed document", mediaType.DCF_PDF, "idle", [true, true]],
  ["a paused hosted video", mediaType.YOUTUBE_VIDEO, "paused", [false, true]],
  ["a test", mediaType.SECTION_QUIZ, "idle", [false, true]],
] as const)("shows or hides header and footer for %s", (_name, kind, state, shown) =>
  expect([showHeader(kind, state), showFooter(kind, state)]).toEqual(shown),
);
