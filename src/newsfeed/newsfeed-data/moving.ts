import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { isWebPlatformBasedApp } from "@/core/utils";
import type { NavigationChange } from "@/navigation";
import { NewsfeedStates } from "./constants";
import { type NewsfeedData, noBookmarks, noLikes, noPosts } from "./state";

type Screen = string | null;

/** Screens that the learner can open from a post. The list of posts is kept until the learner returns. */
const inPosts: readonly Screen[] = [screens.COURSE_DETAILS_LESSONS, screens.COURSE_DETAILS_SECTIONS];

const { NEWSFEED_POST_DETAILS, DISCUSSION, NEWSFEED_EMBED_PLAYER, NEWSFEED_ANSWER_EXPLANATION } = screens;
// On the web, these screens open above the list, and the same list is visible again when they close.
const overLists: readonly Screen[] = [
  NEWSFEED_POST_DETAILS,
  DISCUSSION,
  NEWSFEED_EMBED_PLAYER,
  NEWSFEED_ANSWER_EXPLANATION,
];

const keepsLists = (current: Screen, previous: Screen) =>
  inPosts.includes(current) ||
  (isWebPlatformBasedApp &&
    (overLists.includes(current) ||
      current === screens.DISCUSSION_DETAILS ||
      overLists.includes(previous) ||
      previous === screens.COURSE_DETAILS_SECTIONS));

const emptied: readonly Screen[] = [screens.NEWSFEED_BOOKMARKS, screens.COMMUNITY_BOOKMARKS];

function toPostId(given: unknown): string | number | null {
  return typeof given === "string" || typeof given === "number" ? given : null;
}

/**
 * Called when another screen opens. The lists of posts are emptied and loaded again, but some screens, such
 * as the course of a post, keep them.
 */
export function onNavigation(state: NewsfeedData, change: NavigationChange): Partial<NewsfeedData> {
  const { currentScreen, prevScreen, params = {} } = change;
  const currentPostId = toPostId(params.postId);
  const isExplained = [currentScreen, prevScreen].includes(NEWSFEED_ANSWER_EXPLANATION);
  const isSamePost = isExplained && currentPostId === state.currentPostId;
  return {
    currentPostId,
    currentContentTypeId: (params.currentContentTypeId as string | undefined) ?? null,
    newsfeedPromosPosts: null,
    newsfeedPostFetchStatus: fetchStatus.IDLE,
    error: null,
    ...(!isSamePost && !inPosts.includes(currentScreen) && { currentNewsfeedPost: null }),
    ...(!keepsLists(currentScreen, prevScreen) && {
      newsfeedLikes: noLikes,
      newsfeedAllPosts: noPosts,
      currentNewsfeedCategoryId: null,
      currentPostType: Number.parseInt(String(params.postType), 10) || null,
      newsfeedState: NewsfeedStates.FETCH_BOOKMARKS,
      fetchStatus: fetchStatus.IDLE,
      visit: state.visit + 1,
    }),
    ...(emptied.includes(currentScreen) && { newsfeedBookmarks: noBookmarks }),
  };
}
