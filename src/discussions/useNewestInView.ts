import { useEffect, useRef } from "react";
import type { ListHandle } from "@/ui-mobile/lists";

/** Shows what the learner has just written, which stands on top of the list. */
export function useNewestInView(first: number | undefined) {
  const list = useRef<ListHandle>(null);
  const known = useRef(first);
  useEffect(() => {
    if (known.current === first) return;
    known.current = first;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [first]);
  return list;
}
