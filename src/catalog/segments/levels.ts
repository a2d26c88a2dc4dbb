import type { Segment, SegmentList } from "../models/segments";

/** From the top down. */
export const ancestorsOf = (segment?: Segment): number[] => segment?.ancestry?.split("/").map(Number) ?? [];

export const topLevel = (order: readonly number[], list: SegmentList): number[] =>
  order.filter((id) => !list[id]?.ancestry);

/** The segment above a level with what lies beside it. Nothing when the school has given up what holds it. */
export function levelAbove(parentId: number, order: readonly number[], list: SegmentList) {
  const holder = ancestorsOf(list[parentId]).at(-1);
  return holder === undefined ? topLevel(order, list) : list[holder]?.subSegmentOrder;
}

/** Where the learner is, with the names above it, as the greeting puts them. */
export function placeOf(id: number, list: SegmentList) {
  const above = ancestorsOf(list[id]).flatMap((one) => list[one]?.name ?? []);
  return { currentSegment: list[id]?.name ?? "", ancestors: above.length ? ` (${above.join(" > ")})` : "" };
}
