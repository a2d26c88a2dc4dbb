/*
 * Runs the download code against files in memory and transfers that end only when a test calls
 * their handlers. This lets a test cancel or fail a download at an exact moment, then compare the
 * reports, the stored files and the current file. The current download and the fakes outlast a
 * single test, so they are reset before each one.
 */
import { downloadError } from "@/core/enums";
import { executeCall } from "@/core/http";
import { downloadStatus } from "@/courses";
import type { createHeldTransfers } from "@/platform/downloads/testing/heldTransfers";
import type { createMemoryFiles } from "@/platform/files/testing/memoryFiles";
import { cancelCurrentDownload, getCurrentDownloadingFileId, getPreparedFileId } from "./current";
import { downloadFile } from "./downloadFile";
import { reattachToDownload } from "./reattach";

jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
const { stored, files }: ReturnType<typeof createMemoryFiles> = jest.requireMock("@/platform/files");

jest.mock("@/core/http", () => ({ ...jest.requireActual("@/core/http"), executeCall: jest.fn() }));
const sign = jest.mocked(executeCall);

jest.mock("@/platform/downloads", () =>
  jest.requireActual("@/platform/downloads/testing/heldTransfers").createHeldTransfers(),
);
const { held, surviving }: ReturnType<typeof createHeldTransfers> = jest.requireMock("@/platform/downloads");
const mockUnzip = jest.fn(async (_archive: string, folder: string) =>
  files.write(`${folder}/index.html`, "x"),
);
// Jest moves `jest.mock` above the declaration of `mockUnzip`, so the arrow function reads the
// variable only when an archive is unpacked.
jest.mock("@/platform/unzip", () => ({ unzip: (...order: [string, string]) => mockUnzip(...order) }));

const { STARTED, INPROGRESS, SUCCESS, FAILED } = downloadStatus;
const { CONTENT_SIZE_MISMATCH, UNZIP_FAILED, NO_INTERNET, OTHERS } = downloadError;
/**
 * The handlers don't return their promises. A timer fires after the pending promise callbacks, so
 * the work behind a handler is done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

const order = { userId: 101, authToken: "t", courseId: 9, lessonId: 88 };
/**
 * The default URL contains neither "/paid/" nor "/v6/", so it is used without a signing request.
 * The path doubles as the file id.
 */
async function begin(path: string, url = "https://c.test/a", more: object = {}) {
  const reports: unknown[][] = [];
  await downloadFile({ ...order, fileId: path, url, path, ...more }, (_id, ...report) =>
    reports.push(report),
  );
  return reports;
}
/** Completes the newest transfer with the given content and reported size. */
async function arrive(content: string, bytes = content.length) {
  const transfer = held.at(-1);
  transfer?.onBegin(bytes);
  // The content must be in the partial file before `onDone`, because the size is read from there
  // and compared with `bytes`.
  stored.set(transfer?.destination ?? "", content);
  transfer?.onProgress(0.5);
  transfer?.onDone(bytes);
  await settle();
}

beforeAll(() => {
  for (const way of ["info", "log", "warn", "error"] as const) jest.spyOn(console, way).mockImplementation();
});
beforeEach(() => {
  cancelCurrentDownload();
  stored.clear();
  // Emptied in place, because the fake transfers add to this same array.
  held.length = 0;
  sign.mockReset();
});

test("a file gets its final name only when it is complete", async () => {
  stored.set("/d/a.pdf", "an earlier one");
  const reports = await begin("/d/a.pdf");
  // The earlier copy is already gone when the transfer starts, not only when the new file arrives.
  expect([getCurrentDownloadingFileId(), stored.has("/d/a.pdf")]).toEqual(["/d/a.pdf", false]);
  await arrive("sheet");
  expect(reports).toEqual([[STARTED, 5], [INPROGRESS, 0.5], [SUCCESS]]);
  expect([...stored]).toEqual([["/d/a.pdf", "sheet"]]);
  expect([getCurrentDownloadingFileId(), sign.mock.calls]).toEqual([undefined, []]);
});

// "shee" has 4 characters, but 5 were reported. The empty file matches its reported 0, yet fails
// because a size of 0 is refused.
test.each([
  ["a file that is shorter than reported", "shee", 5],
  ["an empty file", "", 0],
])("%s counts as a failed download", async (_name, content, bytes) => {
  const reports = await begin("/d/a.pdf");
  await arrive(content, bytes);
  expect(reports.at(-1)).toEqual([FAILED, CONTENT_SIZE_MISMATCH]);
  expect([stored.size, getCurrentDownloadingFileId()]).toEqual([0, undefined]);
});

test("a failed transfer leaves no partial file, and a file without a URL fails immediately", async () => {
  const reports = await begin("/d/a.pdf");
  stored.set("/d/a.pdf.part", "sh");
  held[0].onError(NO_INTERNET);
  await settle();
  expect([reports, stored.size]).toEqual([[[FAILED, NO_INTERNET]], 0]);
  // A URL of blanks counts as missing, so the failure is reported before any transfer starts.
  expect(await begin("/d/a.pdf", " ")).toEqual([[FAILED, OTHERS]]);
});

test("a package is unpacked, and a damaged one leaves no files", async () => {
  const reports = await begin("/d/a_lenc.zip");
  await arrive("archive");
  expect(reports.at(-1)).toEqual([SUCCESS, "/d/a_lenc"]);
  // The folder name is the path without ".zip". The archive is gone after unpacking, so only its
  // content is left.
  expect([...stored.keys()]).toEqual(["/d/a_lenc/index.html"]);

  mockUnzip.mockImplementationOnce(async (_archive, folder) => {
    await files.write(`${folder}/half.html`, "x");
    throw new Error("damaged");
  });
  const failing = await begin("/d/a_lenc.zip");
  await arrive("archive");
  expect(failing.at(-1)).toEqual([FAILED, UNZIP_FAILED]);
  // This also covers the folder from the first download, which is removed before the second
  // archive is unpacked.
  expect(stored.size).toBe(0);
});

