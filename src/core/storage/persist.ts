import { keysWithPrefix, readTimestamp, readValue, readValues } from "./reading";
import { storage } from "./store";
import { removeAllKeysWithPrefix, removeKey, writeValue } from "./writing";

/**
 * Reads and writes the app's storage. Each operation runs synchronously within its call, so operations take effect in
 * the order of the calls. Errors are logged and not thrown. A failed read returns null or an empty object or list.
 */
export const persist = {
  setValue: async (key: string, data: unknown, version?: number): Promise<void> =>
    writeValue(key, data, version),
  getValue: async <Data = unknown>(key: string, version?: number, maxAgeInHrs?: number) =>
    readValue(key, version, maxAgeInHrs) as Data | null,
  getValueSync: <Data = unknown>(key: string, version?: number, maxAgeInHrs?: number) =>
    readValue(key, version, maxAgeInHrs) as Data | null,
  getMultiValues: async <Data = unknown>(keys: readonly string[], version?: number, maxAgeInHrs?: number) =>
    readValues(keys, version, maxAgeInHrs) as Record<string, Data>,
  getTimestamp: async (key: string): Promise<number | null> => readTimestamp(key),
  removeKey: async (key: string): Promise<void> => removeKey(key),
  removeAllKeysWithPrefix: async (prefix: string): Promise<void> => removeAllKeysWithPrefix(prefix),
  getAllKeysWithPreix: async (prefix: string): Promise<string[]> => keysWithPrefix(prefix),
  getAllKeys: async (): Promise<string[] | null> => {
    try {
      return storage.getAllKeys();
    } catch (error) {
      console.log(`Failed to get all keys error: ${error}`);
      return null;
    }
  },
};
export type Persist = typeof persist;
