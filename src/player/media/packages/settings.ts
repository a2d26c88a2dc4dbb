/*
 * Derives the settings for articles and packages from build values and base URLs: the record store
 * of a school, the hosts that count as its own, and the host page. The build values are read at
 * each call, so they may be filled in after the import.
 */
import { urls } from "@/core/constants";
import { isRecord, safeJsonParse } from "@/core/utils";
import { buildValues } from "@/platform/build";
import { hostPageOf } from "./hostPage";

/** Learning record store to which a school's Tin Can packages report the learner's progress. */
export interface RecordStore {
  endpoint: string;
  auth: string;
}

const isRecordStore = (value: unknown): value is RecordStore =>
  isRecord(value) && typeof value.endpoint === "string" && typeof value.auth === "string";

export function recordStoreOf(schoolId: number | string): RecordStore | undefined {
  const stores: unknown = safeJsonParse(buildValues.LEARNING_RECORD_STORES ?? "");
  if (!isRecord(stores)) return undefined;
  // Both 7 and "007" become the key "7".
  const own = String(Number.parseInt(String(schoolId), 10));
  const store = Object.hasOwn(stores, own) ? stores[own] : stores.default;
  // A malformed entry of the school gives undefined, not the default store.
  return isRecordStore(store) ? store : undefined;
}

const hostOf = (address: string): string | undefined => {
  try {
    return new URL(address).host;
  } catch {
    return undefined;
  }
};

/** Whether a URL belongs to one of the school's content servers. */
export function isContentAddress(address: string): boolean {
  const named = (buildValues.STH_CONTENT_HOSTS ?? "").split(" ");
  const host = hostOf(address);
  // An address that can't be parsed has no host. Without the first check, it would match a base
  // URL that can't be parsed either.
  return Boolean(host) && [hostOf(urls.CDN_BASE_URL), hostOf(urls.CDNV6_BASE_URL), ...named].includes(host);
}

export const getSthHtml = (): string =>
  hostPageOf({ apiUrl: urls.API_BASE_URL, storeUrl: buildValues.PACKAGE_VALUES_URL ?? "" });
