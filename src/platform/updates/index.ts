import { reloadAppAsync } from "expo";
import * as Service from "expo-updates";
import { appState } from "../app-state";
import { transfers } from "../downloads";
import type { Updates } from "./contract";

export type { RunningUpdate } from "./contract";

type Metadata = Record<string, string | undefined>;
const metadataOf = (manifest: object): Metadata => (manifest as { metadata?: Metadata }).metadata ?? {};

/**
 * Downloads an available update. Resolves to true if the app must restart by itself to apply the update, and to false
 * if there is no update or if the update can wait until the learner starts the app again.
 */
async function fetchNew(): Promise<boolean> {
  try {
    const found = await Service.checkForUpdateAsync();
    if (!found.isAvailable && !found.isRollBackToEmbedded) return false;
    await Service.fetchUpdateAsync();
    // Updates are only rolled back if they do harm, so a rollback is treated like a mandatory update.
    return found.isRollBackToEmbedded || metadataOf(found.manifest).mandatory === "true";
  } catch (error) {
    console.log("Looking for updates failed", String(error));
    return false;
  }
}

export const updates: Updates = {
  getRunning: () => {
    if (!Service.isEnabled || Service.isEmbeddedLaunch) return null;
    const { label = "", description = "" } = metadataOf(Service.manifest);
    return { label, version: Service.runtimeVersion ?? "", description };
  },
  watch: ({ minimumBackgroundMs, restart }) => {
    if (!Service.isEnabled) return () => undefined;
    let isMandatoryWaiting = false;
    let leftAt = Number.POSITIVE_INFINITY;
    const look = async () => {
      isMandatoryWaiting = (await fetchNew()) || isMandatoryWaiting;
    };
    look();
    return appState.subscribe((phase) => {
      if (phase === "background") leftAt = Date.now();
      if (phase !== "active") return;
      if (isMandatoryWaiting && Date.now() - leftAt >= minimumBackgroundMs) void restart();
      else look();
    });
  },
  restart: async () => {
    // Native downloads would continue during the restart, and the app would miss their events.
    await transfers.stopAll();
    return Service.isEnabled ? Service.reloadAsync().catch(() => reloadAppAsync()) : reloadAppAsync();
  },
};
