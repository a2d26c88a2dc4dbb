/** Items with the same value in a property, for example `{ topic: "Biology", data: [items] }`. */
export interface CollectionSection<Item = unknown> {
  /** A single element with all items, because the section list renders each section as one row. */
  data: readonly [readonly Item[]];
  [property: string]: unknown;
}

export interface Grouping {
  sectionKey?: string;
  sectionFilterKey?: string;
  sectionFilterValue?: unknown;
}

const valueIn = (item: unknown, property: string) =>
  (item as Record<string, unknown> | null | undefined)?.[property];

function groupBy<Item>(items: readonly Item[], property: string): Map<unknown, Item[]> {
  const groups = new Map<unknown, Item[]>();
  for (const item of items) {
    const value = valueIn(item, property);
    const group = groups.get(value);
    if (group) group.push(item);
    else groups.set(value, [item]);
  }
  return groups;
}

const sectionOf = <Item>(property: string, value: unknown, items: Item[]): CollectionSection<Item> => ({
  [property]: value,
  data: [items],
});

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== "";

/**
 * Groups items by `sectionKey`, in the order in which its values first occur. If the caller passes `sectionFilterKey`
 * and `sectionFilterValue` in place of `sectionKey`, this returns one group with the matching items. It returns no
 * groups if the caller passes both the key and the filter, or neither of them.
 */
export function toSections<Item>(items: readonly Item[], grouping: Grouping): CollectionSection<Item>[] {
  const { sectionKey, sectionFilterKey, sectionFilterValue } = grouping;
  const hasFilter = Boolean(sectionFilterKey) && isGiven(sectionFilterValue);
  if (sectionKey && !sectionFilterKey && !isGiven(sectionFilterValue))
    return [...groupBy(items, sectionKey)].map(([value, group]) => sectionOf(sectionKey, value, group));
  if (sectionKey || !sectionFilterKey || !hasFilter) return [];
  const wanted = items.filter((item) => valueIn(item, sectionFilterKey) === sectionFilterValue);
  return wanted.length > 0 ? [sectionOf(sectionFilterKey, sectionFilterValue, wanted)] : [];
}
