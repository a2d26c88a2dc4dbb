import { useEffect, useState } from "react";
import { begin } from "./useCall";

/** Pagination state of a list. */
export interface Pages {
  /** Number of the last loaded page. */
  current: number;
  total: number;
  /** Whether the list is being reloaded. No further page is fetched until the list has been reloaded. */
  isLoading?: boolean;
  /** Fetches a page. The promise settles when the page has arrived or the request has failed. */
  ask: (page: number) => Promise<unknown>;
}

interface List {
  current: number;
  itemCount: number;
  isLoading: boolean;
}

interface Held extends List {
  /**
   * Counter that is incremented when a different list replaces the current one, for example after a filter has changed.
   */
  list: number;
  isEndReached: boolean;
  /** State of the request for the next page. */
  request?: "under way" | "ended";
}

/**
 * Computes the pagination state after the list has changed. If the list has become shorter, another list has replaced
 * it, and the state is reset.
 */
function follow(held: Held, list: List): Held {
  if (list.itemCount < held.itemCount || list.current < held.current)
    return { ...list, list: held.list + 1, isEndReached: false };
  // If the new page was empty, the list is as long as before and still scrolled to its end.
  const isEndReached = held.isEndReached && held.itemCount === list.itemCount;
  const isLoadedAnew = held.request === "ended" && list.isLoading && !held.isLoading;
  const isAnswered = held.current !== list.current;
  return { ...held, ...list, isEndReached, request: isAnswered || isLoadedAnew ? undefined : held.request };
}

/**
 * Fetches the next page when the learner gets near the end of the list. `onEndReached` can fire several times for the
 * same page, but each page is fetched only once. After an error, only `retry` fetches the page again. An automatic
 * retry would repeat the request endlessly for a list that stays scrolled to its end.
 */
export function useFurtherPages(pages: Pages | undefined, itemCount: number) {
  const { current = 0, total = 0, isLoading = false } = pages ?? {};
  const [held, setHeld] = useState<Held>({ current, itemCount, isLoading, list: 0, isEndReached: false });
  if (held.current !== current || held.itemCount !== itemCount || held.isLoading !== isLoading)
    setHeld(follow(held, { current, itemCount, isLoading }));

  const ask = async () => {
    setHeld((now) => ({ ...now, request: "under way" }));
    await begin(() => pages?.ask(current + 1)).catch(() => undefined);
    const isAbout = (now: Held) => now.list === held.list && now.current === current;
    setHeld((now) => (isAbout(now) ? { ...now, request: "ended" } : now));
  };
  // A list without rows never fires `onEndReached`, so it counts as scrolled to its end.
  const isAtEnd = held.isEndReached || !itemCount;
  const isDue = isAtEnd && !held.request && !isLoading && current < total;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page must be fetched only once
  useEffect(() => {
    if (isDue) void ask();
  }, [isDue, current]);

  return {
    onEndReached: () => setHeld((now) => ({ ...now, isEndReached: true })),
    isWaiting: held.request === "under way",
    hasFailed: held.request === "ended" && current < total,
    retry: () => void ask(),
  };
}
