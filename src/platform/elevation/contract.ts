import type { ViewStyle } from "react-native";

/** Returns the style that raises a surface by the given elevation, including its shadow. */
export type ElevationStyle = (elevation: number) => ViewStyle;
