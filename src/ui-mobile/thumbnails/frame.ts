import { useWindowDimensions } from "react-native";
import { useTheme } from "@/ui-mobile/theme";

const ratios = { "1:1": 1, "4:3": 3 / 4, "16:9": 9 / 16 } as const;
export type Ratio = keyof typeof ratios;

export type RadiusName = "small" | "medium" | "large" | "circle" | "none";

/** Colours at the top and at the bottom. */
export type ColorPair = readonly [string, string];

/** Any ratio that is none of the three counts as that of a video. */
export const heightOf = (width: number, ratio: string) =>
  Math.round(width * (ratios[ratio as Ratio] ?? ratios["16:9"]));

/** In a low window a picture is cropped, and leaves the larger part to what it belongs to. */
export function usePictureHeight(width: number, ratio: string): number {
  const window = useWindowDimensions();
  return Math.min(heightOf(width, ratio), Math.round(window.height * 0.45));
}

export function useRadius(name: string): number {
  const { radii } = useTheme().theme;
  const named: Record<RadiusName, number> = {
    small: radii.smallComponent,
    medium: radii.mediumComponent,
    large: radii.largeComponent,
    circle: 50,
    none: 0,
  };
  return named[name as RadiusName] ?? 0;
}
