/*
 * Loads the teachers of a course or bundle and keeps them in the store by product ID.
 * `reactShouldFetchAuthorBundleDetails` decides from the current screen, the product in view and
 * the entry already held whether `doFetchAuthors` is due. The reducer then replaces that product's
 * entry at each stage of the request, and converts the server's teachers with `toAuthor` on
 * success. `selectCurrentAuthorData` reads the entry back, and the reaction uses it for its next
 * decision.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { navigatorScreens, notifications } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, authourApiAtions as actions } from "../constants";
import type { AuthorsDetails, ProductAuthors } from "../models/extras";
import { isFetchDue } from "./freshness";
import { productInView } from "./productInView";
import { listOf, listStates } from "./productLists";

interface AuthorsData {
  /**
   * The key is a course ID or a bundle ID, although the actions call it `courseId` in both cases.
   */
  authorDetails: Record<number, ProductAuthors>;
}

/** A teacher as the school's server sends it. */
interface TeacherAnswer {
  id: number;
  name: string;
  profile_photo_file_name: string | null;
  bio?: string | null;
  fb_link: string | null;
  linkedin_link: string | null;
  twitter_link: string | null;
  mobile: string | null;
  /** JSON text with links to the teacher's profiles. */
  social_links?: string | null;
}

declare global {
  interface StoreStates {
    authorsBundle: AuthorsData;
  }
  interface StoreSelectors {
    selectAuthorsData: Record<number, ProductAuthors>;
    /** Authors of the product on the current screen. */
    selectCurrentAuthorData: ProductAuthors | null | undefined;
  }
  interface StoreActions {
    doFetchAuthors(courseId: number): Promise<void>;
  }
  interface StoreMessages {
    [actions.AUTHOR_API_REQUEST]: { courseId: number };
    [actions.AUTHOR_API_SUCCESS]: { courseId: number; response: TeacherAnswer[] };
    [actions.AUTHOR_API_FAILURE]: { courseId: number; error: RequestFailure };
  }
}

/**
 * Never throws, so one teacher with unreadable links doesn't spoil the whole list. For example,
 * '{"youtube_link":"a"}' gives "a" for `youtube` and empty texts for the other two.
 */
function readSocialLinks(text: unknown): { youtube: string; whatsapp: string; telegram: string } {
  let links: Record<string, string> = {};
  try {
    // Null becomes the text "null", which parses to null, so `?? {}` is needed before the
    // destructuring below. A missing value becomes "undefined", which isn't valid JSON and ends in
    // the catch block with `links` still empty.
    links = JSON.parse(String(text)) ?? {};
  } catch {
    KvoLogger.info("authorsBundle", "setAuthorsData", "author's social media links parsing failed");
  }
  const { youtube_link = "", whatsapp_link = "", telegram_link = "" } = links;
  return { youtube: youtube_link, whatsapp: whatsapp_link, telegram: telegram_link };
}

/**
 * A missing `bio` becomes an empty text, while the `fb`, `linkedIn`, `twitter` and `mobile` values
 * keep their null, so readers have to handle both forms.
 */
const toAuthor = (teacher: TeacherAnswer): AuthorsDetails => ({
  authorName: teacher.name,
  authorImage: teacher.profile_photo_file_name,
  authorId: teacher.id,
  bio: teacher.bio ?? "",
  fb: teacher.fb_link,
  linkedIn: teacher.linkedin_link,
  twitter: teacher.twitter_link,
  mobile: teacher.mobile,
  ...readSocialLinks(teacher.social_links),
});

const initial: AuthorsData = { authorDetails: {} };

function reducer(state: AuthorsData = initial, action: Action): AuthorsData {
  // Replaces the product's entry as a whole and keeps the entries of other products. Nothing of
  // the old entry is carried over, so each caller has to pass a complete one.
  const set = (courseId: number, authors: ProductAuthors) => ({
    authorDetails: { ...state.authorDetails, [courseId]: authors },
  });
  switch (action.type) {
    case actions.AUTHOR_API_REQUEST:
      return set(action.courseId, listStates.fetching);
    case actions.AUTHOR_API_SUCCESS:
      // `authorsData` comes after the spread so that it wins over a member of the same name in the
      // general list state.
      return set(action.courseId, { ...listStates.fetched(), authorsData: action.response.map(toAuthor) });
    case actions.AUTHOR_API_FAILURE:
      return set(action.courseId, listStates.failed(action.error));
    case notifications.USER_SIGNEDIN:
    case notifications.USER_SIGNEDOUT:
    case notifications.CLEAR_CACHE:
      // Drops the authors of all products, so that `selectCurrentAuthorData` finds no entry until
      // the next fetch.
      return initial;
    default:
      return state;
  }
}

const screens: string[] = [
  navigatorScreens.LESSON_PLAYER,
  navigatorScreens.COURSE_DETAILS,
  navigatorScreens.COURSE_DETAILS_SECTIONS,
  navigatorScreens.COURSE_DETAILS_LESSONS,
  navigatorScreens.NEWSFEED_EMBED_PLAYER,
];

export const authorsBundle = (): Bundle => ({
  name: "authorsBundle",
  getReducer: () => reducer,
  selectAuthorsData: (state) => state.authorsBundle.authorDetails,
  selectCurrentAuthorData: createSelector(
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectAuthorsData",
    (courseId, bundleId, all) => (courseId || bundleId ? all[courseId || bundleId] : null),
  ),

  // `listOf` supplies the general part of the request. The members after the spread take
  // precedence over its own, and put the product's ID into each action, because the reducer needs
  // it to find the entry.
  doFetchAuthors: (courseId) => (context) =>
    run(context, {
      ...listOf<TeacherAnswer>(context, API_URLS.AUTHOR_URL, courseId),
      start: { type: actions.AUTHOR_API_REQUEST, courseId },
      succeed: (response) => ({ type: actions.AUTHOR_API_SUCCESS, response, courseId }),
      fail: (error) => ({ type: actions.AUTHOR_API_FAILURE, courseId, error }),
    }),

  reactShouldFetchAuthorBundleDetails: createSelector(
    "selectCurrentBundleDetails",
    "selectCurrentCourseDetails",
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectCurrentAuthorData",
    "selectCanInternetFetchApiData",
    (bundle, course, bundleId, courseId, now, screen, held, isNetworkGood) => {
      if (!screens.includes(screen ?? "")) return undefined;
      const product = productInView({ bundle, course, bundleId, courseId });
      // Stops if no product is in view, or if the product has its authors switched off.
      if (!product?.details.isShowAuthorsEnabled) return undefined;
      // Only describes the action to run, by name and arguments; undefined means that there is
      // nothing to fetch.
      return isFetchDue(held, now, isNetworkGood)
        ? { actionCreator: "doFetchAuthors", args: [product.id] }
        : undefined;
    },
  ),
});
