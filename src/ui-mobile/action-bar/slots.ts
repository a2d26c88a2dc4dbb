/** Window widths at which layouts change. */
export const breakPoint = Object.freeze({
  MEDIUM_PHONE: 380,
  LARGE_PHONE: 411,
  TABLET: 768,
  LARGE_TABLET: 1024,
} as const);

/** Maximum number of actions side by side in a menu. */
export const menuItemCount = Object.freeze({ MOBILE: 3, TABLET: 4, LARGE_TABLET: 5 } as const);

/** Number of slots for actions side by side. Small phones and the widest windows have the fewest slots. */
export function slotsFor(windowWidth: number): number {
  if (windowWidth < breakPoint.LARGE_PHONE || windowWidth >= breakPoint.LARGE_TABLET)
    return menuItemCount.MOBILE;
  return windowWidth < breakPoint.TABLET ? menuItemCount.TABLET : menuItemCount.LARGE_TABLET;
}

/**
 * Splits the actions between the row and the overflow menu. The button that opens the overflow menu takes a slot, too.
 */
export function foldInto<Entry>(slots: number, list: readonly Entry[]) {
  if (list.length <= slots) return { shown: list, folded: [] };
  return { shown: list.slice(0, slots - 1), folded: list.slice(slots - 1) };
}
