/*
 * Tests downloading, cancelling, finding and opening files against an in-memory replacement for
 * the device's file system. A test starts a download through the public functions, then answers it
 * by hand through the recorded `downloads`, and compares the callbacks' events and the stored
 * paths with the expected ones. The records of files and downloads are shared by all tests and
 * emptied before each, while download ids keep counting up, so tests compare ids with each other
 * and not with fixed numbers, except for 0.
 */
import { storageType } from "@/core/constants";
import { loadPageTexts } from "@/i18n";
import { alerts } from "@/platform/alerts";
import type { createMemoryFiles } from "@/platform/files/testing/memoryFiles";
import {
  cancelDownloads,
  downloadAttachments,
  getStoragePath,
  isAttachmentDownloaded,
  openDocuments,
  testPermissionForPath,
} from ".";

// The last test expects the translated title of the alert, so the texts have to be loaded first.
beforeAll(loadPageTexts);

jest.mock("@/platform/files", () =>
  jest.requireActual("@/platform/files/testing/memoryFiles").createMemoryFiles(),
);
/**
 * This is the same object that the tested code gets as its platform module, so changes to it are
 * seen on both sides.
 */
const device: ReturnType<typeof createMemoryFiles> = jest.requireMock("@/platform/files");
const { stored, downloads, opened } = device;

const { STORAGE_TYPE_CERTIFICATES } = storageType;
/**
 * The encoded spaces must be decoded in the stored name, and the query must appear neither in that
 * name nor in the logged warnings.
 */
const URL = "https://cdn.example/a/Week%201%20notes.pdf?signature=s3cret";
const PLACE = "/card/certificateDownloads/12/Week 1 notes.pdf";

/**
 * A timer fires after the pending promise callbacks, so the check, the move and the callbacks of
 * an answered download are done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const log = jest.spyOn(console, "warn").mockImplementation();

/**
 * Collects progress, success and failure in one list, so that a missing, repeated or misplaced
 * callback fails the test. The id is returned as a promise so that requests can overlap.
 */
function fetchNotes(url = URL) {
  const events: unknown[] = [];
  const id = downloadAttachments(
    url,
    "/card",
    STORAGE_TYPE_CERTIFICATES,
    12,
    (fraction) => events.push(fraction),
    (path) => events.push(path),
    () => events.push("failed"),
  );
  return { id, events };
}

beforeEach(() => {
  // The collections are emptied in place because the constants above refer to these very objects.
  stored.clear();
  downloads.length = 0;
  log.mockClear();
});

test("a file is found by its name when it has been downloaded completely", async () => {
  const { id, events } = fetchNotes();
  expect(await id).toBeGreaterThan(0);
  const [download] = downloads;
  // An unknown total of -1 is skipped, 5/1000 = 0.005 is below the smallest reported progress,
  // 10/1000 gives 0.01, and 1100/1000 is capped at 1.
  for (const [received, total] of [
    [5, -1],
    [5, 1000],
    [10, 1000],
    [1100, 1000],
  ])
    download.onProgress(received, total);
  download.answer({ body: "notes", headers: { "content-length": "5" } });
  await settle();
  expect(events).toEqual([0.01, 1, PLACE]);
  expect([...stored.keys()]).toEqual([PLACE]);
  expect(await isAttachmentDownloaded(STORAGE_TYPE_CERTIFICATES, "Week 1 notes.pdf", 12)).toBe(PLACE);
  await expect(isAttachmentDownloaded(STORAGE_TYPE_CERTIFICATES, "Week 2.pdf", 12)).rejects.toThrow(
    "file is not downloaded",
  );
});

