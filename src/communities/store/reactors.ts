/*
 * Decides from the current state which community data to fetch next. Each reactor returns an
 * action creator with its arguments, or undefined if nothing is needed. The start of a request
 * writes its key to `loads`, and the reactors compare that key with the one they need, so they
 * don't ask again while a request runs or after it has failed. The details come first, because the
 * requests for posts and products need the numeric id from them. If the reducer drops the list or
 * the details from `loads`, the matching reactor asks anew.
 */
import { fetchStatus, likeContentTypes, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";

/**
 * The details are fetched on each of these screens, so a link can lead directly to any of them.
 * The element type includes null, so `includes` also accepts a missing screen.
 */
const ofOne: readonly (string | null)[] = [
  screens.COMMUNITY_DASHBOARD,
  screens.COMMUNITY_POST_DETAILS,
  screens.COMMUNITY_MEMBERS,
];

/**
 * `Pick` ties each reactor to its type in `Bundle`, so a missing or misspelt one doesn't compile.
 */
type Reactors = Pick<
  Bundle,
  | "reactShouldFetchCommunities"
  | "reactShouldFetchCommunityDetails"
  | "reactShouldFetchCommunityContents"
  | "reactShouldFetchCommunityPostDetails"
  | "reactShouldFetchCommunityProductsList"
  | "reactShouldFetchLikedCommunityContents"
>;

/**
 * Each screen fetches its data once. After a failure, the data is only fetched again if the learner presses the retry
 * button or opens another screen that needs it.
 */
export const reactors: Reactors = {
  reactShouldFetchCommunities: createSelector(
    "selectNavigationCurrentScreen",
    "selectCommunityLoads",
    "selectUserSegmentId",
    (screen, { list }, segmentId) =>
      screen === screens.COMMUNITIES && list?.of !== (segmentId ?? 0)
        ? { actionCreator: "doFetchCommunities", args: [segmentId] }
        : undefined,
  ),
  reactShouldFetchCommunityDetails: createSelector(
    "selectNavigationCurrentScreen",
    "selectCurrentCommunityId",
    "selectCurrentCommunityDetails",
    "selectCommunityLoads",
    (screen, slug, held, { details }) =>
      ofOne.includes(screen) && slug && (!details || (held?.slug !== slug && details.of !== slug))
        ? { actionCreator: "doFetchCommunityDetails", args: [slug] }
        : undefined,
  ),
  reactShouldFetchCommunityContents: createSelector(
    "selectNavigationCurrentScreen",
    "selectCurrentCommunityDetails",
    "selectCurrentCommunityContents",
    "selectCommunityLoads",
    (screen, held, { pageNumber }, { contents }) =>
      screen === screens.COMMUNITY_DASHBOARD && held && !pageNumber && contents?.of !== `${held.id}/1`
        ? { actionCreator: "doFetchCommunityContent", args: [held.id, 1] }
        : undefined,
  ),
  reactShouldFetchCommunityPostDetails: createSelector(
    "selectNavigationCurrentScreen",
    "selectCurrentCommunityDetails",
    "selectCurrentCommunityPostId",
    "selectCurrentCommunityPost",
    "selectCommunityLoads",
    (screen, held, postId, post, loads) =>
      screen === screens.COMMUNITY_POST_DETAILS && held && postId && !post && loads.post?.of !== postId
        ? { actionCreator: "doFetchCommunityPostDetails", args: [held.id, postId] }
        : undefined,
  ),
  reactShouldFetchCommunityProductsList: createSelector(
    "selectNavigationCurrentScreen",
    "selectCurrentCommunityDetails",
    "selectCommunityLoads",
    (screen, held, { products }) =>
      screen === screens.COMMUNITY_DASHBOARD && held && products?.of !== held.id
        ? { actionCreator: "doFetchCommunityProductsList", args: [held.id] }
        : undefined,
  ),
  reactShouldFetchLikedCommunityContents: createSelector(
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectCurrentCommunityContents",
    "selectLikedContentsMap",
    "selectUserLikesFetchStatus",
    (screen, isSignedIn, { contentList }, likes, status) => {
      if (screen !== screens.COMMUNITY_DASHBOARD || !isSignedIn) return undefined;
      // After a failure the posts' likes are still unknown, so without this check the request
      // would be repeated endlessly.
      if (status === fetchStatus.IN_PROGRESS || status === fetchStatus.FAILED) return undefined;
      // Before any likes of communities are stored, all posts count as unknown.
      const known = likes[likeContentTypes.COMMUNITY] ?? {};
      // The comparison with undefined lets a stored 0 or false count as known. With posts 4, 5 and
      // 6 and entries for 4 and 6, only 5 is requested.
      const unknown = contentList.map(({ id }) => id).filter((id) => known[id] === undefined);
      return unknown.length
        ? { actionCreator: "doFetchLikedContents", args: [unknown, likeContentTypes.COMMUNITY] }
        : undefined;
    },
  ),
};
