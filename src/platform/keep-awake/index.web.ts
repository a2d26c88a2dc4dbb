import type { KeepAwake } from "./contract";

/** Browsers release the wake lock when the page is hidden, so it is requested again when the page becomes visible. */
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
