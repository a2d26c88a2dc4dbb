import { type StyleProp, View, type ViewStyle } from "react-native";

// The browser moves it without any script; these members are known to its view only.
const sweep = {
  animationKeyframes: [
    { from: { transform: [{ translateX: "-100%" }] }, to: { transform: [{ translateX: "100%" }] } },
  ],
  animationDuration: "1.4s",
  animationIterationCount: "infinite",
} as unknown as ViewStyle;

export const SweepingView = ({ style }: { style: StyleProp<ViewStyle> }) => <View style={[style, sweep]} />;
