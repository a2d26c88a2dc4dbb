import { contrast } from "@/ui-mobile/theme";

/** The least contrast at which a simple sign is recognised. */
const VISIBLE = 3;

/** `color` where a sign in it is seen on all the grounds, else the most visible of the others. */
export function visibleOn(grounds: readonly string[], color: string, others: readonly string[]): string {
  const visibility = (candidate: string) => Math.min(...grounds.map((ground) => contrast(candidate, ground)));
  if (visibility(color) >= VISIBLE) return color;
  return others.reduce((best, other) => (visibility(other) > visibility(best) ? other : best), color);
}
