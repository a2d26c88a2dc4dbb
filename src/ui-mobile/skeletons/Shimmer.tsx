import { createContext, type ReactNode, useContext, useMemo } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { SweepingView } from "@/platform/sweep";
import { linearGradient } from "@/ui-mobile/theme";

const ColorContext = createContext<ViewStyle[]>([]);

interface ShimmerProps {
  colors: readonly [background: string, highlight: string];
  children: ReactNode;
}

/** Placeholder shapes with a light that keeps moving over them. Screen readers pass them by. */
export function Shimmer({ colors: [background, highlight], children }: ShimmerProps) {
  const paint = useMemo(
    () => [{ backgroundColor: background }, linearGradient("to right", [background, highlight, background])],
    [background, highlight],
  );
  return (
    <ColorContext value={paint}>
      <View aria-hidden pointerEvents="none" style={styles.clip}>
        {children}
      </View>
    </ColorContext>
  );
}

/** One grey shape. */
export function Shape({ style }: { style: ViewStyle }) {
  const [ground, light] = useContext(ColorContext);
  return (
    <View style={[styles.clip, ground, style]}>
      <SweepingView style={[StyleSheet.absoluteFill, light]} />
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
