/*
 * Writes and deletes stored entries. `writeValue` wraps the data and logs failures, while
 * `writeText` takes finished text and makes room once if the storage refuses it.
 */
import { wrap } from "./envelope";
import { dropOldestAnswers } from "./makeRoom";
import { storage } from "./store";

export function writeValue(key: string, data: unknown, version?: number): void {
  try {
    writeText(key, wrap(data, version, Date.now()));
  } catch (error) {
    console.log(`Failed to persist data for key: ${key} error: ${error}`);
  }
}

export function writeText(key: string, text: string) {
  try {
    storage.set(key, text);
  } catch {
    dropOldestAnswers(key.length + text.length);
    // If this second attempt fails too, the error goes to the caller, so callers of `writeText`
    // must catch it.
    storage.set(key, text);
  }
}

export function removeKey(key: string): void {
  console.log(`Persist removing ${key} `);
  try {
    storage.delete(key);
  } catch (error) {
    console.log(`Failed to remove persisted data for key: ${key} error: ${error}`);
  }
}

/**
 * An empty prefix matches every key.
 */
export function removeAllKeysWithPrefix(prefix: string): void {
  console.log(`Persist removing ${prefix} `);
  try {
    for (const key of storage.getAllKeys()) if (key.startsWith(prefix)) storage.delete(key);
  } catch (error) {
    console.log(`Failed to remove persisted data for prefix: ${prefix} error: ${error}`);
  }
}
