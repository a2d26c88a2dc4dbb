import { contrast } from "@/ui-mobile/theme";

/** The lowest contrast at which a simple icon can be recognised. */
const VISIBLE = 3;

/**
 * Returns `color` if an icon in this colour is visible on all backgrounds. If it isn't, compares `color` and `others`,
 * and returns the colour that has the most contrast with the backgrounds.
 */
export function pickVisibleColor(
  grounds: readonly string[],
  color: string,
  others: readonly string[],
): string {
  const visibility = (candidate: string) => Math.min(...grounds.map((ground) => contrast(candidate, ground)));
  if (visibility(color) >= VISIBLE) return color;
  return others.reduce((best, other) => (visibility(other) > visibility(best) ? other : best), color);
}
