import type { ApiError } from "@/core/http";
import { crashReporter, describeError, KvoLogger } from "@/core/log";

export type RequestFailure = ApiError["error"];

/** Data of the action that is dispatched after a failed request. */
export interface Failed {
  error: RequestFailure;
}

/** The result of a fetch. `error` is missing if the server responded, but the response can't be used. */
export type Outcome<Value> = { value: Value } | { error?: RequestFailure };

const isApiError = (failure: unknown): failure is ApiError =>
  typeof failure === "object" && failure !== null && "error" in failure;

/** Runs a fetch and never rejects, so that no state stays "in progress" forever. */
export async function attempt<Value>(
  name: string,
  fetch: () => Promise<Value>,
  problem = "error fetching",
): Promise<Outcome<Value>> {
  try {
    return { value: await fetch() };
  } catch (failure) {
    if (isApiError(failure)) return { error: failure.error };
    crashReporter.notify(failure);
    KvoLogger.error("app-state", name, `${problem} ${describeError(failure)}`);
    return {};
  }
}

/** Throws if the response isn't an object, for example if it is empty or comes from a Wi-Fi login page. */
export function assertRecord(answer: unknown): asserts answer is Record<string, unknown> {
  if (typeof answer !== "object" || answer === null || Array.isArray(answer))
    throw new Error("The answer is no record");
}
