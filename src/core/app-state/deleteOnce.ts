import { apiErrorCodes } from "@/core/constants";
import type { ApiError, ApiResult } from "@/core/http";

/** Treats "not found" as success, because an earlier attempt whose response got lost may have deleted the entry. */
export async function deleteOnce<Reply>(id: number, request: Promise<ApiResult<Reply>>) {
  try {
    return await request;
  } catch (reason) {
    const { errorCode } = (reason as Partial<ApiError> | null)?.error ?? {};
    if (errorCode !== apiErrorCodes.NOT_FOUND) throw reason;
    return { response: { id } as Reply };
  }
}
