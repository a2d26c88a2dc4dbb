import { type StyleProp, View, type ViewStyle } from "react-native";

// The browser runs this animation without JavaScript. Only React Native Web has these style properties.
const sweep = {
  animationKeyframes: [
    { from: { transform: [{ translateX: "-100%" }] }, to: { transform: [{ translateX: "100%" }] } },
  ],
  animationDuration: "1.4s",
  animationIterationCount: "infinite",
} as unknown as ViewStyle;

export const SweepingView = ({ style }: { style: StyleProp<ViewStyle> }) => <View style={[style, sweep]} />;
