import { type ReactNode, useContext } from "react";
import { Dimensions } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from "react-native-safe-area-context";

/** Without initial metrics, `SafeAreaProvider` renders nothing until it has measured the insets. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get("window") },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** Provides the safe area insets. Only the outermost `ScreenEdges` measures them. */
export function ScreenEdges({ children }: { children?: ReactNode }) {
  const isMeasured = useContext(SafeAreaInsetsContext) !== null;
  return isMeasured ? (
    children
  ) : (
    <SafeAreaProvider initialMetrics={firstMetrics}>{children}</SafeAreaProvider>
  );
}
