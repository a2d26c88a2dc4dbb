/**
 * A React key for what a row shows. Recycled rows and refreshed lists put other items in the same place, and a row's
 * state, such as a like or an open panel, must not pass to another item.
 */
export function contentKey<Item>(
  item: Item,
  index: number,
  keyExtractor?: (item: Item, index: number) => string,
): string | number {
  if (typeof item === "string" || typeof item === "number") return item;
  const id = (item as { id?: unknown } | null | undefined)?.id;
  if (typeof id === "string" || typeof id === "number") return id;
  return keyExtractor?.(item, index) ?? index;
}
