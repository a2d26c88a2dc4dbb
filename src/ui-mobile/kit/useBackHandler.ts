import { useEffect, useRef } from "react";
import { back } from "@/platform/back";

/**
 * Calls `handler` when the back key is pressed while the component is mounted. `handler` returns true if it has handled
 * the press.
 */
export function useBackHandler(handler: () => boolean): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => back.subscribe(() => latest.current()), []);
}
