/** A synchronous store of texts. Writing throws when the device has no room left. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
}

export type OpenStore = (id: string) => KeyValueStore;
