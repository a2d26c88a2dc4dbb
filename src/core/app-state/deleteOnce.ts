import { apiErrorCodes } from "@/core/constants";
import type { ApiError, ApiResult } from "@/core/http";

/** What is gone already has been deleted, perhaps by the try before, whose answer got lost. */
export async function deleteOnce<Reply>(id: number, request: Promise<ApiResult<Reply>>) {
  try {
    return await request;
  } catch (reason) {
    const { errorCode } = (reason as Partial<ApiError> | null)?.error ?? {};
    if (errorCode !== apiErrorCodes.NOT_FOUND) throw reason;
    return { response: { id } as Reply };
  }
}