// Status 206 fails even with a body. An empty file fails although its size equals the announced 0.
// The compressed response passes with 5 bytes instead of 3, because its length isn't compared.
test.each([
  ["another status", { status: 206, body: "notes" }, false],
  ["fewer bytes than announced", { body: "not", headers: { "content-length": "5" } }, false],
  ["an empty file", { headers: { "content-length": "0" } }, false],
  [
    "a compressed response",
    { body: "notes", headers: { "content-length": "3", "content-encoding": "gzip" } },
    true,
  ],
])("the result of a download for a response with %s", async (_name, answer, isTaken) => {
  const { id, events } = fetchNotes();
  await id;
  downloads[0].answer(answer);
  await settle();
  expect(events).toEqual([isTaken ? PLACE : "failed"]);
  expect(log.mock.calls.join()).not.toContain("s3cret");
});

test("a second request for a file joins the running download, and cancelling ends it for both", async () => {
  const first = fetchNotes();
  // Running downloads are matched by target path and not by URL, so a renewed query still joins
  // the first download.
  const second = fetchNotes(`${URL}&renewed=1`);
  const id = await first.id;
  expect(await second.id).toBe(id);
  expect(downloads).toHaveLength(1);

  const cancelling = cancelDownloads(id);
  // Not waiting for the cancellation first makes the new request overlap with the removal of the
  // old partial file.
  const third = fetchNotes();
  await cancelling;
  expect(await third.id).toBe(id + 1);
  expect([first.events, second.events, third.events]).toEqual([["failed"], ["failed"], []]);
  // Deleting the cancelled download's partial file must not delete the new download's partial file.
  expect([...stored.keys()]).toEqual([`${PLACE}.temp`]);
  // The id of an ended download is no longer in the list, so cancelling it again must leave the
  // new download for the same path running.
  await cancelDownloads(id);
  expect(downloads.map(({ isCancelled }) => isCancelled)).toEqual([true, false]);
  downloads[1].answer({ body: "notes" });
  await settle();
  expect(third.events).toEqual([PLACE]);
});

test.each(["https://cdn.example/a/", "https://cdn.example/a/..?x=b.pdf"])(
  "%s is refused because it contains no file name",
  async (url) => {
    const { id, events } = fetchNotes(url);
    expect([await id, events, downloads]).toEqual([0, ["failed"], []]);
  },
);

test("file names and folder keys can't refer to other folders", async () => {
  stored.set("/phone/secret", "x");
  await expect(isAttachmentDownloaded(undefined, "../../secret", "..")).rejects.toThrow();
});

test("folders are in the chosen directory, or else in the phone's internal memory", async () => {
  const { STORAGE_TYPE_COURSE } = storageType;
  // Quotes are removed from the base, a blank base falls back to the internal memory, an unknown
  // kind falls back to the discussion folder, and a relative path results in null.
  expect([
    getStoragePath('"/card"', STORAGE_TYPE_COURSE),
    getStoragePath(" ", 99 as never),
    getStoragePath("card", STORAGE_TYPE_COURSE),
  ]).toEqual(["/card/courseDownloads", "/phone/discussionAttachmentDownloads", null]);
  expect([await testPermissionForPath("/card/courseDownloads"), await testPermissionForPath("")]).toEqual([
    1, 2,
  ]);
});

test("a file is opened in the app for its type, and the learner gets a message if there is none", async () => {
  const alert = jest.spyOn(alerts, "alert").mockImplementation();
  await openDocuments("/phone/a/Notes.PDF");
  expect(opened).toEqual([["/phone/a/Notes.PDF", "application/pdf"]]);
  await openDocuments("/phone/a/notes.xyz");
  // The type of a PDF is known, so this failure comes from opening the file, unlike the one before
  // it.
  jest.spyOn(device.files, "open").mockRejectedValue(new Error("no activity"));
  await openDocuments("/phone/a/notes.pdf");
  expect(alert.mock.calls.map(([title, text]) => [title, text])).toEqual([
    ["Something went wrong", expect.stringMatching(/:\/phone\/a\/notes.xyz$/)],
    ["Something went wrong", expect.stringMatching(/:\/phone\/a\/notes.pdf$/)],
  ]);
});
