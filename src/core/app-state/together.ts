import type { ApiError } from "@/core/http";

/**
 * Like `Promise.all`, except if the app refuses a request because an equal one is pending. The promise then
 * rejects only after all requests have settled, so that the caller can repeat them without another refusal.
 */
export function together<Answers extends unknown[]>(
  ...requests: { [Index in keyof Answers]: Promise<Answers[Index]> }
): Promise<Answers> {
  const ended = Promise.allSettled(requests);
  const awaited = requests.map((request) =>
    request.catch(async (reason: Partial<ApiError> | undefined) => {
      if (reason?.twinEnded) await ended;
      throw reason;
    }),
  );
  return Promise.all(awaited) as Promise<Answers>;
}
