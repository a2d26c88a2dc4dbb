import type { ApiError } from "@/core/http";

/**
 * Combines several requests into one result. If one of them is refused because an equal request is pending, the caller
 * repeats all of them. The returned promise is therefore rejected only after all requests have settled. Otherwise the
 * repeated requests would also be refused, because the first ones would still be pending.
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
