import * as Service from "expo-updates";
import { AppState } from "react-native";
import { transfers } from "../downloads";
import { updates } from ".";

jest.mock("expo-updates", () => ({
  isEnabled: true,
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => undefined),
}));
const check = jest.mocked(Service.checkForUpdateAsync);
// Results of an update check by `UpdatesModule.kt`. The library has already parsed the manifest in `found`.
const found = (mandatory: string) => ({
  isRollBackToEmbedded: false,
  isAvailable: true,
  manifest: { metadata: { mandatory } },
});
const withdrawn = { isRollBackToEmbedded: true, isAvailable: false };
const nothing = { isRollBackToEmbedded: false, isAvailable: false, reason: "noUpdateAvailableOnServer" };

test.each([
  ["a mandatory update", found("true"), 300, 1, 1],
  ["a mandatory update", found("true"), 299, 1, 0],
  ["any other update", found("false"), 9999, 1, 0],
  ["a withdrawn update", withdrawn, 300, 1, 1],
  ["no update", nothing, 9999, 0, 0],
])("%s (%j) after %i s in the background", async (_, answer, seconds, fetched, restarts) => {
  jest.useFakeTimers();
  jest.mocked(Service.reloadAsync).mockClear();
  jest.mocked(Service.fetchUpdateAsync).mockClear();
  check.mockReset().mockResolvedValue(answer as unknown as Service.UpdateCheckResult);
  const listen = jest.spyOn(AppState, "addEventListener");
  updates.watch({ minimumBackgroundMs: 300_000, restart: updates.restart });
  await jest.advanceTimersByTimeAsync(0);
  expect(Service.fetchUpdateAsync).toHaveBeenCalledTimes(fetched);
  const change = listen.mock.lastCall?.[1] as (phase: string) => void;
  change("background");
  jest.setSystemTime(Date.now() + seconds * 1000);
  change("active");
  await jest.advanceTimersByTimeAsync(0);
  expect(Service.reloadAsync).toHaveBeenCalledTimes(restarts);
  // If the app returns to the foreground without a restart, it checks for updates again.
  expect(check).toHaveBeenCalledTimes(2 - restarts);
});

test("the app's code restarts after all downloads were stopped", async () => {
  jest.mocked(Service.reloadAsync).mockClear();
  let end = () => {};
  jest.spyOn(transfers, "stopAll").mockReturnValue(new Promise((resolve) => (end = resolve)));
  const restarting = updates.restart();
  await jest.advanceTimersByTimeAsync(1000);
  expect(Service.reloadAsync).not.toHaveBeenCalled();
  end();
  await restarting;
  expect(Service.reloadAsync).toHaveBeenCalledTimes(1);
});
