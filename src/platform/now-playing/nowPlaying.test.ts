import { AppState } from "react-native";
import { nowPlaying } from ".";

// The library's JavaScript runs. This is its other half, `ExpoMediaControlModule.kt`.
const mockNative = {
  isOn: false,
  listeners: {} as Record<string, (event: object) => void>,
  enableMediaControls: jest.fn(async () => {
    mockNative.isOn = true;
  }),
  disableMediaControls: jest.fn(async () => {
    mockNative.isOn = false;
  }),
  updateMetadata: jest.fn(async () => undefined),
  updatePlaybackState: jest.fn(async () => undefined),
  isEnabled: async () => mockNative.isOn,
  addListener: (name: string, listener: (event: object) => void) => {
    mockNative.listeners[name] = listener;
  },
  removeAllListeners: () => undefined,
};
jest.mock("expo", () => ({ ...jest.requireActual("expo"), requireNativeModule: () => mockNative }));

const sound = { title: "Tides", artist: "Ines", isPlaying: true, duration: 60, position: 5, rate: 1 };
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
let turn: (phase: string) => void;

beforeAll(() => {
  jest.spyOn(console, "log").mockImplementation();
  jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    turn = (phase) => {
      AppState.currentState = phase as typeof AppState.currentState;
      listener(AppState.currentState);
    };
    return { remove: () => undefined } as never;
  });
});

test("the lock screen's buttons reach whoever listens", async () => {
  const heard: string[] = [];
  nowPlaying.subscribe((command) => heard.push(command));
  nowPlaying.show(sound);
  await settle();
  for (const command of ["pause", "nextTrack", "stop"])
    mockNative.listeners.mediaControlEvent({ command, data: null, timestamp: 1 });
  expect(heard).toEqual(["pause", "next"]);
});

test("in the background the next sound takes over what is shown; it ends when the learner is back", async () => {
  AppState.currentState = "background";
  nowPlaying.hide();
  nowPlaying.show({ ...sound, title: "Depth" });
  await settle();
  turn("active");
  await settle();
  expect(mockNative.disableMediaControls).not.toHaveBeenCalled();
  AppState.currentState = "background";
  nowPlaying.hide();
  await settle();
  expect(mockNative.isOn).toBe(true);
  turn("active");
  await settle();
  expect(mockNative.isOn).toBe(false);
});
