/*
 * Decides which request a newsfeed screen needs next, from the screen, the loading step and the
 * fetch status. A reactor returns the name and arguments of an action creator, or undefined if
 * nothing is due. A navigation that reloads the lists sets the bookmarks step to IDLE; post types,
 * categories, posts and promos can follow, and the lists of screens decide which of them apply.
 * Starting a request changes the status, so the condition that led to it no longer holds and it
 * isn't repeated. A single post has its own fetch status beside this chain.
 */
import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";
import { BOOKMARK_TYPE_COMMUNITY, BOOKMARK_TYPE_POST, NewsfeedStates as steps } from "./constants";

const { IDLE, SUCCESS } = fetchStatus;
const {
  NEWSFEED,
  NEWSFEED_ANSWER_EXPLANATION,
  NEWSFEED_BOOKMARKS,
  NEWSFEED_CATEGORY,
  NEWSFEED_DETAILS,
  NEWSFEED_EMBED_PLAYER,
  NEWSFEED_LIKES,
  NEWSFEED_POST_DETAILS,
  NEWSFEED_POST_TYPES,
  NEWSFEED_POSTS,
  VIDEO_VIEW_ALL,
  COMMUNITY_BOOKMARKS,
} = screens;

type Screens = readonly (string | null)[];

// On the phone, the `feedsData` store bundle loads the posts of these two screens.
const elsewhere: Screens = isWebPlatformBasedApp ? [] : [NEWSFEED_BOOKMARKS, NEWSFEED_POST_DETAILS];
/**
 * Being listed here doesn't mean that bookmarks are requested. For screens such as
 * `NEWSFEED_CATEGORY` the action creator skips the request, but it must still run, because the
 * skip moves the state on to the post types step.
 */
const bookmarking: Screens = [
  ...(isWebPlatformBasedApp ? [NEWSFEED_BOOKMARKS] : []),
  NEWSFEED_CATEGORY,
  NEWSFEED_DETAILS,
  NEWSFEED,
  NEWSFEED_POST_TYPES,
  VIDEO_VIEW_ALL,
  NEWSFEED_LIKES,
  NEWSFEED_POST_DETAILS,
  NEWSFEED_POSTS,
  NEWSFEED_ANSWER_EXPLANATION,
  COMMUNITY_BOOKMARKS,
];
/**
 * Categories are loaded for these screens after the post types step has left the state at INITIAL.
 */
const categorised: Screens = [NEWSFEED_POST_TYPES, NEWSFEED_CATEGORY, VIDEO_VIEW_ALL, NEWSFEED_POSTS];
/**
 * Screens that request the post types. On others the step is passed with `isSkipped`, without a
 * request.
 */
const typed: Screens = [NEWSFEED_POST_TYPES, NEWSFEED_POSTS, NEWSFEED_CATEGORY, NEWSFEED, NEWSFEED_LIKES];
/**
 * The reactor for these screens accepts any step as long as the status is IDLE. It therefore has
 * to stay below the reactors for bookmarks, post types and categories, or the posts would be
 * requested before those steps.
 */
const listing: Screens = [NEWSFEED, NEWSFEED_POST_TYPES, NEWSFEED_LIKES];
const filtered: Screens = [
  VIDEO_VIEW_ALL,
  NEWSFEED_CATEGORY,
  NEWSFEED_POST_TYPES,
  NEWSFEED_LIKES,
  NEWSFEED_POSTS,
];
/**
 * These screens show one post. Their reactor looks at `newsfeedPostFetchStatus`, which a
 * navigation resets to IDLE, and needs a post id.
 */
const single: Screens = [
  NEWSFEED_DETAILS,
  NEWSFEED_POST_DETAILS,
  NEWSFEED_EMBED_PLAYER,
  NEWSFEED_ANSWER_EXPLANATION,
].filter((screen) => !elsewhere.includes(screen));

/**
 * Steps after which the posts are due: the categories have arrived, or the learner has changed a
 * filter. The reducer sets the status to IDLE along with a filter step, which starts the request.
 */
const filterSteps: readonly number[] = [
  steps.FETCH_CATEGORIES,
  steps.CHANGE_CATEGORY,
  steps.CHANGE_TAG,
  steps.CHANGE_POST_TYPE,
  steps.CHANGE_TAG_AND_CATEGORY,
];

/**
 * The switch is read at each call, not once on loading the module, so a replaced config takes
 * effect.
 */
const isOn = (which: Screens, screen: string | null) =>
  which.includes(screen) && isSwitchedOn(getCustomerConfig().is_newsfeed_migrated);

/**
 * Navigation data is not typed as text, so a value that isn't a string is left out of the request.
 */
const dateOf = (value: unknown) => (typeof value === "string" ? value : undefined);
/**
 * `as const` makes this a pair, so spreading it fills exactly the last two arguments, the start
 * and end date.
 */
const datesOf = ({ startDate, endDate }: StoreSelectors["selectNavigationData"]) =>
  [dateOf(startDate), dateOf(endDate)] as const;

/**
 * A screen loads its data in steps. Each reactor starts one step, and the result of this step triggers the reactor for
 * the next one.
 */
