/*
 * Converts the server's version reply into the state of the app configuration. The initial state
 * uses the same conversion on an empty reply, so limits that are unknown and limits that the
 * server left out look alike.
 */
import { type CacheRestoreState, cacheRestoreState, type FetchStatus, fetchStatus } from "@/core/constants";
import { safeJsonParse } from "@/core/utils";

/**
 * The lowest and highest supported app versions for each operating system. Versions are compared as decimal numbers.
 */
export interface SetAppVersionConfigData {
  /**
   * In each of these fields, 0 stands for a limit that is missing or unreadable.
   */
  minAndroidVersion: number;
  maxAndroidVersion: number;
  minIosVersion: number;
  maxIosVersion: number;
  minWindowsVersion: number;
  maxWindowsVersion: number;
  minMacVersion: number;
  maxMacVersion: number;
}

export interface AppConfigInitialData {
  fetchStatus: FetchStatus;
  appVersionConfig: SetAppVersionConfigData;
  /**
   * An empty object before the first reply, null if the reply's JSON text can't be parsed.
   */
  appConfigData: Record<string, unknown> | null;
  cacheRestoreState: CacheRestoreState;
  lastFetchTime: number;
}

type VersionReply = Record<string, unknown>;

/**
 * `Number` gives NaN for a missing value or for text such as "4.1.2", and `|| 0` turns that into
 * 0. "4.10" becomes 4.1 and so ranks below 4.9.
 */
const boundsOf = (reply: VersionReply): SetAppVersionConfigData => ({
  minAndroidVersion: Number(reply.android_min_version) || 0,
  maxAndroidVersion: Number(reply.android_max_version) || 0,
  minIosVersion: Number(reply.ios_min_version) || 0,
  maxIosVersion: Number(reply.ios_max_version) || 0,
  minWindowsVersion: Number(reply.windows_min_version) || 0,
  maxWindowsVersion: Number(reply.windows_max_version) || 0,
  minMacVersion: Number(reply.mac_min_version) || 0,
  maxMacVersion: Number(reply.mac_max_version) || 0,
});

export const initialAppConfig: AppConfigInitialData = {
  fetchStatus: fetchStatus.IDLE,
  appVersionConfig: boundsOf({}),
  appConfigData: {},
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  lastFetchTime: 0,
};

/**
 * Returns a complete state, so nothing of an earlier reply remains.
 */
export const setAppConfigDataOnSuccess = (reply: VersionReply, now = Date.now()): AppConfigInitialData => ({
  fetchStatus: fetchStatus.SUCCESS,
  appVersionConfig: boundsOf(reply),
  appConfigData: safeJsonParse<Record<string, unknown>>(reply.app_config as string),
  cacheRestoreState: cacheRestoreState.RESTORED,
  lastFetchTime: now,
});
