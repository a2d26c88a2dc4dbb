import { urls } from "@/core/constants";
import { keysWithPrefix, readValues, writeValue } from "@/core/storage";
import { isRecord } from "@/core/utils";
import type { ApiCacheEntry } from "./cache";
import { API_CACHE_VERSION } from "./cacheTables";
import { voidPendingAnswers } from "./pendingAnswers";

/** The mark on the response itself tells the screen that shows it; a list has no place for one. */
const asDirty = (entry: ApiCacheEntry): ApiCacheEntry => {
  const { response } = entry.data;
  const marked = isRecord(response) ? { ...response, isDirty: true } : response;
  return { ...entry, data: { ...entry.data, response: marked }, isDirty: true };
};

/**
 * Marks every cached answer whose key begins with the prefix as out of date, those under way included. The work is done during the call, so
 * no request that follows can be served with an answer that was about to be marked.
 */
export async function setPersistDataToDirty(prefix: string = urls.API_BASE_URL): Promise<void> {
  voidPendingAnswers(prefix);
  const entries = readValues(keysWithPrefix(prefix), API_CACHE_VERSION);
  for (const [key, entry] of Object.entries(entries)) {
    if (isRecord(entry) && isRecord(entry.data))
      writeValue(key, asDirty(entry as unknown as ApiCacheEntry), API_CACHE_VERSION);
  }
}
