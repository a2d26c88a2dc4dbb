/*
 * Checks that a request whose release failed doesn't stop the next one from keeping the screen on.
 * The test takes the window away, lets the release fail, and then brings a new window.
 */
import { keepAwake } from ".";

// The library's own JavaScript runs. This mock replaces its native module, `ExpoKeepAwakeManager.kt`.
const mockWindow = { isThere: true, isAwake: false };
const mockTags = new Set<string>();
const mockNeedWindow = () => {
  if (!mockWindow.isThere) throw new Error("The current activity is no longer available");
};
const mockKit = {
  activate: async (tag: string) => {
    mockNeedWindow();
    // Only the first tag wakes the screen, so a leftover tag would leave a new window asleep.
    if (!mockTags.size) mockWindow.isAwake = true;
    mockTags.add(tag);
  },
  deactivate: async (tag: string) => {
    mockNeedWindow();
    if (mockTags.size === 1 && mockTags.has(tag)) mockWindow.isAwake = false;
    mockTags.delete(tag);
  },
};
jest.mock("expo-modules-core", () => ({
  ...jest.requireActual("expo-modules-core"),
  requireNativeModule: () => mockKit,
}));

/**
 * A timer fires after the pending promise callbacks, so the module's chain of requests has run by
 * then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test("the screen is kept on, even if an earlier request couldn't be released with its window", async () => {
  const sleep = keepAwake();
  await settle();
  expect(mockWindow.isAwake).toBe(true);
  mockWindow.isThere = false;
  sleep();
  await settle();
  // The new window starts asleep, while `mockTags` still holds the first tag.
  Object.assign(mockWindow, { isThere: true, isAwake: false });
  const sleepAgain = keepAwake();
  await settle();
  expect(mockWindow.isAwake).toBe(true);
  sleepAgain();
  await settle();
  expect(mockWindow.isAwake).toBe(false);
});
