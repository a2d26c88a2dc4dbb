import { useEffect, useRef } from "react";
import type { ListHandle } from "@/ui-mobile/lists";

/**
 * Scrolls to the top of the list when the learner adds a new entry there. If the first entry changes because the list
 * was fetched again (`readAt` changes), the scroll offset is kept.
 */
export function useNewestInView(first: number | undefined, readAt?: number) {
  const list = useRef<ListHandle>(null);
  const known = useRef({ first, readAt });
  useEffect(() => {
    const before = known.current;
    known.current = { first, readAt };
    if (before.first === first || before.readAt !== readAt) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [first, readAt]);
  return list;
}
