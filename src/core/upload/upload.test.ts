/*
 * Checks the flow from picking a file to the storage's answer, with the pickers, permissions,
 * signing request and transfer replaced by mocks. A test prepares these, calls start() and gets
 * the list of callbacks recorded so far. That list keeps growing after start() returns: the test
 * answers or cancels the upload, waits with settle() and then compares the whole list. Fake timers
 * fix the clock, because generated file names contain the time.
 */
import { fileChooseTypes, uploadTypes } from "@/core/constants";
import { executeCall } from "@/core/http";
import { permissions } from "@/platform/permissions";
import { type PickedFile, pickers } from "@/platform/pickers";
import { transfer, type UploadOrder } from "@/platform/transfer";
import { chooseFileAndUpload } from "./chooseFileAndUpload";
import { cancelCurrentUpload } from "./sendFile";

jest.mock("@/core/http", () => ({ executeCall: jest.fn() }));

const { FROM_CAMERA, FROM_FILE_BROWSER, FROM_PHOTO_LIBRARY } = fileChooseTypes;
const NOW = Date.parse("2030-01-01T00:00:00Z");
const pickDocument = jest.spyOn(pickers, "pickDocument");
const pickPhoto = jest.spyOn(pickers, "pickPhoto");
const send = jest.spyOn(transfer, "upload");
const askSigner = jest.mocked(executeCall);
/**
 * Of a name with two dots, the sent name keeps only the first and last pieces, "lecture" and
 * "pdf".
 */
const notes: PickedFile = { uri: "file:///cache/lecture.notes.pdf", name: "lecture.notes.pdf", size: 9 };

/** Simulates a file storage whose responses the test triggers. */
function openStorage() {
  const uploads: { order: UploadOrder; answer(status: number): void }[] = [];
  send.mockImplementation((order) => {
    // The promise's executor runs synchronously, so this placeholder has been replaced by the
    // rejecting function before it is returned.
    let cancel: () => void = () => undefined;
    const result = new Promise<{ status: number }>((resolve, reject) => {
      uploads.push({ order, answer: (status) => resolve({ status }) });
      cancel = () => reject(new Error("canceled"));
    });
    return { result, cancel };
  });
  return uploads;
}

interface Choice {
  chooseType?: (typeof fileChooseTypes)[keyof typeof fileChooseTypes];
  uploadType?: number;
  quizType?: number;
}

/** Runs one upload. `events` contains the callbacks in the order of their calls. */
async function start({ chooseType = FROM_FILE_BROWSER, uploadType = 4, quizType }: Choice = {}) {
  const events: unknown[] = [];
  // Only undefined counts as a missing value, so error code 0 is still recorded as ["error", 0].
  const note = (name: string) => (value?: unknown) =>
    void events.push(value === undefined ? name : [name, value]);
  const listeners = [note("chosen"), note("success"), note("error")] as const;
  const progress = (...report: unknown[]) => void events.push(report);
  const flow = chooseFileAndUpload(
    ...(["up-token", "course_id", 5, "learner-token", chooseType, uploadType] as const),
    ...listeners,
    ...([progress, 12, quizType] as const),
  );
  // Fake timers stand still unless advanced. These 100 ms are why the expected file names contain
  // NOW + 100; a second start() in the same test would get a later time.
  await jest.advanceTimersByTimeAsync(100);
  await flow;
  return events;
}
const settle = () => jest.advanceTimersByTimeAsync(0);
const signedBody = () => askSigner.mock.calls[0][0].body;

beforeEach(() => {
  // Also drops results queued with the Once methods, so the defaults have to be set again after
  // this line.
  jest.resetAllMocks();
  jest.useFakeTimers({ now: NOW });
  jest.spyOn(console, "log").mockImplementation();
  jest.spyOn(permissions, "check").mockResolvedValue("granted");
  jest.spyOn(permissions, "request").mockResolvedValue("granted");
  pickDocument.mockResolvedValue({ kind: "picked", file: notes });
  askSigner.mockResolvedValue({ response: { content_signed_url: "https://storage.test/a/*?sig=1" } });
});

test("a document is uploaded to its signed URL with a unique name", async () => {
  const uploads = openStorage();
  const events = await start();
  const name = `lecture_tavo${NOW + 100}.pdf`;
  expect(signedBody()).toEqual({ action: 4, token: "up-token", file_name: name, course_id: 5 });
  const { order, answer } = uploads[0];
  expect(order).toMatchObject({
    url: `https://storage.test/a/${name}?sig=1`,
    contentType: "application/pdf",
  });

  // A total of 0 yields no event, since no fraction can be computed from it; 3 of 12 bytes yields
  // 0.25.
  order.onProgress(0, 0);
  order.onProgress(3, 12);
  answer(200);
  await settle();
  const url = `https://storage.test/a/${name}`;
  expect(events).toEqual(["chosen", [0.25, 3, 12, url], ["success", url]]);
});

test("a file of 16 MiB is accepted, and a larger one is rejected after the choice was reported", async () => {
  const uploads = openStorage();
  // 16 * 1024 * 1024 = 16777216 is the largest accepted size, and one byte more leads to error 0.
  pickDocument.mockResolvedValueOnce({ kind: "picked", file: { ...notes, size: 16777216 } });
  expect(await start()).toEqual(["chosen"]);
  pickDocument.mockResolvedValueOnce({ kind: "picked", file: { ...notes, size: 16777217 } });
  expect(await start()).toEqual(["chosen", ["error", 0]]);
  expect(uploads).toHaveLength(1);
});