test("a new download cancels the current one, and a file that was cancelled while its URL was being signed isn't fetched", async () => {
  const first = await begin("/d/a.pdf");
  const second = await begin("/d/b.pdf");
  expect(held[0].isStopped).toBe(true);
  stored.set("/d/a.pdf.part", "sheet");
  // The size is right, so only the check for the current file keeps the stopped transfer from
  // being reported as a success.
  held[0].onDone(5);
  await settle();
  expect([first, getCurrentDownloadingFileId()]).toEqual([[], "/d/b.pdf"]);
  await arrive("sheet");
  expect(second.at(-1)).toEqual([SUCCESS]);

  let answer = (_reply: object) => {};
  // The signing request stays open until `answer` is called, which leaves time to cancel before a
  // transfer exists.
  sign.mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  const cancelled = begin("/d/c.pdf", "https://c.test/paid/c");
  await settle();
  expect([getPreparedFileId(), getCurrentDownloadingFileId()]).toEqual(["/d/c.pdf", undefined]);
  expect(cancelCurrentDownload()).toBe("/d/c.pdf.part");
  answer({ response: { signed_url: "https://c.test/*?a=1" } });
  // The two transfers are those of a.pdf and b.pdf. The late signature starts no third one.
  expect([await cancelled, held.length]).toEqual([[], 2]);
});

test("a package that is cancelled while it is being unpacked leaves no files", async () => {
  let finish = () => {};
  mockUnzip.mockImplementationOnce(async (_archive, folder) => {
    await new Promise<void>((resolve) => (finish = resolve));
    await files.write(`${folder}/index.html`, "x");
  });
  const reports = await begin("/d/a_lenc.zip");
  await arrive("archive");
  // Deletes the partial file as a caller of `cancelCurrentDownload` has to. The unpacking still
  // runs and writes its file afterwards, so `unpack` must delete the folder itself.
  await files.remove(cancelCurrentDownload() ?? "");
  finish();
  await settle();
  // The last report is still the progress, because a cancelled download reports neither success
  // nor failure.
  expect([reports.at(-1), stored.size]).toEqual([[INPROGRESS, 0.5], 0]);
});

/**
 * Only the part between the first and the second question mark is used, "a=1&b=2". The host and
 * the path of this address are ignored.
 */
const signed = { response: { signed_url: "https://other.test/*?a=1&b=2?c" } };
// A new query replaces "old=1", but without a signed URL the address stays whole. `content_path`
// is sent only for "/v6/" addresses.
test.each([
  ["https://c.test/paid/sdrm/a?old=1", signed, "https://c.test/paid/sdrm/a?a=1&b=2", undefined],
  ["https://c.test/v6/ldrm/a", signed, "https://c.test/v6/ldrm/a?a=1&b=2", "p/1"],
  ["https://c.test/paid/a?old=1", { response: {} }, "https://c.test/paid/a?old=1", undefined],
  ["https://c.test/paid/a", undefined, "https://c.test/paid/a", undefined],
  ["https://c.test/v6/paid/Thumbnail_HQ.png", null, "https://c.test/v6/paid/Thumbnail_HQ.png", undefined],
])("%s with the signing response %j is fetched from %s", async (url, answer, fetched, content_path) => {
  // Both undefined and null make the request fail. Null marks the thumbnail, for which no request
  // may be made at all.
  if (answer) sign.mockResolvedValue(answer as never);
  else sign.mockRejectedValue({ error: { errorCode: 500 } });
  await begin("/d/a.pdf", url, { contentPath: "p/1" });
  expect(held[0].url).toBe(fetched);
  expect(sign.mock.calls.map(([{ body }]) => body)).toEqual(
    answer === null
      ? []
      : [expect.objectContaining({ token: expect.any(String), url_type: 2, content_type: 1, content_path })],
  );
});

test("the first URL that can be reached is used", async () => {
  // Only the address ending in "b" answers with 200, so the search has to pass over the first URL
  // and stop before the last.
  globalThis.fetch = jest.fn(
    async (url) => new Response("", { status: String(url).endsWith("b") ? 200 : 404 }),
  );
  await begin("/d/a.pdf", "https://c.test/a", { alternateUrls: ["https://c.test/b", "https://c.test/c"] });
  expect(held[0].url).toBe("https://c.test/b");
});

test("a transfer from before the restart is taken over, and others are stopped", async () => {
  surviving.push(...["/d/a_lenc.zip", "/d/b"].map((id) => ({ id, stop: jest.fn(), follow: jest.fn() })));
  const [own, other] = surviving;
  const reports: unknown[] = [];
  await reattachToDownload(own.id, own.id, (...report) => reports.push(report));
  expect([getCurrentDownloadingFileId(), other.stop.mock.calls.length]).toEqual([own.id, 1]);
  stored.set("/d/a_lenc.zip.part", "archive");
  // Calls the handler that was passed to `follow`, as if the old transfer had just ended.
  own.follow.mock.calls[0][0].onDone();
  await settle();
  expect(reports).toEqual([[own.id, SUCCESS, "/d/a_lenc"]]);
  // The list of survivors still holds both transfers, so without an id the one taken over before
  // is stopped as well.
  await reattachToDownload(null, null, () => {});
  expect([own.stop.mock.calls.length, getCurrentDownloadingFileId()]).toEqual([1, undefined]);
});
