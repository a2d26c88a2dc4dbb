import { isValid, unwrap } from "./envelope";
import { storage } from "./store";

/** Returns the valid value under a key, or null. Expired entries and entries with a different version are deleted. */
export function readValue(key: string, version?: number, maxAgeInHrs?: number): unknown {
  console.log(`Persist getting ${key} version: ${version} maxAgeInHrs: ${maxAgeInHrs}`);
  try {
    const text = storage.getString(key);
    if (!text) return null;
    const envelope = unwrap(text);
    if (isValid(envelope, version, maxAgeInHrs)) return envelope.data;
    storage.delete(key);
  } catch (error) {
    console.log(`Failed to get persisted data for key: ${key} error: ${error}`);
  }
  return null;
}

/** Returns when the value under a key was written, or null if there is no value. */
export function readTimestamp(key: string): number | null {
  try {
    const text = storage.getString(key);
    return (text && unwrap(text).ts) || null;
  } catch (error) {
    console.log(`Failed to get the timestamp of key: ${key} error: ${error}`);
    return null;
  }
}

/** Returns the valid values by key. Invalid and unreadable entries are deleted. */
export function readValues(keys: readonly string[], version?: number, maxAgeInHrs?: number) {
  console.log(`Persist getting ${keys} version: ${version} maxAgeInHrs: ${maxAgeInHrs} `);
  const values: Record<string, unknown> = {};
  const rejected: string[] = [];
  try {
    for (const key of keys) {
      const text = storage.getString(key);
      if (!text) continue;
      const envelope = unwrapOrLog(key, text);
      if (envelope && isValid(envelope, version, maxAgeInHrs)) values[key] = envelope.data;
      else rejected.push(key);
    }
    if (rejected.length) removeRejected(rejected);
  } catch (error) {
    console.log(`getMultiValues failed, error: ${error}`);
  }
  return values;
}

function unwrapOrLog(key: string, text: string) {
  try {
    return unwrap(text);
  } catch {
    console.log(`getMultiValues, parsing JSON failed for key : ${key}`);
  }
}

function removeRejected(keys: string[]) {
  console.log(`getMultiValues removing keys: ${keys}`);
  try {
    for (const key of keys) storage.delete(key);
  } catch (error) {
    console.log(`getMultiValues, remove keys failed, error: ${error}`);
  }
}

export function keysWithPrefix(prefix: string): string[] {
  try {
    return storage.getAllKeys().filter((key) => key.startsWith(prefix));
  } catch (error) {
    console.log(`Failed to get all keys with prefix,${prefix}  error: ${error}`);
    return [];
  }
}
