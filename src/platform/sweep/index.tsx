import type { StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";

const sweep = {
  animationName: {
    from: { transform: [{ translateX: "-100%" }] },
    to: { transform: [{ translateX: "100%" }] },
  },
  animationDuration: "1.4s",
  animationIterationCount: "infinite",
} as const;

/** A view that keeps moving across its parent from left to right. */
export const SweepingView = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <Animated.View style={[style, sweep]} />
);
