import { keysWithPrefix, readTimestamp, readValue, readValues } from "./reading";
import { storage } from "./store";
import { removeAllKeysWithPrefix, removeKey, writeValue } from "./writing";

/**
 * The app's way to its stored values. The storage work is done during the call, so operations take effect in the
 * order of their calls, and none fails towards its caller: errors are logged and give the empty result.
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
