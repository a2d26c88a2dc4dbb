import type { ServerResponse } from "node:http";
import { fillAddresses, settingsFor } from "./services";

/**
 * An event that a phone's system or the chat service would deliver to the app: a push message with its data, an
 * opened link, or the path of a chat room that has changed.
 */
export type DeviceEvent = { push: Record<string, string> } | { link: string } | { chat: string };

/** Sends simulated push messages, links and chat changes to every app that is open in a browser. */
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
    /** Returns the number of apps that received the event. */
    send(event: DeviceEvent, origin: string): number {
      const text = fillAddresses(JSON.stringify(event), settingsFor(origin));
      for (const app of apps) app.write(`data: ${text}\n\n`);
      return apps.size;
    },
  };
}
