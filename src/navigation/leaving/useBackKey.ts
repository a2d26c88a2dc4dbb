import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { back } from "@/platform/back";

/**
 * Handles the back key while the page is in front. Pages below it don't receive the key. Return true to
 * consume the press.
 */
export function useBackKey(onBack: () => boolean): void {
  const isInFront = useIsFocused();
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => (isInFront ? back.subscribe(() => latest.current()) : undefined), [isInFront]);
}
