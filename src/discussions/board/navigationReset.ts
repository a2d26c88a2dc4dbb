import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { DiscussionTypes, flatListLoadType } from "@/core/enums";
import type { NavigationChange, SomeParams } from "@/navigation";
import type { AllDiscussiondata } from "./state";

const batchPages: unknown[] = [
  screens.LESSON_PLAYER,
  screens.BATCH_DASHBOARD,
  screens.BATCH_SCHEDULE,
  screens.BATCH_CONTENT,
  screens.BATCH_RATING_REVIEW,
  screens.BATCH_ANNOUNCEMENT,
  screens.BATCH_ABOUT,
  screens.BATCH_MEMBERS,
  screens.BATCH_LEADERBOARD,
];

/**
 * Whether the questions must be fetched again after this navigation. If the learner opens a question from the list and
 * goes back, the loaded list is kept.
 */
function isReadAnew({ currentScreen: next, prevScreen: last, isForwardNavigation }: NavigationChange) {
  if (!isForwardNavigation && (last === screens.LESSON_PLAYER || last === screens.COURSE_DETAILS))
    return true;
  if (last === screens.DISCUSSION && next !== screens.DISCUSSION_DETAILS) return true;
  if (next === screens.DISCUSSION && last !== screens.DISCUSSION_DETAILS) return true;
  if (next === screens.COMMUNITY_POST_DETAILS) return true;
  return next === screens.BATCH_DISCUSSION_CIRCLE && batchPages.includes(last);
}

/** Resets the state for a new screen, whose route parameters name the course, post or question to show. */
export function resetDiscussionData(
  state: AllDiscussiondata,
  change: NavigationChange,
): Partial<AllDiscussiondata> {
  const params = change.params ?? {};
  const idOf = (name: keyof SomeParams) => Number(params[name]) || 0;
  const textOf = (name: keyof SomeParams) => {
    const value = params[name];
    return typeof value === "string" ? value : null;
  };
  const postId = idOf("postId");
  const discussionBoardId = idOf("discussionId");
  const isNewThread =
    change.currentScreen === screens.DISCUSSION_DETAILS &&
    !state.discussionData?.discussionDetails[discussionBoardId];
  return {
    postId,
    postSeo: textOf("postSeo"),
    postLink: textOf("postLink"),
    discussionType: postId ? DiscussionTypes.POST_DISCUSSION : DiscussionTypes.COURSE_DISCUSSION,
    courseId: idOf("courseId"),
    bundleId: idOf("bundleId"),
    discussionBoardId,
    loadingType: flatListLoadType.NO_LOAD,
    error: null,
    fetchStatus: isNewThread || isReadAnew(change) ? fetchStatus.IDLE : state.fetchStatus,
  };
}
