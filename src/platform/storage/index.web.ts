/*
 * Keeps every store in the browser's single `localStorage`, separated by a prefix: key "b" of
 * store "a" is saved as "a/b".
 */
import type { OpenStore } from "./contract";

export type { KeyValueStore } from "./contract";

export const openStore: OpenStore = (id) => {
  const prefix = `${id}/`;
  const ownNames = () => Object.keys(localStorage).filter((name) => name.startsWith(prefix));
  return {
    // A missing key gives undefined, but a stored empty text is returned as it is.
    getString: (key) => localStorage.getItem(prefix + key) ?? undefined,
    set: (key, value) => localStorage.setItem(prefix + key, value),
    delete: (key) => localStorage.removeItem(prefix + key),
    getAllKeys: () => ownNames().map((name) => name.slice(prefix.length)),
    clearAll: () => {
      // `ownNames` returns a finished array, so removing entries can't make the loop skip any.
      for (const name of ownNames()) localStorage.removeItem(name);
    },
    watchOtherTabs: (key, onChange) =>
      // `event.key` is null if the whole storage was cleared.
      addEventListener("storage", (event) => (event.key ?? prefix + key) === prefix + key && onChange()),
  };
};
