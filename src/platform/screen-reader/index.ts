/*
 * Mirrors the system's screen reader setting in React state: false until the first query resolves,
 * then updated by each change event until unmount.
 */
import { useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";
import type { UseScreenReader } from "./contract";

export const useScreenReader: UseScreenReader = () => {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setOn, () => undefined);
    const changes = AccessibilityInfo.addEventListener("screenReaderChanged", setOn);
    return () => changes.remove();
  }, []);
  return isOn;
};
