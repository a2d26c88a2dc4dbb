/*
 * Presets a tiny, rounded `Badge` for a ready-made text, with the ground and text colours read
 * from the current theme.
 */
import { useKittenTheme } from "@/ui-mobile/theme";
import { Badge } from "./Badge";

export function DiscountBadge({ text }: { text: string }) {
  const colors = useKittenTheme();
  return (
    <Badge
      value={text}
      size="tiny"
      shape="rounded"
      category="label"
      bgColor={colors["color-discount-default"]}
      textColor={colors["text-discount-color"]}
    />
  );
}
