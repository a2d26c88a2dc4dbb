import { Dimensions } from "react-native";
import { orientation } from ".";

// The library's own JavaScript runs. This mock replaces its native module, `ScreenOrientationModule.kt`. The numbers are
// those of `OrientationLock.kt`.
const mockNative = { lockAsync: jest.fn(async () => undefined) };
jest.mock("expo-screen-orientation/build/ExpoScreenOrientation", () => ({
  __esModule: true,
  default: mockNative,
}));

const upright = { width: 360, height: 640, scale: 1, fontScale: 1 };
const wide = { ...upright, width: 640, height: 360 };
const turn = (window: typeof upright) => Dimensions.set({ window, screen: window });

test("films may lie on either side, and all else stands upright", async () => {
  for (const name of ["landscape", "portrait", "any"] as const) await orientation.lock(name);
  const [SENSOR_LANDSCAPE, PORTRAIT, UNSPECIFIED] = [5, 3, 0];
  expect(mockNative.lockAsync.mock.calls.flat()).toEqual([SENSOR_LANDSCAPE, PORTRAIT, UNSPECIFIED]);
});

test("a phone lies as it is turned, and until it has turned back", async () => {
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

test("a wide window that stays so lies only while it is asked to", async () => {
  turn(wide);
  const held = [];
  for (const name of ["portrait", "any", "landscape", "portrait", "portrait"] as const) {
    await orientation.lock(name);
    held.push(orientation.get());
  }
  expect(held).toEqual(["portrait", "portrait", "landscape", "portrait", "portrait"]);
});
