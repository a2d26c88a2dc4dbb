import { navigatorScreens } from "@/core/constants";
import { RESOURCE_TYPE } from "./models";

/** Opening or leaving one of these screens marks the list of notifications as stale. */
export const refetchScreens: readonly (string | null)[] = [
  navigatorScreens.BATCH_DASHBOARD,
  navigatorScreens.BATCH_SCHEDULE,
  navigatorScreens.BATCH_CONTENT,
  navigatorScreens.BATCH_DISCUSSION_CIRCLE,
  navigatorScreens.BATCH_ABOUT,
  navigatorScreens.BATCH_ANNOUNCEMENT,
  navigatorScreens.BATCH_RATING_REVIEW,
  navigatorScreens.IN_APP_NOTIFICATIONS,
];
const batchScreens: readonly (string | null)[] = [
  ...refetchScreens.filter((screen) => screen !== navigatorScreens.IN_APP_NOTIFICATIONS),
  navigatorScreens.BATCH_MEMBERS,
  navigatorScreens.BATCH_LEADERBOARD,
];

export interface Subject {
  resourceType: number;
  resourceId?: number;
}

/** Whose notifications a screen shows: the school's or the batch's. Undefined until the batch has loaded. */
export function subjectOf(screen: string | null, batch: { courseId: number } | null): Subject | undefined {
  if (!batchScreens.includes(screen)) return { resourceType: RESOURCE_TYPE.GENERAL };
  return batch ? { resourceType: RESOURCE_TYPE.BATCH, resourceId: batch.courseId } : undefined;
}
