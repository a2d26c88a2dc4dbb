/*
 * Adapts Node's callback-based HTTP client to a small part of the `fetch` interface: the promise
 * resolves with status, `ok`, a header lookup and text once the whole body has arrived.
 */
import { request } from "node:http";

// Jest has no native `fetch`. This replacement sends requests to a server on this machine.
const fetchHere = (url: string, { method, headers, body }: RequestInit = {}) =>
  new Promise((resolve, reject) => {
    // Content-Length counts bytes, not characters: "é" is one character but two bytes in UTF-8.
    const length = Buffer.byteLength((body as string) ?? "");
    const options = { method, headers: { ...(headers as object), "Content-Length": length } };
    const call = request(url, options, (answer) => {
      const chunks: Buffer[] = [];
      answer.on("data", (chunk) => chunks.push(chunk));
      answer.on("end", () => {
        const status = answer.statusCode ?? 0;
        const text = Buffer.concat(chunks).toString();
        const headers = { get: (name: string) => answer.headers[name] ?? null };
        resolve({ status, ok: status >= 200 && status < 300, headers, text: async () => text });
      });
    });
    call.on("error", reject).end(body);
  });

export const realFetch = fetchHere as unknown as typeof fetch;
