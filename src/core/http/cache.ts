import { getCustomerConfig } from "@/core/config-state";
import { urls } from "@/core/constants";
import { keysWithPrefix, persist, readValues } from "@/core/storage";
import { isRecord } from "@/core/utils";
import {
  API_CACHE_VERSION,
  API_TO_CACHE,
  COMMUNITY_POST,
  COURSE_API,
  OnRequestApiCachedRecordNeedToBeDeleted,
} from "./cacheTables";
import { setPersistDataToDirty } from "./dirty";
import { matchURI } from "./matchURI";
import type { ApiResult } from "./models";
import { voidPendingAnswers } from "./pendingAnswers";

export interface ApiCacheEntry {
  data: ApiResult;
  lastFetchTime: number;
  /** The learner who fetched the response. The cached response is never returned to other learners. */
  learnerId: string;
  /** The response is stale. It is only returned if the network request fails. */
  isDirty?: boolean;
}

export interface CachedAnswer {
  isCachedCodeServed: boolean;
  cachedData?: ApiResult;
}

/** The pattern of `API_TO_CACHE` that matches the URL. Undefined if responses from this URL aren't cached. */
export const getApiCacheKey = (url: string): string | undefined =>
  API_TO_CACHE.find((pattern) => matchURI(pattern, url));

/** The URL patterns of cached responses that a write to this URL invalidates. */
export const getWriteOrDeleteApiConfigData = (url: string): readonly string[] | undefined =>
  OnRequestApiCachedRecordNeedToBeDeleted.find(([write]) => matchURI(write, url))?.[1];

const isCacheable = (method: string, url: string) => method === "get" && getApiCacheKey(url) !== undefined;

/**
 * The cache key ignores the viewer's location (`vl`), so that learners who travel still find their cached responses
 * offline.
 */
const atHome = (params: unknown) => (isRecord(params) && "vl" in params ? { ...params, vl: 1 } : params);

export const keyOf = (url: string, params?: unknown, body?: unknown) =>
  `${url}_${params ? JSON.stringify(atHome(params)) : ""}${body ? JSON.stringify(body) : ""}`;

export const getCachedDataFromPersist = (key: string): Promise<ApiCacheEntry | null> =>
  persist.getValue<ApiCacheEntry>(key, API_CACHE_VERSION);

export async function getCachedData(
  method: string,
  url: string,
  params?: unknown,
  body?: unknown,
  learnerId = "",
): Promise<CachedAnswer> {
  const entry = isCacheable(method, url) ? await getCachedDataFromPersist(keyOf(url, params, body)) : null;
  if (!entry?.data || entry.learnerId !== learnerId) return { isCachedCodeServed: false };
  const isAskedAnew =
    entry.isDirty || matchURI(COMMUNITY_POST, url) || getCustomerConfig().always_use_api_data;
  return {
    isCachedCodeServed: !isAskedAnew,
    cachedData: { ...entry.data, receivedAt: entry.lastFetchTime },
  };
}

export function setCachedDataToPersist(
  method: string,
  url: string,
  params: unknown,
  body: unknown,
  data: ApiResult,
  learnerId = "",
): void {
  if (!isCacheable(method, url)) return;
  const entry: ApiCacheEntry = { data, lastFetchTime: Date.now(), learnerId };
  persist.setValue(keyOf(url, params, body), entry, API_CACHE_VERSION);
}

/** Deletes the cached responses of all other learners, or of everybody if the id is empty. */
export function keepAnswersOf(learnerId: string): void {
  const entries = readValues(keysWithPrefix(urls.API_BASE_URL), API_CACHE_VERSION);
  for (const [key, entry] of Object.entries(entries))
    if (!learnerId || (entry as ApiCacheEntry).learnerId !== learnerId) void persist.removeKey(key);
}

/**
 * Deletes the cached responses for the patterns. Only the part of a pattern before its first id is compared,
 * so a change to one community deletes the responses of all communities. Responses about courses are only
 * marked as stale, because downloaded lessons can't be opened offline without them.
 */
export function deleteSupportingApiCachedData(patterns: readonly string[] = []): void {
  for (const pattern of new Set(patterns)) {
    const [prefix] = pattern.split("/:");
    if (pattern === COURSE_API) void setPersistDataToDirty(prefix);
    else deleteApiCachedData(prefix);
  }
}

export function deleteApiCachedData(prefix: string): void {
  voidPendingAnswers(prefix);
  persist.removeAllKeysWithPrefix(prefix);
}
