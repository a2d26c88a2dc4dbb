import type { ApiResult } from "@/core/http";

/**
 * Waits for the newer response if the cached one can't serve. If the newer response doesn't arrive, the cached one is
 * used anyway.
 */
export async function usableAnswer<Reply>(
  request: Promise<ApiResult<Reply>>,
  canServe: (reply: Reply) => boolean,
): Promise<ApiResult<Reply>> {
  const answer = await request;
  return answer.renewed && !canServe(answer.response) ? answer.renewed.catch(() => answer) : answer;
}
