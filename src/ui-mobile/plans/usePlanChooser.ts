/*
 * Keeps one state object for choosing a plan: the list is open, one item is explained, or neither.
 * Both fields are replaced together, so the list and an explanation never show at once.
 */
import { useMemo, useState } from "react";
import type { Plan, PlanChooser } from "./models";

export function usePlanChooser<Item extends Plan = Plan>(): PlanChooser<Item> {
  const [shown, setShown] = useState<Pick<PlanChooser<Item>, "isListOpen" | "explained">>({
    isListOpen: false,
    explained: null,
  });
  // The returned object keeps its identity until the state is set again, so it can serve as a hook
  // dependency.
  return useMemo(
    () => ({
      ...shown,
      openList: () => setShown({ isListOpen: true, explained: null }),
      close: () => setShown({ isListOpen: false, explained: null }),
      explain: (explained) => setShown({ isListOpen: false, explained }),
    }),
    [shown],
  );
}
