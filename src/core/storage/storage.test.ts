/*
 * Tests reading, expiry, eviction and error handling through `persist`, and looks into `storage`
 * directly to see which entries remain. Some tests write raw text or make storage methods fail, to
 * reach states that `persist` alone wouldn't produce. The storage is emptied before each test.
 */
import { persist } from "./persist";
import { storage } from "./store";

jest.mock("@/platform/build", () => ({
  ...jest.requireActual("@/platform/build"),
  buildValues: { SCHOOL_ID: "7", API_BASE_URL: "https://api.test" },
}));

const API = "https://api.test/learner";
const HOUR = 3_600_000;
/**
 * Bypasses `persist`, which would stamp the current time. Negative hours give a time in the
 * future.
 */
const writtenAgo = (hours: number) =>
  storage.set("key", JSON.stringify({ data: "value", version: 52, ts: Date.now() - hours * HOUR }));

beforeEach(() => {
  storage.clearAll();
  jest.spyOn(console, "log").mockImplementation();
});

test.each([
  ["another version", 1, 51, 0, null],
  ["no version", 1, undefined, 0, null],
  ["the same version", 1, 52, undefined, "value"],
  ["an age within the limit", 23, 52, 24, "value"],
  ["an age beyond the limit", 25, 52, 24, null],
  ["an age without limit", 9999, 52, 0, "value"],
  ["a time in the future", -5, 52, 1, "value"],
])("reading with %s returns the value or deletes it", async (_, age, version, maxAge, expected) => {
  writtenAgo(age);
  expect(await persist.getValue("key", version, maxAge)).toBe(expected);
  expect(storage.getAllKeys()).toEqual(expected ? ["key"] : []);
});

test("a value written without a version can be read without one", async () => {
  // No `await` is needed, because the write finishes within the call.
  persist.setValue("key", { a: [1] });
  expect(persist.getValueSync("key")).toEqual({ a: [1] });
  // `JSON.stringify` leaves out an undefined version, so it reads back as undefined and equals the
  // missing argument.
  expect(Object.keys(JSON.parse(storage.getString("key") ?? ""))).toEqual(["data", "ts"]);
});

test.each(["invalid JSON", "null"])(
  "an entry that contains %s is kept when read alone and deleted when read with others",
  async (text) => {
    storage.set("broken", text);
    persist.setValue("whole", 1, 52);
    // When an entry is read alone, the error from `unwrap` skips the deletion. `readValues`
    // catches it per entry, so it can reject this one and still return `whole`.
    expect(await persist.getValue("broken", 52)).toBeNull();
    expect(storage.getAllKeys()).toContain("broken");
    expect(await persist.getMultiValues(["broken", "whole", "absent"], 52)).toEqual({ whole: 1 });
    expect(storage.getAllKeys()).toEqual(["whole"]);
  },
);

test("if the storage is full, the oldest cached responses are deleted to make room", () => {
  const answer = (lastFetchTime: number) => ({ data: { response: "x".repeat(80) }, lastFetchTime });
  // The newer response is written first, so that deletion in the order of writing would fail the
  // test.
  persist.setValue(`${API}/new`, answer(3), 5);
  persist.setValue(`${API}/old`, answer(1), 5);
  persist.setValue("widgets", "kept", 52);
  // Only the first write fails. The new entry needs about 80 characters and the old response frees
  // over 100, so one deletion is enough before the retry.
  jest.spyOn(storage, "set").mockImplementationOnce(() => {
    throw new Error("QuotaExceededError");
  });
  persist.setValue("authenticationData:auth", { authToken: "x" }, 52);
  expect(storage.getAllKeys().sort()).toEqual(["authenticationData:auth", `${API}/new`, "widgets"].sort());
});

test("errors of the storage never reach the caller", async () => {
  const fail = () => {
    throw new Error("broken");
  };
  for (const name of ["getString", "set", "delete", "getAllKeys"] as const)
    jest.spyOn(storage, name).mockImplementation(fail);
  const outcomes = await Promise.all([
    persist.setValue("a", 1),
    persist.getValue("a"),
    persist.getMultiValues(["a"]),
    persist.removeKey("a"),
    persist.removeAllKeysWithPrefix("a"),
    persist.getAllKeysWithPreix("a"),
    persist.getAllKeys(),
  ]);
  expect(outcomes).toEqual([undefined, null, {}, undefined, undefined, [], null]);
});
