/**
 * Returns a React key for the item that a row shows. When a list recycles its rows or is refreshed, the same row can
 * show another item. The new key then resets the row's state, such as a like or an open panel.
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
