import { Dimensions } from "react-native";
import { orientation } from ".";

// The library's own JavaScript runs. This mock replaces its native module, `ScreenOrientationModule.kt`. It gets the
// orientation as a number, which is defined in `OrientationLock.kt`.
const mockNative = { lockAsync: jest.fn(async () => undefined) };
jest.mock("expo-screen-orientation/build/ExpoScreenOrientation", () => ({
  __esModule: true,
  default: mockNative,
}));

const upright = { width: 360, height: 640, scale: 1, fontScale: 1 };
const wide = { ...upright, width: 640, height: 360 };
const turn = (window: typeof upright) => Dimensions.set({ window, screen: window });

test("landscape allows both sides, portrait only the upright position, and any follows the system", async () => {
  for (const name of ["landscape", "portrait", "any"] as const) await orientation.lock(name);
  const [SENSOR_LANDSCAPE, PORTRAIT, UNSPECIFIED] = [5, 3, 0];
  expect(mockNative.lockAsync.mock.calls.flat()).toEqual([SENSOR_LANDSCAPE, PORTRAIT, UNSPECIFIED]);
});

test("the orientation follows the window while the phone is being rotated", async () => {
  const heard: string[] = [];
  const stop = orientation.subscribe(() => heard.push(orientation.get()));
  turn(upright);
  await orientation.lock("any");
  turn(wide);
  await orientation.lock("portrait");
  turn(upright);
  stop();
  expect(heard).toEqual(["portrait", "portrait", "landscape", "landscape", "portrait"]);
});

test("a window that is always wide only counts as landscape while landscape is requested", async () => {
  turn(wide);
  const held = [];
  for (const name of ["portrait", "any", "landscape", "portrait", "portrait"] as const) {
    await orientation.lock(name);
    held.push(orientation.get());
  }
  expect(held).toEqual(["portrait", "portrait", "landscape", "portrait", "portrait"]);
});
