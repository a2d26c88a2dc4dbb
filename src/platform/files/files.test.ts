import { files } from ".";

const mockModule = { makeFolder: jest.fn(async () => undefined) };
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireOptionalNativeModule: (name: string) => (name === "DeviceFiles" ? mockModule : null),
}));
// What `FileSystemLegacyModule.kt` answers, and `IntentLauncherModule.kt`.
const mockTask = { downloadAsync: jest.fn(), cancelAsync: jest.fn(async () => undefined) };
const mockCreate = jest.fn((..._order: unknown[]) => mockTask);
jest.mock("expo-file-system/legacy", () => ({
  createDownloadResumable: (...order: unknown[]) => mockCreate(...order),
  getContentUriAsync: async (address: string) => address.replace("file:", "content:"),
}));
const mockStart = jest.fn();
jest.mock("expo-intent-launcher", () => ({ startActivityAsync: (...call: unknown[]) => mockStart(...call) }));

const download = () =>
  files.download({ url: "https://cdn/a", path: "/phone/a b/50% #1?.pdf", onProgress: jest.fn() });

test("a download makes its folder and tells status and headers", async () => {
  mockTask.downloadAsync.mockResolvedValue({ status: 404, headers: { "Content-Length": "5" } });
  expect(await download().result).toEqual({ status: 404, headers: { "content-length": "5" } });
  expect(mockModule.makeFolder).toHaveBeenCalledWith("/phone/a b");
  expect(mockCreate.mock.calls[0][1]).toBe("file:///phone/a%20b/50%25%20%231%3F.pdf");
});

test("the system's silence about a cancelled download is a refusal", async () => {
  mockTask.downloadAsync.mockResolvedValue(undefined);
  await expect(download().result).rejects.toThrow("canceled");
  mockCreate.mockClear();
  const early = download();
  early.cancel();
  await expect(early.result).rejects.toThrow("canceled");
  expect(mockCreate).not.toHaveBeenCalled();
});

test("a second tap while the viewer comes up is no failure, a missing viewer is", async () => {
  mockStart.mockRejectedValueOnce(Object.assign(new Error(), { code: "E_ACTIVITY_ALREADY_STARTED" }));
  await files.open("/phone/a.pdf", "application/pdf");
  expect(mockStart).toHaveBeenCalledWith("android.intent.action.VIEW", {
    data: "content:///phone/a.pdf",
    type: "application/pdf",
    flags: 1,
  });
  mockStart.mockRejectedValueOnce(new Error("No Activity found"));
  await expect(files.open("/phone/a.pdf", "application/pdf")).rejects.toThrow("No Activity");
});
