import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwake } from "./contract";

let wishes = 0;
/** Of screens that went with the app's window. While the library knows one of them, it takes any window for awake. */
const left = new Set<string>();

const takeBack = (wish: string) =>
  deactivateKeepAwake(wish).then(
    () => void left.delete(wish),
    () => void left.add(wish),
  );

/** The screen sleeps once nobody wishes it awake any more. */
export const keepAwake: KeepAwake = () => {
  const wish = `wish ${++wishes}`;
  const started = Promise.all([...left].map(takeBack))
    .then(() => activateKeepAwakeAsync(wish))
    .catch(() => undefined);
  return () => void started.then(() => takeBack(wish));
};
