/*
 * Tests the camera permission against a mock of `expo-camera` that derives its answers from the
 * shared `mockPhone`. Each case resets this object, checks the permission, and then requests it
 * with a prepared choice of the learner.
 */
import { permissions } from ".";

/**
 * The state that `PermissionsService.kt` of `expo-modules-core` reads. `mayExplain` is the result of
 * Android's `shouldShowRequestPermissionRationale`.
 */
const mockPhone = { isGranted: false, hasAsked: false, mayExplain: false, choose: () => {} };
// Jest moves this call above the imports, and lets the factory use a variable of this file only if
// its name begins with `mock`.
jest.mock("expo-camera", () => {
  const getCameraPermissionsAsync = async () => {
    const { isGranted, hasAsked, mayExplain } = mockPhone;
    const status = isGranted ? "granted" : hasAsked ? "denied" : "undetermined";
    const canAskAgain = status === "denied" ? mayExplain : true;
    return { status, granted: isGranted, canAskAgain, expires: "never" };
  };
  const requestCameraPermissionsAsync = () => {
    // Without this, a refusal would read as "undetermined", which can be requested again.
    mockPhone.hasAsked = true;
    mockPhone.choose();
    return getCameraPermissionsAsync();
  };
  return { Camera: { getCameraPermissionsAsync, requestCameraPermissionsAsync } };
});

/** `mayExplain` is true only after exactly one refusal. Closing the dialog isn't a refusal. */
test.each([
  ["allowed", { isGranted: true }, "granted"],
  ["refused once", { mayExplain: true }, "denied"],
  ["refused for good", { mayExplain: false }, "blocked"],
])(
  "a camera permission that was granted only once can be requested again: %s",
  async (_, choice, outcome) => {
    // The mock now answers `canAskAgain: false`, just as after a final refusal, yet `check` must
    // return "denied".
    Object.assign(mockPhone, { isGranted: false, hasAsked: true, mayExplain: false });
    expect(await permissions.check("camera")).toBe("denied");
    mockPhone.choose = () => Object.assign(mockPhone, choice);
    expect(await permissions.request("camera")).toBe(outcome);
  },
);
