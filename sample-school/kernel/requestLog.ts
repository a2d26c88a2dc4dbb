import type { IncomingMessage } from "node:http";

/** A request as it was received. It includes tokens and passwords, because tests check what the app has sent. */
export interface ReceivedRequest {
  time: number;
  method: string;
  service: string;
  /** The path without the prefix of the service, such as "/api". */
  path: string;
  query: Record<string, string | string[]>;
  headers: IncomingMessage["headers"];
  body: unknown;
}

const mostKept = 2000;

export const queryRecord = (query: URLSearchParams) =>
  Object.fromEntries(
    [...new Set(query.keys())].map((name) => {
      const values = query.getAll(name);
      return [name, values.length > 1 ? values : values[0]];
    }),
  );

export function readBody(raw: Buffer, type = ""): unknown {
  if (raw.length === 0) return undefined;
  const isText = /json|text|urlencoded|xml/.test(type);
  if (!isText) return `${raw.length} bytes`;
  try {
    return JSON.parse(raw.toString());
  } catch {
    return raw.toString();
  }
}

export function createRequestLog() {
  const kept: ReceivedRequest[] = [];
  return {
    add(request: ReceivedRequest) {
      kept.push(request);
      if (kept.length > mostKept) kept.shift();
    },
    /** Returns the requests, oldest first. `path` and `method` filter them. */
    list: ({ path = "", method = "" } = {}) =>
      kept.filter((one) => one.path.includes(path) && (!method || one.method === method.toUpperCase())),
    clear: () => void kept.splice(0),
  };
}

export type RequestLog = ReturnType<typeof createRequestLog>;
