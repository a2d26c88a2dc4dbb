import { useWindowDimensions } from "react-native";
import { useTheme } from "@/ui-mobile/theme";

const ratios = { "1:1": 1, "4:3": 3 / 4, "16:9": 9 / 16 } as const;
export type Ratio = keyof typeof ratios;

export type RadiusName = "small" | "medium" | "large" | "circle" | "none";

/** The two colours of a gradient (top, bottom) or of a duotone picture (bright parts, dark parts). */
export type ColorPair = readonly [string, string];

/** Unknown ratios count as 16:9. */
export const heightOf = (width: number, ratio: string) =>
  Math.round(width * (ratios[ratio as Ratio] ?? ratios["16:9"]));

/** In a low window, the picture is cropped, so that more than half of the window's height is left for other content. */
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