// A response with an error status still resolves the transfer's promise, so the flow must look at
// the status to report error 1.
test.each([
  ["the storage rejects it", 403],
  ["the storage has an error", 500],
])("an upload fails if %s", async (_, status) => {
  const uploads = openStorage();
  const events = await start();
  uploads[0].answer(status);
  await settle();
  expect(events).toEqual(["chosen", ["error", 1]]);
});

test("nothing is sent without an upload URL", async () => {
  askSigner.mockResolvedValueOnce({ response: {} }).mockRejectedValueOnce({ error: { errorCode: 600 } });
  expect(await start()).toEqual(["chosen", ["error", 1]]);
  expect(await start()).toEqual(["chosen", ["error", 1]]);
  expect(send).not.toHaveBeenCalled();
});

// A name without a dot serves as its own extension and gets the general content type. Escaping "#"
// and "?" keeps them from cutting off the path before the signature.
test.each([
  ["scan", `scan_tavo${NOW + 100}.scan`, "application/octet-stream"],
  ["100% #1?.png", `100%25%20%231%3F_tavo${NOW + 100}.png`, "image/png"],
])("a file named %s keeps its complete name in the URL", async (name, sentName, contentType) => {
  const uploads = openStorage();
  const uri = `file:///cache/${name}`;
  pickDocument.mockResolvedValue({ kind: "picked", file: { uri, name } });
  const events = await start();
  uploads[0].answer(200);
  await settle();
  expect(uploads[0].order).toMatchObject({ url: `https://storage.test/a/${sentName}?sig=1`, contentType });
  expect(events).toEqual(["chosen", ["success", `https://storage.test/a/${sentName}`]]);
});

test("an upload that can't be started is reported as failed", async () => {
  // Throws synchronously instead of returning a rejected result, so handling a rejection of the
  // result alone wouldn't catch this.
  send.mockImplementation(() => {
    throw new URIError("malformed");
  });
  expect(await start()).toEqual(["chosen", ["error", 1]]);
});

test("cancelling affects the newest upload, even after an older one has ended", async () => {
  const uploads = openStorage();
  const older = await start();
  const newer = await start();
  // The older upload ends while the newer one is running, which must not make the newer one
  // impossible to cancel. The second cancel call adds no further event.
  uploads[0].answer(200);
  await settle();
  cancelCurrentUpload();
  cancelCurrentUpload();
  await settle();
  expect(older).toEqual(["chosen", ["success", expect.any(String)]]);
  expect(newer).toEqual(["chosen", ["error", 4]]);
});

test("an upload that is cancelled before it has a URL sends nothing", async () => {
  askSigner.mockImplementationOnce(async () => {
    // Cancels while the address is being requested. The request still succeeds, so the flow has to
    // notice the cancellation before it sends.
    cancelCurrentUpload();
    return { response: { content_signed_url: "https://storage.test/a/*" } };
  });
  expect(await start()).toEqual(["chosen", ["error", 4]]);
  expect(send).not.toHaveBeenCalled();
});

test("an offline quiz accepts a PDF and rejects photos", async () => {
  openStorage();
  const file = { uri: "file:///cache/a.jpg" };
  pickPhoto.mockResolvedValue({ kind: "picked", file });
  // Unlike the size limit, this check comes before "chosen" is reported, so error 3 is the only
  // event.
  expect(await start({ chooseType: FROM_PHOTO_LIBRARY, quizType: 50 })).toEqual([["error", 3]]);
  pickDocument.mockResolvedValue({ kind: "picked", file: { ...notes, type: "application/pdf" } });
  expect(await start({ quizType: 50 })).toEqual(["chosen"]);
});

test("a new photo from the camera gets a readable name", async () => {
  const uploads = openStorage();
  // A name in this UUID form is replaced by "TAVO", while the extension stays.
  const name = "0b5a0f6e-3c1d-4a5e-9f10-2b7c8d9e0f11.jpeg";
  pickPhoto.mockResolvedValue({ kind: "picked", file: { uri: `file:///cache/${name}`, name } });
  await start({ chooseType: FROM_CAMERA });
  expect(uploads[0].order.url).toContain(`/TAVO_tavo${NOW + 100}.jpeg`);
});

test("the picker for a profile photo only offers images, and the upload URL is requested for the learner", async () => {
  openStorage();
  await start({ uploadType: uploadTypes.UPLOAD_PROFILE_IMAGE });
  expect(pickDocument).toHaveBeenCalledWith(["image/*"]);
  expect(signedBody()).toMatchObject({ action: 8, token: "learner-token", user_id: 12 });
});

test("a denied camera permission and a closed picker cause no error, but a failing picker does", async () => {
  // Replaces the granted defaults of both calls; after a refusal the picker isn't opened and no
  // callback runs.
  for (const call of ["check", "request"] as const) jest.spyOn(permissions, call).mockResolvedValue("denied");
  expect(await start({ chooseType: FROM_CAMERA })).toEqual([]);
  expect(pickPhoto).not.toHaveBeenCalled();
  pickDocument.mockResolvedValue({ kind: "cancelled" });
  expect(await start()).toEqual([]);
  pickDocument.mockResolvedValue({ kind: "failed", message: "no app for documents" });
  expect(await start()).toEqual([["error", 2]]);
});
