/*
 * Runs the storage and the visitor's id against a real `localStorage` object, which is emptied
 * before each test so that no key carries over.
 */
import { getVisitorId } from "./identity";
import { localWebStorage } from "./webStorage";

beforeEach(() => {
  localStorage.clear();
  jest.spyOn(console, "log").mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test("a visitor keeps the same id, unless the stored one has another version", async () => {
  // `getVisitorId` asks for version 0, so this value of version 1 is discarded and replaced.
  await localWebStorage.setValue("TAVO_VISITOR_ID", "old", 1);
  const id = await getVisitorId();
  expect(id).not.toBe("old");
  // The new id is written before the first call returns, although nobody awaits the write.
  expect(await getVisitorId()).toBe(id);
});

test("values expire, and keys can be listed and removed by their prefix", async () => {
  const now = Date.now();
  for (const key of ["a:1", "a:2", "b"]) await localWebStorage.setValue(key, key, 2);
  // 61 minutes is just past the limit of one hour that is used below.
  jest.spyOn(Date, "now").mockReturnValue(now + 61 * 60_000);
  expect(await localWebStorage.getValue("b", 2, 0)).toBe("b");
  expect(localWebStorage.getValueSync("b", 2, 1)).toBeNull();
  // Two keys are left of three, because the expired read has removed "b".
  expect(await localWebStorage.getAllKeysWithPreix("")).toHaveLength(2);
  await localWebStorage.removeAllKeysWithPrefix("a:");
  expect(await localWebStorage.getAllKeysWithPreix("")).toEqual([]);
});
