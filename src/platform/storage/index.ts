import { uuid } from "expo-modules-core";
import * as SecureStore from "expo-secure-store";
import { createMMKV, deleteMMKV, type MMKV } from "react-native-mmkv";
import type { KeyValueStore, OpenStore } from "./contract";

export type { KeyValueStore } from "./contract";

const KEY_NAME = "store-key";
const opened = new Map<string, KeyValueStore>();

// The cipher needs a key of 32 characters.
const newKey = () => uuid.v4().replaceAll("-", "");

let hasNewKey = false;

function keptKey(): string {
  const kept = SecureStore.getItem(KEY_NAME);
  if (kept) return kept;
  const fresh = newKey();
  SecureStore.setItem(KEY_NAME, fresh);
  hasNewKey = true;
  return fresh;
}

/**
 * The store holds sign-in tokens, so it is encrypted with a key from the system's key store. If the key store fails, a
 * temporary store is used for this run, and the existing data is left untouched.
 */
function openEncrypted(id: string): MMKV {
  const open = (name: string, encryptionKey: string) =>
    createMMKV({ id: name, encryptionKey, encryptionType: "AES-256" });
  try {
    const key = keptKey();
    // The new key can't decrypt existing data, so the data is deleted. This happens, for example, when a backup was
    // restored on a new phone.
    if (hasNewKey) deleteMMKV(id);
    return open(id, key);
  } catch (error) {
    console.warn("The system's key store is not available", error);
    // The temporary store of the last run is deleted, because its key is lost.
    deleteMMKV(`${id}.run`);
    return open(`${id}.run`, newKey());
  }
}

function wrap(store: MMKV): KeyValueStore {
  return {
    getString: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    delete: (key) => void store.remove(key),
    getAllKeys: () => store.getAllKeys(),
    clearAll: () => store.clearAll(),
    watchOtherTabs: () => undefined,
  };
}

export const openStore: OpenStore = (id) => {
  const store = opened.get(id) ?? wrap(openEncrypted(id));
  opened.set(id, store);
  return store;
};
