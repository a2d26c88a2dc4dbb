import { useEffect, useRef } from "react";
import { back } from "@/platform/back";

/** Runs `handler` for the hardware back key while the calling view is shown; true consumes the press. */
export function useBackHandler(handler: () => boolean): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => back.subscribe(() => latest.current()), []);
}
