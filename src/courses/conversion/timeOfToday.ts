import type { ApiResult } from "@/core/http";
import { toDate } from "@/core/utils";
import type { ProductAnswer } from "./answers";

/**
 * Adds the age of a cached response to the server time in it, because releases and countdowns depend on that
 * time.
 */
export function withTimeOfToday(
  { response, receivedAt }: ApiResult<ProductAnswer>,
  now = Date.now(),
): ProductAnswer {
  if (!receivedAt || !response.current_time) return response;
  const time = toDate(response.current_time).getTime() + now - receivedAt;
  return { ...response, current_time: new Date(time).toISOString() };
}
