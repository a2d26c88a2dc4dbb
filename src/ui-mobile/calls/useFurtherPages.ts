import { useEffect, useState } from "react";
import { begin } from "./useCall";

/** What a list that grows page by page tells about itself. */
export interface Pages {
  /** The last page that the list shows. */
  current: number;
  total: number;
  /** The list is being loaded anew: nothing further is asked for meanwhile. */
  isLoading?: boolean;
  /** Fetches a page; settles once it has arrived or failed. */
  ask: (page: number) => Promise<unknown>;
}

interface List {
  current: number;
  itemCount: number;
  isLoading: boolean;
}

interface Held extends List {
  /** Counts the lists that took each other's place, as with another filter. */
  list: number;
  isEndReached: boolean;
  /** Of the page after the current one. */
  request?: "under way" | "ended";
}

/** What is known of the list after it has changed. A shorter one is another list, of which nothing is known. */
function follow(held: Held, list: List): Held {
  // Further pages only add to a list.
  if (list.itemCount < held.itemCount || list.current < held.current)
    return { ...list, list: held.list + 1, isEndReached: false };
  // A page without anything new leaves the list as long as it was, and at its end.
  const isEndReached = held.isEndReached && held.itemCount === list.itemCount;
  const isLoadedAnew = held.request === "ended" && list.isLoading && !held.isLoading;
  const isAnswered = held.current !== list.current;
  return { ...held, ...list, isEndReached, request: isAnswered || isLoadedAnew ? undefined : held.request };
}

/**
 * Asks for each further page once, by its number, when the list's end is in sight. Lists report that again for every
 * page that leaves them shorter than the screen. A page that did not come is asked for by `retry` alone: a list that
 * stays at its end would otherwise ask without end.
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
  // Nothing of the pages so far is listed here, and a list without rows reports no end.
  const isAtEnd = held.isEndReached || !itemCount;
  const isDue = isAtEnd && !held.request && !isLoading && current < total;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page is asked for once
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
