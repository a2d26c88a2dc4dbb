import { useKittenTheme } from "@/ui-mobile/theme";
import type { ColorPair } from "@/ui-mobile/thumbnails";

/** What stands behind the title where a picture is missing: the caller's colours, else light ones of the school. */
export function usePictureGround(given?: ColorPair): ColorPair {
  const colors = useKittenTheme();
  return given ?? [colors["color-primary-100"], colors["color-primary-200"]];
}
