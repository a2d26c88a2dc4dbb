import type { Action } from "@/core/store";
import type { AnalyticsEvent } from "../events/record";

/** The state before the action. Rooms whose code is still to come have none. */
export type Before = Partial<StoreStates>;

export type Build = (action: Action, state: Before) => AnalyticsEvent | AnalyticsEvent[] | undefined;

export const segmentOf = ({ authenticationData }: Before) => authenticationData?.segmentId;

/** The bundle around what the learner looks at. */
export const bundleOf = ({ courses }: Before): number =>
  courses?.currentBundleId || courses?.currentCourseAccessBundleId || 0;
