import type { KeepAwake } from "./contract";

/** Browsers let the screen sleep whenever their page is out of sight, and have to be asked again when it is back. */
export const keepAwake: KeepAwake = () => {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  const ask = () => {
    if (document.visibilityState === "visible")
      lock = navigator.wakeLock?.request("screen").catch(() => undefined);
  };
  ask();
  document.addEventListener("visibilitychange", ask);
  return () => {
    document.removeEventListener("visibilitychange", ask);
    void lock?.then((held) => held?.release());
  };
};
