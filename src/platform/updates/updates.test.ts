import * as Service from "expo-updates";
import { AppState } from "react-native";
import { updates } from ".";

jest.mock("expo-updates", () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));
const check = jest.mocked(Service.checkForUpdateAsync);
const found = (mandatory: string) =>
  ({ isAvailable: true, manifest: { metadata: { mandatory } } }) as unknown as Service.UpdateCheckResult;

test.each([
  ["a mandatory update", "true", 300, 1],
  ["a mandatory update", "true", 299, 0],
  ["any other update", "false", 9999, 0],
])("%s (%s) restarts the app that was away for %i s: %i times", async (_, mandatory, seconds, restarts) => {
  jest.useFakeTimers();
  jest.mocked(Service.reloadAsync).mockClear();
  check.mockReset().mockResolvedValue(found(mandatory));
  const listen = jest.spyOn(AppState, "addEventListener");
  updates.watch({ minimumBackgroundMs: 300_000 });
  await jest.advanceTimersByTimeAsync(0);
  const change = listen.mock.lastCall?.[1] as (phase: string) => void;
  change("background");
  jest.setSystemTime(Date.now() + seconds * 1000);
  change("active");
  expect(Service.reloadAsync).toHaveBeenCalledTimes(restarts);
  // Every other return looks for what is new.
  expect(check).toHaveBeenCalledTimes(2 - restarts);
});
