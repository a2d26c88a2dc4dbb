import { useLayoutEffect } from "react";
import type { UseRowOrder } from "./contract";

/** The index of each row that is already at its right place in the DOM. */
const placed = new WeakMap<Element, number>();

function place(row: Element, index: number): void {
  const list = row.parentElement as Element;
  const rows = [...list.children];
  const own = rows.indexOf(row);
  const last = rows.findLastIndex((other) => (placed.get(other) ?? index) < index);
  const next = rows.findIndex((other) => (placed.get(other) ?? index) > index);
  if (last > own || (next >= 0 && next < own)) {
    // Where browsers support `moveBefore`, a moved row keeps its focus, and its videos continue to play.
    const move = list.moveBefore ?? list.insertBefore;
    move.call(list, row, rows[next] ?? null);
  }
  placed.set(row, index);
}

export const useRowOrder: UseRowOrder = (row, index) =>
  useLayoutEffect(() => {
    const element = row.current as unknown as Element;
    place(element, index);
    // React runs the cleanups of all changed rows before their effects. So `place` compares each row only with
    // rows that are already in the right order.
    return () => void placed.delete(element);
  }, [row, index]);
