import { buildValues } from "../build";
import type { DeviceFeeds } from "./feeds";

export type { DeviceFeeds } from "./feeds";

declare global {
  /** Set by tests, or by a developer in the browser's console, to simulate the device. */
  var __device: Partial<{ [K in keyof DeviceFeeds]: Partial<DeviceFeeds[K]> }> | undefined;
}

/**
 * Makes the controls of one device feature available under `globalThis.__device`. Values that were set before the page
 * loaded are kept, so that a test can prepare the first start.
 */
export function openFeed<K extends keyof DeviceFeeds>(ability: K, levers: DeviceFeeds[K]): DeviceFeeds[K] {
  globalThis.__device ??= {};
  const feed = Object.assign(levers, globalThis.__device[ability]);
  globalThis.__device[ability] = feed;
  return feed;
}

const feedAddress = buildValues.DEVICE_FEED_URL;

/** Whether a server can send push messages and links to this browser. */
export const isFed = Boolean(feedAddress);

if (feedAddress && "EventSource" in globalThis) {
  new EventSource(feedAddress).onmessage = ({ data }) => {
    const { push, link, chat } = JSON.parse(data);
    if (push) globalThis.__device?.push?.receive?.({ data: push });
    if (link) globalThis.__device?.links?.send?.(link);
    if (chat) globalThis.__device?.chat?.refresh?.(chat);
  };
}
