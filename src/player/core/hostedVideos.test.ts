/*
 * Checks how a link is split into provider, video id and start time, and when it falls back to 0
 * or null.
 */
import { getYVVideoDetails } from "./hostedVideos";

const youtube = (videoId: string, startTime: number) => ({ provider: "youtube", videoId, startTime });
const vimeo = (videoId: string) => ({ provider: "vimeo", videoId, startTime: 0 });

// "1h2m3s" gives 3600 + 120 + 3 = 3723. The last start time in a link wins, and more than three
// fields give 0.
test.each([
  ["https://www.YouTube.com/watch?v=moss_1&t=1h2m3s", youtube("moss_1", 3723)],
  ["https://youtu.be/moss_1?start=1m30s&t=90", youtube("moss_1", 90)],
  ["https://youtu.be/moss_1?t=soon", youtube("moss_1", 0)],
  ["https://youtu.be/moss_1?t=1:2:3:4", youtube("moss_1", 0)],
  ["https://youtu.be/moss_1", youtube("moss_1", 0)],
  ["https://vimeo.com/channels/woods/4711", vimeo("4711")],
  ["https://vimeo.com/4711/a1b2c3?share=copy", vimeo("4711")],
  ["https://vimeo.com/4711/", vimeo("4711")],
  ["https://media.test/4711", null],
])("parses the link %s", (link, video) => {
  expect(getYVVideoDetails(link)).toEqual(video);
});
