import { storage } from "./store";
import { writeText } from "./writing";

/** Puts stored values under other keys, as they lie there. A value that finds no room is gone: others might read it. */
export function moveValues(keys: readonly string[], rename: (key: string) => string): void {
  for (const key of keys) {
    try {
      const text = storage.getString(key);
      storage.delete(key);
      if (text) writeText(rename(key), text);
    } catch (error) {
      console.log(`Failed to move persisted data for key: ${key} error: ${error}`);
    }
  }
}
