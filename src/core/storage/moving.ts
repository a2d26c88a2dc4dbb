import { storage } from "./store";
import { writeText } from "./writing";

/**
 * Moves stored values to other keys without changing them. A value that can't be written is lost on purpose: under its
 * old key, other learners could read it.
 */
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
