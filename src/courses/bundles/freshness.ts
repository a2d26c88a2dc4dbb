import { FETCH_TIME_INTERVAL, type FetchStatus, fetchStatus } from "@/core/constants";

interface Fetched {
  fetchStatus?: FetchStatus;
  lastFetchTime?: number;
}

/**
 * Whether data has to be fetched. Data that was never requested is always fetched. Loaded data is fetched again if it
 * is older than `FETCH_TIME_INTERVAL` and the network is good.
 */
export function isFetchDue(held: Fetched | null | undefined, now: number, isNetworkGood: boolean): boolean {
  if (!held) return true;
  const age = now - (held.lastFetchTime ?? now);
  return held.fetchStatus === fetchStatus.SUCCESS && age > FETCH_TIME_INTERVAL && isNetworkGood;
}
