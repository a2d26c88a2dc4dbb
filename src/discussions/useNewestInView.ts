import { useEffect, useRef } from "react";
import type { ListHandle } from "@/ui-mobile/lists";

/** A list keeps its place when something is put on top: what the learner has just written would stay out of sight. */
export function useNewestInView(first: number | undefined) {
  const list = useRef<ListHandle>(null);
  const known = useRef(first);
  useEffect(() => {
    if (known.current === first) return;
    known.current = first;
    // The list moves once more after it has measured the new row.
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated: true }), 100);
    return () => clearTimeout(timer);
  }, [first]);
  return list;
}
