/*
 * Checks which photos `pickPhoto` returns when an earlier camera call never answered. The camera
 * and the cache folder are mocks, and the clock is simulated, so a photo's age can be chosen
 * exactly. The single test runs through several situations in order, and files left in `mockFiles`
 * by one step are still there in the next.
 */
import { pickers } from ".";

const NOW = Date.parse("2030-01-01T12:00:00Z");
const FOLDER = "file:///cache/ImagePicker/";

// The camera saves the photo in a temporary file. `ImagePickerModule.kt` returns a copy and deletes the temporary file.
const photo = { uri: `${FOLDER}answered.jpeg`, width: 4, height: 3, fileName: null, fileSize: 12 };
/**
 * `mockTake` is called inside an arrow function below, because Jest hoists `jest.mock` above this
 * constant.
 */
const mockTake = jest.fn(async (): Promise<object> => ({ canceled: false, assets: [photo] }));
jest.mock("expo-image-picker", () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: () => mockTake(),
}));

// `FileSystemLegacyModule.kt` returns times in seconds.
const mockFiles: Record<string, { size: number; modificationTime: number }> = {};
jest.mock("expo-file-system/legacy", () => ({
  cacheDirectory: "file:///cache/",
  readDirectoryAsync: async () => Object.keys(mockFiles),
  moveAsync: async (way: { from: string; to: string }) => {
    const [from, to] = [way.from, way.to].map((uri) => uri.split("/").at(-1) ?? "");
    // The entry moves with its original `modificationTime`, so a renamed photo keeps its age.
    mockFiles[to] = mockFiles[from];
    delete mockFiles[from];
  },
  getInfoAsync: async (uri: string) => ({ exists: true, uri, ...mockFiles[uri.split("/").at(-1) ?? ""] }),
}));

const take = () => pickers.pickPhoto("camera", { title: "", text: "", retry: "", close: "" });
const put = (name: string, size: number, at: number) => {
  mockFiles[name] = { size, modificationTime: at / 1000 };
};
/**
 * The camera's `fileName` of null is expected as an undefined `name`.
 */
const answered = { kind: "picked", file: { uri: photo.uri, size: 12, name: undefined } };

test("a photo isn't lost if the system ends the app while the camera is open", async () => {
  jest.useFakeTimers({ now: NOW });
  put("earlier.jpeg", 9, NOW - 60_000);
  expect(await take()).toEqual(answered);

  // Moves the clock without running any timers.
  const isOver = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);
  // From here on the camera never answers by default, so a later photo can only come from the
  // folder or from a new mock value.
  mockTake.mockReturnValue(new Promise(() => undefined));
  void take();
  // Lets the pending promises run, so that the camera is open before the clock moves.
  await jest.advanceTimersByTimeAsync(0);
  isOver(1);
  put("lost.jpeg", 7, Date.now());
  expect(await pickers.giveUpPhoto()).toBe(true);
  // When the JavaScript restarts, `AppContext.kt` cancels the picker, which deletes the original file.
  delete mockFiles["lost.jpeg"];
  const lost = { uri: `${FOLDER}lost.jpeg.jpeg`, size: 7, name: "lost.jpeg.jpeg" };
  expect(await take()).toEqual({ kind: "picked", file: lost });

  void take();
  await jest.advanceTimersByTimeAsync(0);
  put("other-learners.jpeg", 7, Date.now() + 1000);
  // After `forgetPhoto`, the file from the abandoned call must not be returned, although it is
  // newer than that call.
  pickers.forgetPhoto();
  mockTake.mockResolvedValueOnce({ canceled: false, assets: [photo] });
  expect(await take()).toEqual(answered);
  delete mockFiles["other-learners.jpeg"];

  mockTake.mockReturnValueOnce(new Promise(() => undefined));
  void take();
  await jest.advanceTimersByTimeAsync(0);
  put("nothing.jpeg", 0, Date.now() + 1000);
  put("late.jpeg", 7, Date.now() + 1000);
  // After 11 minutes, neither the empty file nor the one with 7 bytes may replace the camera's
  // answer.
  isOver(11);
  mockTake.mockResolvedValue({ canceled: false, assets: [photo] });
  expect(await take()).toEqual(answered);
});
