/*
 * Checks that `useDeviceSetup` restarts the code only when `giveUpPhoto` reports that a photo was
 * awaited.
 */
import { renderHook, waitFor } from "@testing-library/react-native";
import { pickers } from "@/platform/pickers";
import { updates } from "@/platform/updates";
import { useDeviceSetup } from "./useDeviceSetup";

beforeEach(() => jest.spyOn(console, "log").mockImplementation());

test("the code restarts if the previous activity was ended while it waited for a photo", async () => {
  const restart = jest.spyOn(updates, "restart").mockResolvedValue();
  const wasAwaited = jest.spyOn(pickers, "giveUpPhoto").mockResolvedValue(false);
  // This first mount gets false and must not restart anything, so the single call expected below
  // comes from the second mount.
  renderHook(useDeviceSetup).unmount();
  wasAwaited.mockResolvedValue(true);
  renderHook(useDeviceSetup);
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(1));
});
