import { createContext, type ReactNode, useContext, useMemo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SweepingView } from "@/platform/sweep";
import { linearGradient, useKittenTheme } from "@/ui-mobile/theme";

const ColorContext = createContext<ViewStyle[]>([]);

interface ShimmerProps {
  colors: readonly [background: string, highlight: string];
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Placeholder shapes with a moving highlight. They are hidden from screen readers. */
export function Shimmer({ colors: [background, highlight], children, style }: ShimmerProps) {
  // Some schools' backgrounds have the same colour as the shapes. This translucent layer keeps the shapes visible.
  const veil = useKittenTheme()["color-basic-transparent-200"];
  const paint = useMemo(
    () => [
      { backgroundColor: background },
      linearGradient("to right", [background, highlight, background]),
      { backgroundColor: veil },
    ],
    [background, highlight, veil],
  );
  return (
    <ColorContext value={paint}>
      <View aria-hidden pointerEvents="none" style={[styles.clip, style]}>
        {children}
      </View>
    </ColorContext>
  );
}

/** A placeholder shape. It must be inside a `Shimmer`, which provides the colours. */
export function Shape({ style }: { style: ViewStyle }) {
  const [ground, light, veil] = useContext(ColorContext);
  return (
    <View style={[styles.clip, ground, style]}>
      <SweepingView style={[StyleSheet.absoluteFill, light]} />
      <View style={[StyleSheet.absoluteFill, veil]} />
    </View>
  );
}

const styles = StyleSheet.create({ clip: { overflow: "hidden" } });
