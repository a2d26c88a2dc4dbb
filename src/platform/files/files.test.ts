/*
 * Tests the phone's file access against mocks of the native module and of Expo's file system. The
 * tests cover the order of steps in a download, the two ways a cancellation can happen, and how
 * paths are escaped before a file is opened.
 */
import { files } from ".";

// Replaces our native module `DeviceFilesModule.kt`.
const mockModule = { makeFolder: jest.fn(async () => undefined), show: jest.fn() };
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireOptionalNativeModule: (name: string) => (name === "DeviceFiles" ? mockModule : null),
}));
const mockTask = { downloadAsync: jest.fn(), cancelAsync: jest.fn(async () => undefined) };
/**
 * Jest moves `jest.mock` above these constants, so the factories may touch them only inside
 * functions that run later.
 */
const mockCreate = jest.fn((..._order: unknown[]) => mockTask);
jest.mock("expo-file-system/legacy", () => ({
  createDownloadResumable: (...order: unknown[]) => mockCreate(...order),
  getContentUriAsync: async (address: string) => address.replace("file:", "content:"),
}));

const download = () =>
  files.download({ url: "https://cdn/a", path: "/phone/a b/50% #1?.pdf", onProgress: jest.fn() });

test("a download creates missing folders, and resolves to the status and the headers", async () => {
  // An HTTP error still resolves, and the header name becomes lower-case.
  mockTask.downloadAsync.mockResolvedValue({ status: 404, headers: { "Content-Length": "5" } });
  expect(await download().result).toEqual({ status: 404, headers: { "content-length": "5" } });
  expect(mockModule.makeFolder).toHaveBeenCalledWith("/phone/a b");
  // Each path segment is escaped separately, so the slashes stay.
  expect(mockCreate.mock.calls[0][1]).toBe("file:///phone/a%20b/50%25%20%231%3F.pdf");
});

test("a cancelled download rejects", async () => {
  // Expo resolves to undefined when a task was cancelled, which has to become a rejection.
  mockTask.downloadAsync.mockResolvedValue(undefined);
  await expect(download().result).rejects.toThrow("canceled");
  // Forgets the previous download's call, so the last check concerns only the early cancellation.
  mockCreate.mockClear();
  const early = download();
  // Cancelled before the task exists, so the task must never be created.
  early.cancel();
  await expect(early.result).rejects.toThrow("canceled");
  expect(mockCreate).not.toHaveBeenCalled();
});

test("a file opens in another app, and the call rejects if there is none", async () => {
  await files.open("/phone/50%.pdf", "application/pdf");
  expect(mockModule.show).toHaveBeenCalledWith("content:///phone/50%25.pdf", "application/pdf");
  mockModule.show.mockRejectedValueOnce(new Error("No Activity found"));
  await expect(files.open("/phone/a.pdf", "application/pdf")).rejects.toThrow("No Activity");
});
