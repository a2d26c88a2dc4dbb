/*
 * Checks that one unreadable constant doesn't spoil the whole device report.
 */
import { readDeviceInfo } from ".";

// Simulates `DeviceModule.kt` on Android 12, where reading the phone's name throws a SecurityException.
const mockFacts = {
  platformApiLevel: 31,
  brand: "google",
  modelName: "Pixel 5",
  designName: "redfin",
  deviceType: 1,
  isDevice: true,
  getMaxMemoryAsync: async () => 268_435_456,
  // A getter fails only when it is read, so code that copied all constants at once would fail here
  // too.
  get deviceName(): string {
    throw new Error("Settings key: <bluetooth_name> is only readable to apps with targetSdkVersion <= 31");
  },
};
jest.mock("expo-modules-core", () => {
  const core = jest.requireActual("expo-modules-core");
  const find = (name: string) => (name === "ExpoDevice" ? mockFacts : core.requireOptionalNativeModule(name));
  return { ...core, requireOptionalNativeModule: find };
});
jest.mock("expo-cellular", () => ({ getCarrierNameAsync: async () => "Orange" }));
jest.mock("expo-file-system", () => ({ Paths: { availableDiskSpace: 5e9, totalDiskSpace: 64e9 } }));

test("a value that the phone refuses to return is missing, and all others are reported", async () => {
  // `DeviceID` shows the fallback: the mock has no `modelId`, so `designName` is used.
  // `deviceType` 1 isn't the tablet value 2, and `IsEmulator` needs an explicit false from
  // `isDevice`.
  expect(await readDeviceInfo()).toMatchObject({
    APILevel: 31,
    Brand: "google",
    Carrier: "Orange",
    DeviceID: "redfin",
    DeviceName: null,
    IsEmulator: false,
    IsTablet: false,
    MaxMemory: 268_435_456,
    Model: "Pixel 5",
  });
});
