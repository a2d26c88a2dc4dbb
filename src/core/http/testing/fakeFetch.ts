export interface SentRequest {
  method: string;
  url: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

/** A response, "offline" for a failed connection, or undefined for a response that never arrives. */
export type Answer =
  { status?: number; body?: unknown; headers?: Record<string, string> } | "offline" | undefined;
type Answering = (request: SentRequest) => Answer | Promise<Answer>;

function read(url: string, init: RequestInit): SentRequest {
  const { origin, pathname, searchParams } = new URL(url);
  return {
    method: init.method ?? "GET",
    url,
    path: origin + pathname,
    query: Object.fromEntries(searchParams),
    headers: init.headers as Record<string, string>,
    body: typeof init.body === "string" ? JSON.parse(init.body) : init.body,
  };
}

/** Replaces `fetch`. Records the requests and responds as the test defines, by default with an empty object. */
export function fakeFetch() {
  const sent: SentRequest[] = [];
  const network = { sent, answer: (() => ({ body: {} })) as Answering };
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    const request = read(url, init);
    sent.push(request);
    const answer = await network.answer(request);
    if (answer === "offline") throw new TypeError("Network request failed");
    if (!answer) return new Promise(() => undefined);
    const { status = 200, body = "", headers } = answer;
    const text = typeof body === "string" ? body : JSON.stringify(body);
    const isOk = status >= 200 && status < 300;
    return { status, ok: isOk, headers: new Headers(headers), text: async () => text };
  }) as typeof fetch;
  return network;
}
