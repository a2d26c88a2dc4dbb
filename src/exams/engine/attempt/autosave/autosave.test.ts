/*
 * Checks that answers survive failed uploads, an interrupted attempt and a late upload, and that
 * the address helpers build the expected URLs. The autosave tests connect `createAutosave` to an
 * in-memory storage, then inspect the files it wrote or the answers it gives back. Uploads and
 * downloads are made to fail between calls, so the order of the lines within a test is part of the
 * scenario.
 */
import { HttpFailure, type S3Service } from "@/core/http";
import type { UserAnswer } from "../records/models";
import { mergeAddress, toReadAddress, toWriteAddress } from "./addresses";
import { createAutosave } from "./autosave";

jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: { MERGE_ANSWERS_BASE_URL: "https://merge.test" },
}));

beforeEach(() => jest.spyOn(console, "log").mockImplementation());

const answer = (text: string): UserAnswer => ({
  answer: text,
  time_spent: 1,
  questionStatus: 3,
  isSolutionMode: false,
  mark: 0,
});

/** In-memory storage that rejects uploads of the files in `refused`. */
function openStorage() {
  // Keyed by the bare file name, without folder or query. Two places with different folders
  // therefore share entries, and a test that must tell them apart has to look at the URLs.
  const files: Record<string, { answer?: string; unsavedAnswers?: number[] }> = {};
  const refused = new Set<string>();
  let failure: Error | undefined;
  const nameOf = (url: string) => url.replace(/\?.*/, "").split("/").at(-1) ?? "";
  const storage: S3Service = {
    upload: async (url, data) => {
      if (refused.has(nameOf(url))) throw new Error("No network");
      files[nameOf(url)] = JSON.parse(String(data));
    },
    download: async (url) => {
      if (failure) throw failure;
      const file = files[nameOf(url)];
      // Autosave treats an `HttpFailure` with status 404 as a file that doesn't exist, whereas the
      // plain error set through `fail` makes it reject.
      if (!file) throw new HttpFailure("errorReply", "none", { status: 404, data: "" });
      return structuredClone(file);
    },
  };
  const fail = (error?: Error) => {
    failure = error;
  };
  return { storage, files, refused, fail };
}

const csUrl = "https://files/schools/7/*?key=1";

test("retries an answer that couldn't be saved with the next one, without overwriting a newer answer", async () => {
  const { storage, files, refused } = openStorage();
  const autosave = createAutosave();
  autosave.init({ csUrl, attempt: 1 }, storage);
  refused.add("17.txt");
  await expect(autosave.saveAnswer(answer("A"), 17, 4)).rejects.toThrow();
  refused.clear();
  // The failed "A" left 17 waiting. Saving "B" replaces the stored answer and takes 17 off the
  // waiting list, so the write of 18 has no older answer left to retry.
  await autosave.saveAnswer(answer("B"), 17, 4);
  await autosave.saveAnswer(answer("C"), 18, 4);
  expect(files["17.txt"].answer).toBe("B");

  refused.add("19.txt");
  await expect(autosave.saveAnswer(answer("D"), 19, 4)).rejects.toThrow();
  refused.clear();
  // Once 20 and the status file are written, the waiting 19 is uploaded in the same promise chain,
  // so awaiting this call covers the retry too. 19 was listed when its first upload was tried,
  // hence its place before 20.
  await autosave.saveAnswer(answer("E"), 20, 4);
  expect(files["19.txt"].answer).toBe("D");
  expect(files["testSubmitStatus.txt"].unsavedAnswers).toEqual([17, 18, 19, 20]);
});

test("restores all answers of an interrupted attempt, or fails if the storage can't be read", async () => {
  const { storage, files, fail } = openStorage();
  const before = createAutosave();
  before.init({ csUrl }, storage);
  for (const id of [1, 2, 3]) await before.saveAnswer(answer(`a${id}`), id, 4);
  // The status file still lists 2, so restoring must skip a listed answer without a file and keep
  // the learner's own one.
  delete files["2.txt"];

  const after = createAutosave();
  after.init({ csUrl }, storage);
  fail(new Error("No network"));
  await expect(after.isUnsubmittedTestPresent()).rejects.toThrow();
  fail();
  // This call has to come before `fetchAnswers`, because it collects the ids that are then
  // downloaded.
  expect(await after.isUnsubmittedTestPresent()).toBe(true);
  await after.fetchAnswers();
  const restored = after.processAutoSavedAnswers({ 2: answer("own") });
  expect([1, 2, 3].map((id) => restored[id].answer)).toEqual(["a1", "own", "a3"]);
  expect(after.getQid()).toBe(3);

  await after.testSubmitted();
  expect(await after.isUnsubmittedTestPresent()).toBe(false);
});

