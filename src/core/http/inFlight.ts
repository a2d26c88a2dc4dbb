import { isRecord } from "@/core/utils";
import { interactions } from "@/platform/interactions";
import type { HttpRequestOptions } from "./models";

interface InFlight {
  requestApiId: number;
  method: string;
  url: string;
  params: object;
  body: object;
  authToken?: string | null;
  ended: Promise<void>;
}

const inFlight: InFlight[] = [];
let lastId = 0;

/**
 * Whether two objects have equal members. Members are compared with `===`, so two arrays with the same elements differ.
 * If `wanted` is missing, every object is accepted.
 */
function agrees(wanted: unknown, known: object): boolean {
  if (wanted === undefined || wanted === null) return true;
  if (!isRecord(wanted)) return false;
  const members = Object.entries(wanted);
  const others = known as Record<string, unknown>;
  return (
    members.length === Object.keys(others).length &&
    members.every(([name, value]) => name in others && others[name] === value)
  );
}

const isSame = (entry: InFlight, method: string, url: string, params: unknown, body: unknown) =>
  entry.method === method && entry.url === url && agrees(params, entry.params) && agrees(body, entry.body);

/** Whether an equal request is pending, even if it was sent with another learner's token. */
export const isRequestPresentInQueue = (
  method: string,
  url: string,
  params?: unknown,
  body?: unknown,
): boolean => inFlight.some((entry) => isSame(entry, method, url, params, body));

const CALM_MS = 500;
const LATE_MS = 100;

/**
 * Lets work with low priority wait. Resolves as soon as no request is pending and no view renders, or after `ceiling`
 * milliseconds.
 */
export async function whenQuiet(ceiling: number): Promise<void> {
  const end = Date.now() + ceiling;
  let last: number;
  let isDrawing: boolean;
  do {
    last = lastId;
    const due = Date.now() + CALM_MS;
    await new Promise((resolve) => setTimeout(resolve, CALM_MS));
    // A late timer means that the app is busy rendering, and new views may send further requests.
    isDrawing = Date.now() > due + LATE_MS;
    await new Promise<void>((resolve) => interactions.runAfter(resolve));
  } while ((inFlight.length || last !== lastId || isDrawing) && Date.now() < end);
}

/** Finds a pending request that equals the given one. A request with another learner's token doesn't count. */
export const findTwin = ({ method, url, params, body, authToken }: HttpRequestOptions) =>
  inFlight.find(
    (entry) => isSame(entry, method, url, params, body) && (entry.authToken || "") === (authToken || ""),
  );

/** Registers a pending request. Returns the function that removes it. */
export function register({ method, url, params, body, authToken }: HttpRequestOptions): () => void {
  const requestApiId = ++lastId;
  const copy = (value: unknown) => (isRecord(value) ? { ...value } : {});
  let end = () => {};
  const ended = new Promise<void>((resolve) => {
    end = resolve;
  });
  inFlight.push({ requestApiId, method, url, params: copy(params), body: copy(body), authToken, ended });
  return () => {
    const index = inFlight.findIndex((entry) => entry.requestApiId === requestApiId);
    if (index >= 0) inFlight.splice(index, 1);
    end();
  };
}
