import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./contract";

let wishes = 0;

/** The screen sleeps once nobody wishes it awake any more. */
export const keepAwake: KeepAwake = () => {
  const wish = `wish ${++wishes}`;
  const started = activateKeepAwakeAsync(wish).catch(() => undefined);
  return () => void started.then(() => deactivateKeepAwake(wish)).catch(() => undefined);
};
