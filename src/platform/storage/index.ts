import { uuid } from "expo-modules-core";
import * as SecureStore from "expo-secure-store";
import { createMMKV, deleteMMKV, type MMKV } from "react-native-mmkv";
import type { KeyValueStore, OpenStore } from "./contract";

export type { KeyValueStore } from "./contract";

const KEY_NAME = "store-key";
const opened = new Map<string, KeyValueStore>();

// 32 characters, the length of the cipher's key.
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
 * Sign-in tokens lie in the store, so it is encrypted with a key that the system keeps. Where the system's
 * key store fails, a store of this run alone serves, and what was kept before is left untouched.
 */
function openEncrypted(id: string): MMKV {
  const open = (name: string, encryptionKey: string) =>
    createMMKV({ id: name, encryptionKey, encryptionType: "AES-256" });
  try {
    const key = keptKey();
    // What an earlier key has closed, as on the phone that a backup comes from, nobody can open.
    if (hasNewKey) deleteMMKV(id);
    return open(id, key);
  } catch (error) {
    console.warn("The system's key store is not available", error);
    // Nobody has the key of an earlier run's.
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
