import type { Segment, SegmentList } from "../models/segments";

/** The ids of the segments that contain the given segment, starting at the top level. */
export const ancestorsOf = (segment?: Segment): number[] => segment?.ancestry?.split("/").map(Number) ?? [];

export const topLevel = (order: readonly number[], list: SegmentList): number[] =>
  order.filter((id) => !list[id]?.ancestry);

/**
 * The ids of the segment `parentId` and of its siblings. Undefined if the school has removed the segment that
 * contains them.
 */
export function levelAbove(parentId: number, order: readonly number[], list: SegmentList) {
  const holder = ancestorsOf(list[parentId]).at(-1);
  return holder === undefined ? topLevel(order, list) : list[holder]?.subSegmentOrder;
}

/** The name of the learner's segment, and the names of the segments that contain it, for the greeting. */
export function placeOf(id: number, list: SegmentList) {
  const above = ancestorsOf(list[id]).flatMap((one) => list[one]?.name ?? []);
  return { currentSegment: list[id]?.name ?? "", ancestors: above.length ? ` (${above.join(" > ")})` : "" };
}
