import { useMemo } from "react";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { ColorPair } from "@/ui-mobile/thumbnails";

/** What stands behind the title where a picture is missing: the caller's colours, else light ones of the school. */
export function usePictureGround(given?: ColorPair): ColorPair {
  const colors = useKittenTheme();
  return given ?? [colors["color-primary-100"], colors["color-primary-200"]];
}

/** The stronger ground of posts and communities. It stays the same pair, so that it draws no card again. */
export function useCoverGround(): ColorPair {
  const { "color-primary-200": from, "color-primary-400": to } = useKittenTheme();
  return useMemo(() => [from, to], [from, to]);
}
