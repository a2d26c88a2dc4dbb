import { useMemo } from "react";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { ColorPair } from "@/ui-mobile/thumbnails";

/** Background colours for a missing picture. By default, they are shades of the school's primary colour. */
export function usePictureGround(given?: ColorPair): ColorPair {
  const colors = useKittenTheme();
  return given ?? [colors["color-primary-100"], colors["color-primary-200"]];
}

/**
 * Background colours for missing pictures of posts, communities and categories. They are stronger than the
 * colours of `usePictureGround`. Memoised, because a new array would make the cards render again.
 */
export function useCoverGround(): ColorPair {
  const { "color-primary-200": from, "color-primary-400": to } = useKittenTheme();
  return useMemo(() => [from, to], [from, to]);
}
