import type { ViewStyle } from "react-native";

/** The style that lifts a surface this far above its ground and draws its shadow. */
export type ElevationStyle = (elevation: number) => ViewStyle;
