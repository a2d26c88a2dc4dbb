import type { ApiError } from "@/core/http";

/**
 * Several requests that make one answer. If one is refused because an equal request is under way, all are asked again, but
 * only once the others have ended: otherwise these would be refused in turn, and the answer would never come.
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
