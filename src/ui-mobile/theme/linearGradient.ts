import type { ViewStyle } from "react-native";

/** A gradient as a background. Phones and browsers use different names for this property. */
export function linearGradient(direction: string, colors: readonly string[]): ViewStyle {
  const gradient = `linear-gradient(${[direction, ...colors].join(", ")})`;
  return { experimental_backgroundImage: gradient, backgroundImage: gradient } as ViewStyle;
}
