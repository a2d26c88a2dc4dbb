import type { ViewStyle } from "react-native";
import { elevationStyle } from "@/platform/elevation";
import { isIosDevice } from "./kitConstants";

export interface Depth {
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
  elevation: number;
  shadowColor?: string;
}

/** The platform's shadow: iOS draws it from offset, opacity and radius, Android from the elevation alone. */
export function generateBoxShadowStyle(
  width: number,
  height: number,
  shadowOpacity: number,
  shadowRadius: number,
  elevation: number,
  shadowColor?: string,
): ViewStyle {
  const shadow = isIosDevice
    ? { shadowOffset: { width, height }, shadowOpacity, shadowRadius }
    : elevationStyle(elevation);
  return shadowColor ? { ...shadow, shadowColor } : shadow;
}

export const generateBoxShadowStyleFromThemeObject = (depth: Depth): ViewStyle =>
  generateBoxShadowStyle(
    depth.shadowOffset.width,
    depth.shadowOffset.height,
    depth.shadowOpacity,
    depth.shadowRadius,
    depth.elevation,
    depth.shadowColor,
  );
