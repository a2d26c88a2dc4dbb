import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { back } from "@/platform/back";

/**
 * Calls `onBack` when the back key is pressed while the page is in front. If `onBack` returns true, other handlers
 * and the default action of the key are skipped.
 */
export function useBackKey(onBack: () => boolean): void {
  const isInFront = useIsFocused();
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => (isInFront ? back.subscribe(() => latest.current()) : undefined), [isInFront]);
}
