import type { ApiError } from "@/core/http";
import { crashReporter, describeError, KvoLogger } from "@/core/log";

export type RequestFailure = ApiError["error"];

/** What the action after a failed request brings. */
export interface Failed {
  error: RequestFailure;
}

/** How a fetch ended. `error` is missing when the platform answered, but with nothing that can be used. */
export type Outcome<Value> = { value: Value } | { error?: RequestFailure };

const isApiError = (failure: unknown): failure is ApiError =>
  typeof failure === "object" && failure !== null && "error" in failure;

/** Runs a fetch to an outcome that always ends it, so that none stays in progress for the life of the app. */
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

/** Refuses what a network's sign-in page or an empty answer puts in place of a record. */
export function assertRecord(answer: unknown): asserts answer is Record<string, unknown> {
  if (typeof answer !== "object" || answer === null || Array.isArray(answer))
    throw new Error("The answer is no record");
}
