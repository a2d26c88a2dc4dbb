/** A synchronous store of texts. Writing throws when the device has no room left. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /** Tells when another tab of the browser has changed the value of a key. A phone has no tabs. */
  watchOtherTabs(key: string, onChange: () => void): void;
}

export type OpenStore = (id: string) => KeyValueStore;
