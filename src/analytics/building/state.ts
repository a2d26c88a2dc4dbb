import type { Action, ActionType } from "@/core/store";
import type { AnalyticsEvent } from "../events/record";

/** The state before the action. Rooms whose code is still to come have none. */
export type Before = Partial<StoreStates>;

/** Makes the events of an action, by the members that it reads. */
export type Build<Brought = unknown> = (
  brought: Brought,
  state: Before,
) => AnalyticsEvent | AnalyticsEvent[] | undefined;

/** What is told of which action. */
export type Builds<Type extends ActionType = ActionType> = { readonly [One in Type]?: Build<Action<One>> };

export const segmentOf = ({ authenticationData }: Before) => authenticationData?.segmentId;

/** The bundle around what the learner looks at. */
export const bundleOf = ({ courses }: Before): number =>
  courses?.currentBundleId || courses?.currentCourseAccessBundleId || 0;
