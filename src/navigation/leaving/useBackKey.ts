import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { back } from "@/platform/back";

/** The back key for a page while it is in front; the pages beneath keep out of it. True consumes the press. */
export function useBackKey(onBack: () => boolean): void {
  const isInFront = useIsFocused();
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => (isInFront ? back.subscribe(() => latest.current()) : undefined), [isInFront]);
}