test("restores answers that couldn't be uploaded when the learner returns to the same attempt", async () => {
  const { storage, files, refused } = openStorage();
  const autosave = createAutosave();
  const open = (attempt: number) => autosave.init({ csUrl, attempt }, storage);
  open(1);
  await autosave.saveAnswer(answer("saved"), 1, 4);
  // The status file keeps its content from the first save, which lists only 1. Answers 2 and 3 can
  // therefore only come back from memory.
  refused.add("2.txt").add("testSubmitStatus.txt");
  await expect(autosave.saveAnswer(answer("kept"), 2, 4)).rejects.toThrow();
  // The answer's file is saved, but the status file that lists it isn't.
  await expect(autosave.saveAnswer(answer("unlisted"), 3, 4)).rejects.toThrow();
  refused.clear();
  open(1);
  expect(await autosave.isUnsubmittedTestPresent()).toBe(true);
  await autosave.fetchAnswers();
  const restored = autosave.processAutoSavedAnswers({});
  expect([1, 2, 3].map((id) => restored[id].answer)).toEqual(["saved", "kept", "unlisted"]);
  // All three restored answers are queued again. Saving 1 takes it off the queue, and its
  // successful status write then starts the retries of 2 and 3.
  await autosave.saveAnswer(answer("new"), 1, 4);
  expect(files["2.txt"].answer).toBe("kept");

  // Answers of the first attempt must not appear in another one.
  refused.add("2.txt");
  await expect(autosave.saveAnswer(answer("old"), 2, 4)).rejects.toThrow();
  // Without an open status in the storage, the result depends only on the answers kept in memory,
  // which `init` drops because the attempt id changes from 1 to 2.
  files["testSubmitStatus.txt"] = {};
  open(2);
  expect(await autosave.isUnsubmittedTestPresent()).toBe(false);
});

test("doesn't reopen a submitted attempt or write to the next one when an upload ends late", async () => {
  const { storage, files } = openStorage();
  const autosave = createAutosave();
  const other = "https://files/other/";
  const store = storage.upload;
  const written: string[] = [];
  let arrive = () => {};
  storage.upload = async (url, data) => {
    // Holds back only the answer's file. Each file has its own queue, so the status file can be
    // closed meanwhile.
    if (url.includes("/1.txt")) await new Promise<void>((resolve) => (arrive = resolve));
    written.push(url.replace(/\?.*/, ""));
    return store(url, data);
  };
  autosave.init({ csUrl, attempt: 1 }, storage);
  const late = autosave.saveAnswer(answer("A"), 1, 4);
  await autosave.testSubmitted();
  autosave.init({ csUrl: `${other}*?key=1`, attempt: 2 }, storage);
  arrive();
  // The answer's upload succeeds here, but the follow-up write of the status file is skipped
  // because the attempt is closed.
  await late;
  expect(files["testSubmitStatus.txt"]).toEqual({ status: "testclosed" });
  expect(written.some((url) => url.startsWith(other))).toBe(false);
});

test("writes to the signed URL, and reads with a random version that bypasses caches", () => {
  const signed = "https://files/*?a=1&version=0.2&b=3";
  expect(toWriteAddress(signed, "5.txt")).toBe("https://files/5.txt?a=1&b=3");
  // No lone question mark may remain when `version` was the only parameter.
  expect(toWriteAddress("https://files/*?version=1", "5.txt")).toBe("https://files/5.txt");
  expect(toReadAddress(signed, "5.txt")).toMatch(/^https:\/\/files\/5\.txt\?a=1&b=3&version=0\.\d+$/);
});

test.each([
  [11075, true],
  [26132, true],
  [7, false],
])("sends answers of school %i to the merge service: %s", (school, isMerged) => {
  const file = `https://files/schools/${school}/5.txt?a=1`;
  // The whole signed URL is encoded, so its own query stays inside the `signedUrl` parameter.
  const merged = `https://merge.test/mergeanswers?signedUrl=${encodeURIComponent(file)}`;
  const address = mergeAddress(`https://files/schools/${school}/*?a=1&version=0.2`, "5.txt");
  expect(address).toBe(isMerged ? merged : undefined);
});
