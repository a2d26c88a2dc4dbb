import { requestWith } from "@/core/http";
import type { ActionContext } from "@/core/store";
import { readWritten } from "@/core/utils";

/** Returns an entry's plain text for comparisons, because the server may have changed its HTML. */
export const wordsOf = (text?: string | null): string => readWritten(text).trim();

/** Fetches data without changing the store, for example to check whether the server has saved an entry. */
export async function lookUp<Reply>(
  { httpApi }: Pick<ActionContext, "httpApi">,
  url: string,
  query?: Record<string, unknown>,
  timeout?: number,
): Promise<Reply> {
  const { response } = await requestWith<Reply>(httpApi, { url, params: query, timeout });
  return response;
}
