import type { ViewStyle } from "react-native";

/** A background that runs from colour to colour. Phones and browsers know the property by different names. */
export function linearGradient(direction: string, colors: readonly string[]): ViewStyle {
  const gradient = `linear-gradient(${[direction, ...colors].join(", ")})`;
  return { experimental_backgroundImage: gradient, backgroundImage: gradient } as ViewStyle;
}
