import type { ApiError } from "@/core/http";

/**
 * Combines several requests into one result. If one of them is refused because an equal request is pending, the caller
 * repeats all of them. In this case, the returned promise is rejected only after all requests have settled, so that the
 * repeated requests aren't refused, too.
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
