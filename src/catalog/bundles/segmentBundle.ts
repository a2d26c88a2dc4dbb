import { notifications } from "@/core/constants";
import { type Bundle, stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    segmentData: Record<string, unknown>;
  }
  interface StoreSelectors {
    /** The segment that a visitor picked. */
    selectVisitorSegmentId: number | null;
    selectCurrentSegmentPath: string;
  }
  interface StoreActions {
    doRemoveLocalSegment(): void;
  }
}

/** What the learner came to learn. */
export const segmentBundle: Bundle = {
  ...stateBundle("segmentData", {}),
  selectVisitorSegmentId: (state) => (state.segmentData.visitorSegmentId as number | undefined) ?? null,
  selectCurrentSegmentPath: (state) => (state.segmentData.currentSegmentPath as string | undefined) ?? "",
  doRemoveLocalSegment:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: notifications.REMOVE_LOCAL_SEGMENT }),
};
