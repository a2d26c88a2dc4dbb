import { useEffect, useRef } from "react";
import type { ListHandle } from "@/ui-mobile/lists";

/**
 * Shows what the learner has just written, which stands on top of the list. What came from elsewhere, with a list that was
 * read anew, moves nobody who reads further down.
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
