/*
 * Builds shadow styles from single values or from a `Depth` object, which is unpacked and passed
 * on to the same function. The platform decides which of the values end up in the style.
 */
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

/** The style of a shadow. iOS uses the offset, the opacity and the radius, and Android only the elevation. */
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
  // Without a colour, the key `shadowColor` is absent rather than undefined. An empty string
  // counts as no colour, too.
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
