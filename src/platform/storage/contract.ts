/** A synchronous key-value store for texts. Writing throws if the device's storage is full. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /**
   * Calls `onChange` when another browser tab has changed the key's value. Does nothing on phones, which have no tabs.
   */
  watchOtherTabs(key: string, onChange: () => void): void;
}

export type OpenStore = (id: string) => KeyValueStore;
