import { type ReactNode, useContext } from "react";
import { Dimensions } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from "react-native-safe-area-context";

/** Without edges to begin with, nothing would be drawn until they have been measured. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get("window") },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Tells everything in it what the system's bars take of the screen. Only the outermost measures. */
export function ScreenEdges({ children }: { children?: ReactNode }) {
  const isMeasured = useContext(SafeAreaInsetsContext) !== null;
  return isMeasured ? (
    children
  ) : (
    <SafeAreaProvider initialMetrics={firstMetrics}>{children}</SafeAreaProvider>
  );
}
