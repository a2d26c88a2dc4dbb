import { get, type IncomingMessage } from "node:http";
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
])("a player can request a byte range of a video: %s", async (Range, length, place) => {
  const response = await fetch(`${school.settings.CDNV6_BASE_URL}/short.mp4`, { headers: { Range } });
  expect(response.status).toBe(206);
  expect((await response.arrayBuffer()).byteLength).toBe(length);
  expect(response.headers.get("content-range")).toBe(`${place}73015`);
});

test("a byte range after the end of a video is rejected, and so is an encrypted video without a signature", async () => {
  const ask = async (path: string, headers: Record<string, string> = {}) =>
    (await fetch(school.settings.CDNV6_BASE_URL + path, { headers })).status;
  expect(await ask("/short.mp4", { Range: "bytes=80000-" })).toBe(416);
  const film = "/v5/paid/7/1003/sdrm/1003006/audio_video/Night_ctr/stream.mpd";
  expect(await ask(film)).toBe(403);
  expect(await ask(`${film}?sig=1`)).toBe(200);
});

test("a downloadable package requires a signature for its own content, which requires a token", async () => {
  const sign = async (body: object) => {
    const response = await fetch(`${school.settings.API_BASE_URL}/learner/v1/lessons/signed_url`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify({ content_folder: "ldrm", url_type: 2, ...body }),
    });
    return [response.status, (await response.json()).signed_url?.split("?")[1]];
  };
  const open = async (query: string) => {
    const path = "/v6/paid/7/1010011/Root-lab/locked/ldrm/sthFile_lenc.zip";
    return (await fetch(`${school.settings.CDNV6_BASE_URL}${path}?${query}`)).status;
  };
  expect(await sign({ content_path: "7/1010011/Root-lab" })).toEqual([403, undefined]);
  const [, own] = await sign({ token: "t", content_path: "7/1010011/Root-lab" });
  const [, general] = await sign({ token: "t" });
  expect([await open(own), await open(general), await open("sig=1010")]).toEqual([200, 403, 403]);
});

test("phones, which don't list accepted image types, get covers as PNG", async () => {
  const ask = (headers: Record<string, string>) =>
    new Promise<IncomingMessage>((resolve) => {
      get(`${school.settings.CDN_BASE_URL}/covers/field-biology.svg`, { headers }, resolve);
    });
  expect((await ask({ accept: "image/avif,image/*" })).headers["content-type"]).toContain("svg");
  expect((await ask({})).headers["content-type"]).toBe("image/png");
});
