import { notifications } from "@/core/constants";
import { type Bundle, stateBundle } from "@/core/store";
import type { Segment } from "../models/segments";

interface SegmentsData {
  segmentList: Record<number, Segment>;
  currentSegmentPath: string;
  visitorSegmentId?: number | null;
}

declare global {
  interface StoreStates {
    segmentData: SegmentsData;
  }
  interface StoreSelectors {
    selectSegmentList: Record<number, Segment>;
    /** The segment that a visitor picked. */
    selectVisitorSegmentId: number | null;
    selectCurrentSegmentPath: string;
  }
  interface StoreActions {
    doRemoveLocalSegment(): void;
  }
}

const initial: SegmentsData = { segmentList: {}, currentSegmentPath: "" };

/** What the learner came to learn. */
export const segmentBundle: Bundle = {
  ...stateBundle("segmentData", initial),
  selectSegmentList: (state) => state.segmentData.segmentList,
  selectVisitorSegmentId: (state) => state.segmentData.visitorSegmentId ?? null,
  selectCurrentSegmentPath: (state) => state.segmentData.currentSegmentPath,
  doRemoveLocalSegment:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: notifications.REMOVE_LOCAL_SEGMENT }),
};
