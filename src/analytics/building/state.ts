import type { Action, ActionType } from "@/core/store";
import type { AnalyticsEvent } from "../events/record";

/** The state before the action. Features whose code hasn't loaded yet have no state. */
export type Before = Partial<StoreStates>;

/**
 * A function that creates the analytics events for an action. `Brought` is the part of the action that the function
 * needs.
 */
export type Build<Brought = unknown> = (
  brought: Brought,
  state: Before,
) => AnalyticsEvent | AnalyticsEvent[] | undefined;

export type Builds<Type extends ActionType = ActionType> = { readonly [One in Type]?: Build<Action<One>> };

export const segmentOf = ({ authenticationData }: Before) => authenticationData?.segmentId;

/** The id of the bundle that contains the open product. */
export const bundleOf = ({ courses }: Before): number =>
  courses?.currentBundleId || courses?.currentCourseAccessBundleId || 0;
