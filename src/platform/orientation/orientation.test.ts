import { Dimensions } from "react-native";
import { orientation } from ".";

// The library's JavaScript runs. This is its other half, `ScreenOrientationModule.kt`, with the numbers of `Orientation.kt`
// and `OrientationLock.kt`. It sends no events: a turn is told by the window's new size.
const mockNative = {
  now: 1,
  getOrientationAsync: async () => mockNative.now,
  getOrientationLockAsync: async () => 0,
  lockAsync: jest.fn(async () => undefined),
};
jest.mock("expo-screen-orientation/build/ExpoScreenOrientation", () => ({
  __esModule: true,
  default: mockNative,
}));

test("a turned phone lies on either side, and an unknown one stands", async () => {
  const heard: string[] = [];
  const stop = orientation.subscribe((name) => heard.push(name));
  for (const now of [3, 4, 2, 1, 0]) {
    mockNative.now = now;
    const size = { width: 360, height: 640 + now, scale: 1, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
    await new Promise((resolve) => setTimeout(resolve));
  }
  stop();
  expect(heard).toEqual(["landscape", "landscape", "portrait", "portrait", "portrait"]);
});

test("films may lie on either side, and all else stands upright", async () => {
  for (const name of ["landscape", "portrait", "any"] as const) await orientation.lock(name);
  const [SENSOR_LANDSCAPE, PORTRAIT, UNSPECIFIED] = [5, 3, 0];
  expect(mockNative.lockAsync.mock.calls.flat()).toEqual([SENSOR_LANDSCAPE, PORTRAIT, UNSPECIFIED]);
});
