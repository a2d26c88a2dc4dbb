import { buildValues } from "../build";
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

const feedAddress = buildValues.DEVICE_FEED_URL;

/** Somebody can send this browser what a phone gets from its system. */
export const isFed = Boolean(feedAddress);

if (feedAddress && "EventSource" in globalThis) {
  new EventSource(feedAddress).onmessage = ({ data }) => {
    const { push, link, chat } = JSON.parse(data);
    if (push) globalThis.__device?.push?.receive?.({ data: push });
    if (link) globalThis.__device?.links?.send?.(link);
    if (chat) globalThis.__device?.chat?.refresh?.(chat);
  };
}
