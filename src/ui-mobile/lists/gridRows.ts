/** One item with its place in the whole list and the number of columns that it takes. */
export interface GridCell<Item> {
  item: Item;
  index: number;
  span: number;
}

export type GridRow<Item> = readonly GridCell<Item>[];

/** Fills rows of `columns` from left to right; an item that does not fit any more starts the next row. */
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
