import type { Action } from "@/core/store";

// biome-ignore lint/suspicious/noExplicitAny: events are made of whatever is there; what is missing has a value of its own
export type Known = any;

/** The state before the action, of which any part may be missing. */
export type Build = (action: Action & Record<string, Known>, state: Known) => Known;

export const segmentOf = ({ authenticationData }: Known): unknown => authenticationData?.segmentId;

/** The bundle around what the learner looks at. */
export const bundleOf = ({ courses }: Known): number =>
  courses?.currentBundleId || courses?.currentCourseAccessBundleId || 0;
