import { nowPlaying } from ".";

// The library's own JavaScript runs. This mock replaces its native module, `ExpoMediaControlModule.kt`.
const mockNative = {
  isOn: false,
  listeners: {} as Record<string, (event: object) => void>,
  enableMediaControls: jest.fn(async () => {
    mockNative.isOn = true;
  }),
  disableMediaControls: jest.fn(async () => {
    mockNative.isOn = false;
  }),
  updateMetadata: jest.fn(async (_words: object) => undefined),
  updatePlaybackState: jest.fn(async () => undefined),
  isEnabled: async () => mockNative.isOn,
  addListener: (name: string, listener: (event: object) => void) => {
    mockNative.listeners[name] = listener;
  },
  removeAllListeners: () => undefined,
};
jest.mock("expo", () => ({ ...jest.requireActual("expo"), requireNativeModule: () => mockNative }));
const mockDismiss = jest.fn();
jest.mock("expo-notifications", () => ({ dismissNotificationAsync: mockDismiss }));
const mockFetch = jest.fn();
jest.mock("expo-file-system/legacy", () => ({ cacheDirectory: "file:///c/", downloadAsync: mockFetch }));

const sound = { title: "Tides", artist: "Ines", isPlaying: true, duration: 60, position: 5, rate: 1 };
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeAll(() => {
  jest.useFakeTimers();
  jest.spyOn(console, "log").mockImplementation();
});
beforeEach(() => jest.clearAllMocks());

test("presses on the lock screen's buttons reach the listener", async () => {
  const heard: string[] = [];
  nowPlaying.subscribe((command) => heard.push(command));
  nowPlaying.show(sound);
  await pass(1);
  for (const command of ["pause", "nextTrack", "stop"])
    mockNative.listeners.mediaControlEvent({ command, data: null, timestamp: 1 });
  expect(heard).toEqual(["pause", "next"]);
});

test("the controls stay for the next sound, and are removed after the last one", async () => {
  nowPlaying.hide(true);
  await pass(1000);
  nowPlaying.show({ ...sound, title: "Depth" });
  await pass(5000);
  expect(mockNative.disableMediaControls).not.toHaveBeenCalled();
  nowPlaying.hide(true);
  await pass(5000);
  expect(mockNative.isOn).toBe(false);
  // `ExpoPresentationDelegate.kt` expects the id of the notification in this format.
  expect(mockDismiss.mock.calls).toEqual([["expo-notifications://foreign_notifications?id=1001"]]);
});

test("the controls are removed without a timer, and have no buttons if there is no listener", async () => {
  await jest.isolateModulesAsync(async () => {
    const { nowPlaying: film } = await import(".");
    film.show(sound);
    await pass(1500);
    expect(mockNative.enableMediaControls).toHaveBeenCalledWith({ capabilities: [] });
    film.hide();
    await pass(0);
  });
  expect(mockNative.isOn).toBe(false);
});

test("the title is shown before the artwork, and late artwork of a previous sound is ignored", async () => {
  const fetched: Record<string, (file: { uri: string }) => void> = {};
  mockFetch.mockImplementation((address) => new Promise((resolve) => (fetched[address] = resolve)));
  nowPlaying.show({ ...sound, artwork: "https://c.test/tides.png" });
  await pass(50);
  nowPlaying.show({ ...sound, title: "Depth", artwork: "https://c.test/depth.png" });
  await pass(50);
  fetched["https://c.test/depth.png"]({ uri: "file:///depth" });
  fetched["https://c.test/tides.png"]({ uri: "file:///tides" });
  await pass(1);
  const words = { artist: "Ines", duration: 60 };
  expect(mockNative.updateMetadata.mock.calls.map(([told]) => told)).toEqual([
    { ...words, title: "Tides" },
    { ...words, title: "Depth" },
    { ...words, title: "Depth", artwork: { uri: "file:///depth" } },
  ]);
});
