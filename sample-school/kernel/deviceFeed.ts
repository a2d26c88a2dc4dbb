import type { ServerResponse } from "node:http";
import { fillAddresses, settingsFor } from "./services";

/**
 * What the phone's system would tell the app: a push message with its data, a link that somebody opened, or the path of
 * a chat room that has changed.
 */
export type DeviceEvent = { push: Record<string, string> } | { link: string } | { chat: string };

/** The apps that run in browsers and listen for it. */
export function createDeviceFeed() {
  const apps = new Set<ServerResponse>();
  return {
    connect(response: ServerResponse, headers: Record<string, string>) {
      response.writeHead(200, {
        ...headers,
        "Content-Type": "text/event-stream",
        "Cache-Control": "no-store",
      });
      response.write(":\n\n");
      apps.add(response);
      response.on("close", () => apps.delete(response));
    },
    /** Tells how many apps it has reached. */
    send(event: DeviceEvent, origin: string): number {
      const text = fillAddresses(JSON.stringify(event), settingsFor(origin));
      for (const app of apps) app.write(`data: ${text}\n\n`);
      return apps.size;
    },
  };
}
