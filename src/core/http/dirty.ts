import { urls } from "@/core/constants";
import { keysWithPrefix, readValues, writeValue } from "@/core/storage";
import { isRecord } from "@/core/utils";
import type { ApiCacheEntry } from "./cache";
import { API_CACHE_VERSION } from "./cacheTables";
import { voidPendingAnswers } from "./pendingAnswers";

/**
 * Marks a cache entry as stale. The response in the entry is marked, too, so that the screen that shows the response
 * can tell that it is stale. A response that is an array can't be marked.
 */
const asDirty = (entry: ApiCacheEntry): ApiCacheEntry => {
  const { response } = entry.data;
  const marked = isRecord(response) ? { ...response, isDirty: true } : response;
  return { ...entry, data: { ...entry.data, response: marked }, isDirty: true };
};

/**
 * Marks all cached responses whose keys start with the prefix as stale. Pending responses won't be cached. All of this
 * happens synchronously, so that no later request can get a response that is about to be marked.
 */
export async function setPersistDataToDirty(prefix: string = urls.API_BASE_URL): Promise<void> {
  voidPendingAnswers(prefix);
  const entries = readValues(keysWithPrefix(prefix), API_CACHE_VERSION);
  for (const [key, entry] of Object.entries(entries)) {
    if (isRecord(entry) && isRecord(entry.data))
      writeValue(key, asDirty(entry as unknown as ApiCacheEntry), API_CACHE_VERSION);
  }
}
