import { type SampleSchool, startSampleSchool } from "../index";

let school: SampleSchool;
beforeAll(async () => {
  school = await startSampleSchool();
});
afterAll(() => school.close());

test.each([
  ["bytes=0-3", 4, "bytes 0-3/"],
  ["bytes=73000-", 15, "bytes 73000-73014/"],
  ["bytes=73010-99999", 5, "bytes 73010-73014/"],
  ["bytes=-10", 10, "bytes 73005-73014/"],
])("a player reads a film piece by piece: %s", async (Range, length, place) => {
  const response = await fetch(`${school.settings.CDNV6_BASE_URL}/short.mp4`, { headers: { Range } });
  expect(response.status).toBe(206);
  expect((await response.arrayBuffer()).byteLength).toBe(length);
  expect(response.headers.get("content-range")).toBe(`${place}73015`);
});

test("a piece behind a film's end is refused, and so is an encrypted film without a signature", async () => {
  const ask = async (path: string, headers: Record<string, string> = {}) =>
    (await fetch(school.settings.CDNV6_BASE_URL + path, { headers })).status;
  expect(await ask("/short.mp4", { Range: "bytes=80000-" })).toBe(416);
  const film = "/v5/paid/7/1003/sdrm/1003006/audio_video/Night_ctr/stream.mpd";
  expect(await ask(film)).toBe(403);
  expect(await ask(`${film}?sig=1`)).toBe(200);
});
