import type { Bundle } from "@/core/store";

declare global {
  interface StoreStates {
    courses: Record<string, unknown>;
  }
  interface StoreSelectors {
    /** The bundle or batch that the learner looks at. */
    selectCurrentBundleDetails: { courseId: number } | null;
    selectCurrentBundleId: number;
  }
}

const nothing = {};

/** Products in detail, and the learner's access to them. */
export const coursesBundle = (): Bundle => ({
  name: "courses",
  getReducer:
    () =>
    (state = nothing) =>
      state,
  selectCurrentBundleDetails: () => null,
  selectCurrentBundleId: () => 0,
});
