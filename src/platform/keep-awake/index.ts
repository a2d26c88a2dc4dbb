import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./contract";

let wishes = 0;
/**
 * Requests to keep the screen on that couldn't be released, because the app's window no longer existed. They
 * are released before the next request. Otherwise the library would assume that the screen already stays on,
 * and ignore the request.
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
