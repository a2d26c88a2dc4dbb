import { navigatorScreens } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, authourApiAtions as actions } from "../constants";
import type { AuthorsDetails, ProductAuthors } from "../models/extras";
import { isFetchDue } from "./freshness";
import { productInView } from "./productInView";
import { productLists } from "./productLists";

declare global {
  interface StoreStates {
    authorsBundle: { authorDetails: Record<number, ProductAuthors> };
  }
  interface StoreSelectors {
    selectAuthorsData: Record<number, ProductAuthors>;
    /** Of the product in view. */
    selectCurrentAuthorData: ProductAuthors | null | undefined;
  }
  interface StoreActions {
    doFetchAuthors(courseId: number): Promise<void>;
  }
}

interface AuthorsData {
  authorDetails: Record<number, ProductAuthors>;
}

function readSocialLinks(text: unknown): { youtube: string; whatsapp: string; telegram: string } {
  let links: Record<string, string> = {};
  try {
    links = JSON.parse(String(text)) ?? {};
  } catch {
    KvoLogger.info("authorsBundle", "setAuthorsData", "author's social media links parsing failed");
  }
  const { youtube_link = "", whatsapp_link = "", telegram_link = "" } = links;
  return { youtube: youtube_link, whatsapp: whatsapp_link, telegram: telegram_link };
}

const toAuthor = (teacher: Action["response"]): AuthorsDetails => ({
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

const lists = productLists<ProductAuthors>({
  url: API_URLS.AUTHOR_URL,
  types: [actions.AUTHOR_API_REQUEST, actions.AUTHOR_API_SUCCESS, actions.AUTHOR_API_FAILURE],
  read: (teachers) => ({ authorsData: teachers.map(toAuthor) }),
});

function reducer(state: AuthorsData = initial, action: Action): AuthorsData {
  const authorDetails = lists.reduce(state.authorDetails, action);
  return authorDetails === state.authorDetails ? state : { authorDetails };
}

const screens: string[] = [
  navigatorScreens.LESSON_PLAYER,
  navigatorScreens.COURSE_DETAILS,
  navigatorScreens.COURSE_DETAILS_SECTIONS,
  navigatorScreens.COURSE_DETAILS_LESSONS,
  navigatorScreens.NEWSFEED_EMBED_PLAYER,
];

/** Authors of products. */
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

  doFetchAuthors: lists.fetch,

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
      if (!product?.details.isShowAuthorsEnabled) return undefined;
      return isFetchDue(held, now, isNetworkGood)
        ? { actionCreator: "doFetchAuthors", args: [product.id] }
        : undefined;
    },
  ),
});
