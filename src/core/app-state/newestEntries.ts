import type { ActionContext } from "@/core/store";
import { entriesOf, readWritten } from "@/core/utils";

/** What is left of a text without the marks that the platform may have changed. */
export const wordsOf = (text?: string | null): string => readWritten(text).trim();

export const newestOf = (ids: readonly number[] = []): number => Math.max(0, ...ids);

/** Reads a list to look for an entry in it, without any effect on the store. */
export async function lookUp<Reply>(
  { httpApi }: Pick<ActionContext, "httpApi">,
  url: string,
  query?: Record<string, unknown>,
  timeout?: number,
): Promise<Reply> {
  const { response } = await httpApi.get<Reply>(url, query, undefined, undefined, undefined, true, timeout);
  return response;
}

/** An entry that came after `newerThan`. */
export const findNewer = <Entry extends { id: number }>(
  entries: readonly (Entry | null)[] | null | undefined,
  newerThan: number,
  isSought: (entry: Entry) => boolean,
): Entry | undefined => entriesOf(entries).find((entry) => entry.id > newerThan && isSought(entry));
