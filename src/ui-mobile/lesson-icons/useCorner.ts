/*
 * Turns a tile's shape into a border radius; only the radius of rounded tiles depends on the
 * theme.
 */
import { categoryThumbnail } from "@/ui-mobile/sizes";
import { useTheme } from "@/ui-mobile/theme";

export type TileShape = "Circle" | "Rounded" | "Square";

/** The border radius of a tile. */
export function useCorner(shape: TileShape = "Rounded") {
  const { radii } = useTheme().theme;
  return {
    Circle: categoryThumbnail.BORDER_RADIUS_CIRCLE,
    Rounded: radii.mediumComponent,
    Square: 0,
  }[shape];
}
