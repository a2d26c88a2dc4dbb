/*
 * Tests uploads through the real JavaScript of `expo-file-system`, on top of simulated native
 * classes. Each test decides how `mockTask.start` ends. The simulated task stores its progress
 * listener in `mockTask.tell`, and its `cancel` calls `mockTask.refuse`, so a test can report
 * progress or let a cancel reject the running upload.
 */
import { transfer } from ".";

type Tell = (progress: object) => void;

// Mocks only the native class of `expo-file-system` that uploads files, `FileSystemUploadTask.kt`.
const mockTask = {
  start: jest.fn((_url: string, _file: object, _options: object): Promise<object> => new Promise(() => {})),
  tell: (() => undefined) as Tell,
  refuse: (() => undefined) as (error: Error) => void,
};
// Replaces our native module `DeviceFilesModule.kt`, which copies a document from the cloud into the app's cache.
const mockFiles = {
  fetch: jest.fn(async (_address: string) => "/cache/fetched 1.tmp"),
  remove: jest.fn(async (_path: string) => undefined),
};
// Jest moves this call above the imports and only lets the factory use outer variables whose names
// begin with `mock`. They are read when an object is created or a function is called, so they are
// set by then.
jest.mock("expo-modules-core", () => {
  class FileSystemFile {
    exists = false;
    uri: string;
    constructor(address: string) {
      this.uri = address;
    }
    validatePath() {}
  }
  class FileSystemUploadTask {
    start = mockTask.start;
    /**
     * The text differs from "canceled", so the tests below can only pass if `transfer` supplies
     * its own error.
     */
    cancel = () => mockTask.refuse(new Error("Upload was cancelled"));
    addListener = (_name: string, tell: Tell) => {
      mockTask.tell = tell;
      return { remove: () => undefined };
    };
  }
  const other = class {};
  const native = {
    FileSystemFile,
    FileSystemUploadTask,
    FileSystemDirectory: other,
    FileSystemDownloadTask: other,
  };
  return {
    ...jest.requireActual("expo-modules-core"),
    requireNativeModule: () => native,
    requireOptionalNativeModule: () => mockFiles,
  };
});

/**
 * Gives the dynamic import and the promises before the native call time to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));
const order = (onProgress = jest.fn()) => ({
  url: "https://s.test/put",
  fileUri: "file:///a.png",
  contentType: "image/png",
  onProgress,
});

test("an upload resolves to the status even if the server rejects the file, and a cancelled upload rejects", async () => {
  const onProgress = jest.fn();
  // Reports progress before it resolves, as 5 of 10 bytes, which must reach `onProgress` as two
  // separate numbers.
  mockTask.start.mockImplementationOnce(async () => {
    mockTask.tell({ bytesSent: 5, totalBytes: 10 });
    return { status: 403, headers: {}, body: "" };
  });
  expect(await transfer.upload(order(onProgress)).result).toEqual({ status: 403 });
  expect(onProgress.mock.calls).toEqual([[5, 10]]);
  const BINARY = 0;
  expect(mockTask.start.mock.calls[0][2]).toMatchObject({
    httpMethod: "PUT",
    uploadType: BINARY,
    headers: { "Content-Type": "image/png" },
  });

  mockTask.start.mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        mockTask.refuse = reject;
      }),
  );
  const upload = transfer.upload(order());
  // Attached before the cancel, so that the rejection has a handler as soon as it happens.
  const ended = expect(upload.result).rejects.toThrow("canceled");
  // Without this pause, the cancel would come before the native task has started.
  await settle();
  upload.cancel();
  await ended;
});

test("a file of another app is uploaded from a temporary copy", async () => {
  // The upload fails on purpose, because the copy must be deleted after a failure too.
  mockTask.start.mockRejectedValueOnce(new Error("offline"));
  const fileUri = "content://drive/document/7";
  const { result } = transfer.upload({ ...order(), fileUri });
  await expect(result).rejects.toThrow("offline");
  expect(mockFiles.fetch).toHaveBeenCalledWith(fileUri);
  // The native task gets a file URI, in which the space is written as `%20`, while `remove` gets
  // the plain path.
  expect(mockTask.start.mock.lastCall?.[1]).toMatchObject({ uri: "file:///cache/fetched%201.tmp" });
  expect(mockFiles.remove).toHaveBeenCalledWith("/cache/fetched 1.tmp");
});

test("an upload can be cancelled while its file is still being copied", async () => {
  // This copy never finishes, so the result can only reject if `transfer` doesn't wait for it.
  mockFiles.fetch.mockReturnValueOnce(new Promise(() => undefined));
  const upload = transfer.upload({ ...order(), fileUri: "content://drive/document/8" });
  await settle();
  upload.cancel();
  await expect(upload.result).rejects.toThrow("canceled");
});
