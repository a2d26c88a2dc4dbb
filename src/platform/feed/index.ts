import type { DeviceFeeds } from "./feeds";

export type { DeviceFeeds } from "./feeds";

declare global {
  /** What a test, or a person at the browser's console, gives the browser half of the device. */
  var __device: Partial<{ [K in keyof DeviceFeeds]: Partial<DeviceFeeds[K]> }> | undefined;
}

/**
 * Publishes the levers of one ability under `globalThis.__device`. Values that were put there before the
 * page loaded stay, so a test can prepare the device for the very first start.
 */
export function openFeed<K extends keyof DeviceFeeds>(ability: K, levers: DeviceFeeds[K]): DeviceFeeds[K] {
  globalThis.__device ??= {};
  const feed = Object.assign(levers, globalThis.__device[ability]);
  globalThis.__device[ability] = feed;
  return feed;
}
