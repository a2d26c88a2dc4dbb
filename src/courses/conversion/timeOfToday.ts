import type { ApiResult } from "@/core/http";
import { toDate } from "@/core/utils";
import type { ProductAnswer } from "./answers";

/** The platform's clock has gone on since an answer was stored; releases and countdowns are told by it. */
export function withTimeOfToday(
  { response, receivedAt }: ApiResult<ProductAnswer>,
  now = Date.now(),
): ProductAnswer {
  if (!receivedAt || !response.current_time) return response;
  const time = toDate(response.current_time).getTime() + now - receivedAt;
  return { ...response, current_time: new Date(time).toISOString() };
}
