import { buildValues } from "../build";
import type { DeviceControls } from "./controls";

export type { DeviceControls } from "./controls";

declare global {
  /** Set by tests, or by a developer in the browser's console, to simulate the device. */
  var __device: Partial<{ [K in keyof DeviceControls]: Partial<DeviceControls[K]> }> | undefined;
}

/**
 * Makes the controls of one device feature available under `globalThis.__device`. Values that were set before the page
 * loaded are kept, so that a test can prepare the first start.
 */
export function exposeControls<K extends keyof DeviceControls>(
  ability: K,
  initial: DeviceControls[K],
): DeviceControls[K] {
  globalThis.__device ??= {};
  const controls = Object.assign(initial, globalThis.__device[ability]);
  globalThis.__device[ability] = controls;
  return controls;
}

const feedAddress = buildValues.DEVICE_FEED_URL;

/** Whether a test server can send simulated push messages and links to this browser. */
export const isRemoteControlled = Boolean(feedAddress);

if (feedAddress && "EventSource" in globalThis) {
  new EventSource(feedAddress).onmessage = ({ data }) => {
    const { push, link, chat } = JSON.parse(data);
    if (push) globalThis.__device?.push?.receive?.({ data: push });
    if (link) globalThis.__device?.links?.send?.(link);
    if (chat) globalThis.__device?.chat?.refresh?.(chat);
  };
}
