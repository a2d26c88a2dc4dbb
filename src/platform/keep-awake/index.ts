import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./contract";

let wishes = 0;
/**
 * Requests that couldn't be released because the app's window was gone. They are released before the next request. If
 * they weren't, the library would assume that the new window is already being kept awake.
 */
const left = new Set<string>();

const takeBack = (wish: string) =>
  deactivateKeepAwake(wish).then(
    () => void left.delete(wish),
    () => void left.add(wish),
  );

/** Keeps the screen on until all requests have been released. */
export const keepAwake: KeepAwake = () => {
  const wish = `wish ${++wishes}`;
  const started = Promise.all([...left].map(takeBack))
    .then(() => activateKeepAwakeAsync(wish))
    .catch(() => undefined);
  return () => void started.then(() => takeBack(wish));
};
