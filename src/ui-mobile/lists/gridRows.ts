/** An item with its index in the whole list and the number of columns that it spans. */
export interface GridCell<Item> {
  item: Item;
  index: number;
  span: number;
}

export type GridRow<Item> = readonly GridCell<Item>[];

/**
 * Fills rows of `columns` columns from left to right. An item that doesn't fit into the current row starts the next
 * row.
 */
export function toGridRows<Item>(
  items: readonly Item[],
  columns: number,
  spanOf: (item: Item, index: number) => number = () => 1,
): GridRow<Item>[] {
  const rows: GridCell<Item>[][] = [];
  let free = 0;
  items.forEach((item, index) => {
    const span = Math.max(1, Math.min(spanOf(item, index), columns));
    if (span > free) {
      rows.push([]);
      free = columns;
    }
    rows[rows.length - 1].push({ item, index, span });
    free -= span;
  });
  return rows;
}
