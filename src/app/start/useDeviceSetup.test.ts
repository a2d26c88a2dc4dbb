import { renderHook, waitFor } from "@testing-library/react-native";
import { pickers } from "@/platform/pickers";
import { updates } from "@/platform/updates";
import { useDeviceSetup } from "./useDeviceSetup";

beforeEach(() => jest.spyOn(console, "log").mockImplementation());

test("a screen built anew begins the code anew where a photo was asked for from the one before", async () => {
  const restart = jest.spyOn(updates, "restart").mockResolvedValue();
  const wasAwaited = jest.spyOn(pickers, "giveUpPhoto").mockResolvedValue(false);
  renderHook(useDeviceSetup).unmount();
  wasAwaited.mockResolvedValue(true);
  renderHook(useDeviceSetup);
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(1));
});
