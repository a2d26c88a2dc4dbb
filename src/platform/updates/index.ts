import { reloadAppAsync } from "expo";
import * as Service from "expo-updates";
import { appState } from "../app-state";
import { transfers } from "../downloads";
import type { Updates } from "./contract";

export type { RunningUpdate } from "./contract";

type Metadata = Record<string, string | undefined>;
const metadataOf = (manifest: object): Metadata => (manifest as { metadata?: Metadata }).metadata ?? {};

/** Fetches what is new; tells whether it must not wait for the learner to restart the app. */
async function fetchNew(): Promise<boolean> {
  try {
    const found = await Service.checkForUpdateAsync();
    if (!found.isAvailable && !found.isRollBackToEmbedded) return false;
    await Service.fetchUpdateAsync();
    // An update is withdrawn because it does harm.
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
    // They would go on unseen. The next run begins with an empty queue, and may not reach them in time to end them.
    await transfers.stopAll();
    return Service.isEnabled ? Service.reloadAsync().catch(() => reloadAppAsync()) : reloadAppAsync();
  },
};
