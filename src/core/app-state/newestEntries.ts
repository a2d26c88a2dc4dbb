import type { ActionContext } from "@/core/store";
import { readWritten } from "@/core/utils";

/** What is left of a text without the marks that the platform may have changed. */
export const wordsOf = (text?: string | null): string => readWritten(text).trim();

export const newestOf = (ids: readonly number[] = []): number => Math.max(0, ...ids);

/** What stands there now, whatever is stored of it. */
export async function lookUp<Reply>(
  { httpApi }: Pick<ActionContext, "httpApi">,
  url: string,
  query?: Record<string, unknown>,
  timeout?: number,
): Promise<Reply> {
  const { response } = await httpApi.get<Reply>(url, query, undefined, undefined, undefined, true, timeout);
  return response;
}

/** An entry that came after `newerThan`. Lists may hold nothing at a place. */
export const findNewer = <Entry extends { id: number }>(
  entries: readonly (Entry | null)[] | null | undefined,
  newerThan: number,
  isSought: (entry: Entry) => boolean,
): Entry | undefined =>
  entries?.find((entry) => entry && entry.id > newerThan && isSought(entry)) ?? undefined;
