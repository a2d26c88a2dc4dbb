import { useEffect } from "react";
import { LogBox } from "react-native";
import { logInterceptor } from "@/core/log";
import { entrance } from "@/navigation";
import { orientation } from "@/platform/orientation";
import { pickers } from "@/platform/pickers";
import { updates } from "@/platform/updates";

const BACKGROUND_BEFORE_RESTART = 300_000;

/** Sets up the device settings and listeners that the app needs from its first render on. */
export function useDeviceSetup(): void {
  useEffect(() => {
    orientation.lock("portrait").catch(() => console.log("This device keeps its own orientation"));
    LogBox.ignoreAllLogs();
    globalThis.otaUpdateDetails = updates.getRunning() ?? "";
    logInterceptor.init();
    // If the system has ended the activity that opened the camera, the photo never arrives, and no other photo can be
    // taken until the JavaScript code restarts.
    void pickers.giveUpPhoto().then((wasAwaited) => {
      if (wasAwaited) return entrance().restart();
    });
    return updates.watch({
      minimumBackgroundMs: BACKGROUND_BEFORE_RESTART,
      restart: () => entrance().restart(),
    });
  }, []);
}