export const reactors = {
  // Must be listed before `reactShouldFetchNewsfeedPostDetails`. That reactor starts another loading step,
  // after which the bookmarks would never be fetched.
  reactShouldFetchNewsfeedBookmarks: createSelector(
    "selectNewsfeedNewFetchStatus",
    "selectNewsfeedState",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectCurrentNewsfeedPostId",
    (status, step, screen, isSignedIn, postId) => {
      // Success and skip both set the post types step, so the bookmarks are requested once per
      // loaded screen.
      if (!isOn(bookmarking, screen) || status !== IDLE || step !== steps.FETCH_BOOKMARKS) return undefined;
      const kind = screen === COMMUNITY_BOOKMARKS ? BOOKMARK_TYPE_COMMUNITY : BOOKMARK_TYPE_POST;
      return {
        actionCreator: "doFetchNewsfeedBookmarks",
        args: [isSignedIn, undefined, screen, postId, kind],
      };
    },
  ),
  reactShouldFetchNewsfeedPromosPosts: createSelector(
    "selectNewsfeedNewFetchStatus",
    "selectNavigationCurrentScreen",
    "selectNewsfeedState",
    "selectCurrentNewsfeedTagIds",
    "selectNewsfeedPostTypes",
    "selectNewsfeedPromosPosts",
    "selectUserSegmentId",
    "selectCurrentNewsfeedCategoryId",
    (status, screen, step, tags, types, promos, segment, category) => {
      // Promos wait for SUCCESS, unlike the other steps, because they come after the posts. Their
      // request sets another step, so its own SUCCESS doesn't start them again.
      if (!isOn([NEWSFEED], screen) || status !== SUCCESS || step !== steps.FETCH_ALL_POSTS) return undefined;
      // A skipped run still dispatches its actions and so reaches the closing promos step. Promos
      // that are already loaded are kept.
      const isSkipped = !isWebPlatformBasedApp || Boolean(promos);
      return {
        actionCreator: "doFetchAllPromosPosts",
        args: [category, step, undefined, tags, screen, isSkipped, types, segment],
      };
    },
  ),
  reactShouldFetchNewsfeedCategories: createSelector(
    "selectNavigationCurrentScreen",
    "selectNewsfeedNewFetchStatus",
    "selectNewsfeedState",
    "selectUserSegmentId",
    (screen, status, step, segment) =>
      isOn(categorised, screen) &&
      status === IDLE &&
      (step === steps.INITIAL || step === steps.FETCH_ALL_POSTS)
        ? { actionCreator: "doFetchAllCategories", args: [segment] }
        : undefined,
  ),
  reactShouldFetchNewsfeedPostTypes: createSelector(
    "selectNavigationCurrentScreen",
    "selectNewsfeedNewFetchStatus",
    "selectNewsfeedState",
    (screen, status, step) => {
      if (status !== IDLE || step !== steps.FETCH_POST_TYPES || !screen) return undefined;
      // On the phone, only the list of liked posts needs the post types, because it shows the name of each post's type.
      if (!isWebPlatformBasedApp && screen !== NEWSFEED_LIKES) return undefined;
      // `[screen]` makes the test of the screen always true, so only the config switch counts
      // here.
      return isOn([screen], screen)
        ? { actionCreator: "doFetchAllPostTypes", args: [!typed.includes(screen)] }
        : undefined;
    },
  ),
  reactShouldFetchNewsfeedPosts: createSelector(
    "selectNewsfeedNewFetchStatus",
    "selectNavigationCurrentScreen",
    "selectNewsfeedState",
    "selectCurrentNewsfeedTagIds",
    "selectCurrentPostType",
    "selectUserSegmentId",
    "selectCurrentNewsfeedCategoryId",
    "selectNavigationData",
    (status, screen, step, tags, type, segment, category, data) =>
      isWebPlatformBasedApp && isOn(listing, screen) && status === IDLE
        ? {
            actionCreator: "doFetchNewsfeedPosts",
            args: [category, step, undefined, tags, screen, type, segment, ...datesOf(data)],
          }
        : undefined,
  ),
  reactShouldFetchNewsfeedCategoryPosts: createSelector(
    "selectNewsfeedNewFetchStatus",
    "selectNavigationCurrentScreen",
    "selectNewsfeedState",
    "selectCurrentNewsfeedCategoryId",
    "selectCurrentNewsfeedTagIds",
    "selectCurrentPostType",
    "selectUserSegmentId",
    "selectNavigationData",
    (status, screen, step, category, tags, type, segment, data) => {
      // The screen with live videos loads neither post types nor categories, so its posts are fetched right after the
      // bookmarks.
      const isDue =
        filterSteps.includes(step) || (screen === VIDEO_VIEW_ALL && step === steps.FETCH_POST_TYPES);
      // A filter change is handled here on the phone too, whereas the reactor above for whole
      // lists runs only on the web.
      return isDue && status === IDLE && isOn(filtered, screen)
        ? {
            actionCreator: "doFetchNewsfeedPosts",
            args: [category, step, undefined, tags, undefined, type, segment, ...datesOf(data)],
          }
        : undefined;
    },
  ),
  reactShouldFetchNewsfeedPostDetails: createSelector(
    "selectNavigationCurrentScreen",
    "selectCurrentNewsfeedPostId",
    "selectNewsfeedPostFetchStatus",
    (screen, postId, status) =>
      isOn(single, screen) && status === IDLE && postId
        ? { actionCreator: "doFetchNewsfeedPost", args: [postId] }
        : undefined,
  ),
} satisfies Partial<Bundle>;
