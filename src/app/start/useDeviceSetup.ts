import { useEffect } from "react";
import { LogBox } from "react-native";
import { logInterceptor } from "@/core/log";
import { entrance } from "@/navigation";
import { orientation } from "@/platform/orientation";
import { pickers } from "@/platform/pickers";
import { updates } from "@/platform/updates";

const BACKGROUND_BEFORE_RESTART = 300_000;

/** What the app asks of the device for as long as it is shown. */
export function useDeviceSetup(): void {
  useEffect(() => {
    orientation.lock("portrait").catch(() => console.log("This device keeps its own orientation"));
    LogBox.ignoreAllLogs();
    globalThis.otaUpdateDetails = updates.getRunning() ?? "";
    logInterceptor.init();
    // The phone has closed the window that asked for it. Its answer never comes, and until the code begins anew nobody can
    // ask for another one.
    void pickers.giveUpPhoto().then((wasAwaited) => {
      if (wasAwaited) return entrance().restart();
    });
    return updates.watch({
      minimumBackgroundMs: BACKGROUND_BEFORE_RESTART,
      restart: () => entrance().restart(),
    });
  }, []);
}
