import { urls } from "@/core/constants";
import { keysWithPrefix, readValues, storage } from "@/core/storage";
import type { ApiCacheEntry } from "./cache";
import { API_CACHE_VERSION } from "./cacheTables";

/** Gives up the oldest cached answers, which can be fetched again, until a write of that many characters fits. */
export function dropOldestAnswers(characters: number): void {
  const keys = keysWithPrefix(urls.API_BASE_URL);
  const entries = Object.entries(readValues(keys, API_CACHE_VERSION)) as [string, ApiCacheEntry][];
  entries.sort(([, first], [, second]) => first.lastFetchTime - second.lastFetchTime);
  let freed = 0;
  for (const [key] of entries) {
    if (freed >= characters) return;
    freed += key.length + (storage.getString(key)?.length ?? 0);
    storage.delete(key);
  }
}
