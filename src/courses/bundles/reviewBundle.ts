/*
 * Loads, adds, edits and deletes reviews, and keeps them in one record per product id. Two
 * reactors request the first page, one for the product in view and one for the school, when
 * `isFetchDue` finds the held record missing or old. The requests share the messages from `about`,
 * and the reducer leaves the changes to the records to `reduceReviews`. The start message has to
 * come before a first page's success, because it creates the record without which `reduceReviews`
 * ignores that page.
 */
import { deleteOnce, lookUp, type RequestFailure, run, send, sendOnce, wordsOf } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { navigatorScreens, notifications } from "@/core/constants";
import { noteAt } from "@/core/storage";
import { type Action, type ActionContext, type Bundle, createSelector, type Sent } from "@/core/store";
import { API_URLS, reviewApiAtions as actions, reviewsRecordsPerPage } from "../constants";
import type { ReviewDraft, SetReviewDetails } from "../models/reviews";
import { isFetchDue } from "./freshness";
import { productInView } from "./productInView";
import { reduceReviews } from "./reviews";

interface ReviewsData {
  /**
   * Keyed by course or bundle id, with 0 for the school. When a first page arrives, its product
   * becomes the only entry, because `reduceReviews` builds a new map at that point.
   */
  reviewDetails: Record<number, SetReviewDetails>;
}

declare global {
  interface StoreStates {
    reviewBundle: ReviewsData;
  }
  interface StoreSelectors {
    selectReviewData: Record<number, SetReviewDetails>;
    /** Reviews of the product in view. */
    selectCurrentReviewData: SetReviewDetails | null;
    /**
     * Undefined until reviews of the school are first requested, which `isFetchDue` takes as a
     * reason to fetch.
     */
    selectSchoolReviewData: SetReviewDetails | undefined;
  }
  interface StoreActions {
    /** `courseId` 0 stands for the school. */
    doFetchReviews(
      courseId: number,
      page: number,
      pageSize: number,
      userName: string | null,
      userId: number,
      userProfilePhoto?: string | null,
      sendsUserId?: boolean,
    ): Promise<void>;
    doFetchMoreReviews(courseId: number, page: number, pageSize: number, userId?: number): Promise<void>;
    doAddReviews(review: ReviewDraft): Sent;
    doUpdateReviews(review: ReviewDraft & { reviewId: number }): Sent;
    doDeleteReview(review: Omit<ReviewDraft, "userName"> & { reviewId: number }): Sent;
  }
}

const initial: ReviewsData = { reviewDetails: {} };
const {
  COURSE_DETAILS,
  LESSON_PLAYER,
  SCHOOL_REVIEW,
  COURSE_REVIEW,
  ADD_REVIEW,
  BATCH_RATING_REVIEW,
  BATCH_ABOUT,
} = navigatorScreens;
/** Whenever one of these screens is opened, the reviews are fetched again. */
const startingScreens: string[] = [COURSE_DETAILS, LESSON_PLAYER, SCHOOL_REVIEW];
/**
 * Screens on which a product's reviews are loaded. `SCHOOL_REVIEW` is absent because it has its
 * own reactor.
 */
const screens: string[] = [
  LESSON_PLAYER,
  COURSE_DETAILS,
  COURSE_REVIEW,
  ADD_REVIEW,
  BATCH_RATING_REVIEW,
  BATCH_ABOUT,
];

function reducer(state: ReviewsData = initial, action: Action): ReviewsData {
  const isStart =
    action.type === notifications.NAVIGATION_CHANGED && startingScreens.includes(action.currentScreen);
  // Dropping the records makes `isFetchDue` return true for the opened screen, whatever the age of
  // the earlier data.
  if (isStart || action.type === notifications.CLEAR_CACHE) return initial;
  const reviewDetails = reduceReviews(state.reviewDetails, action);
  // Keeps the same state object when `reduceReviews` changed nothing, so unrelated actions do not
  // look like a change of the reviews.
  return reviewDetails === state.reviewDetails ? state : { reviewDetails };
}

/**
 * A function, so that the configuration is read when a request is built and not when the module
 * loads.
 */
const school_id = () => getCustomerConfig().SCHOOL_ID;

/** The common part of all requests about a product's reviews. */
const about = (courseId: number) => ({
  start: { type: actions.REVIEW_API_REQUEST, courseId },
  place: courseId,
  // The reviews already held survive a failure: `reduceReviews` only sets the status and the error
  // on the record.
  fail: (error: RequestFailure) => ({ type: actions.REVIEW_API_FAILURE, courseId, error }),
});

interface OwnReview {
  id: number;
  comment?: string | null;
}

/** Adds a review. If the response is lost, a retry first checks whether the server has already stored the review. */
const addOnce = (
  context: ActionContext,
  body: { course_id: number; comment: string; rating: string | number },
) =>
  sendOnce<OwnReview>({
    note: noteAt(`reviewBundle:sent:${body.course_id}`),
    post: () => context.httpApi.post(API_URLS.REVIEW_URL, body),
    // Looks for the learner's own review on the server. One record per page is enough, because
    // only `my_review` is read from the answer.
    find: async (_, timeout) => {
      const query = {
        course_id: body.course_id,
        page_number: 1,
        per_page: 1,
        school_id: school_id(),
        user_id: context.store.selectSharedUserId(),
        forceRefresh: true,
      };
      const url = API_URLS.REVIEW_URL;
      const { my_review: own } = await lookUp<{ my_review?: OwnReview | null }>(context, url, query, timeout);
      // The comment decides whether this is the review being sent. An own review with other words
      // gives undefined, meaning that this one was not found.
      return own && wordsOf(own.comment) === wordsOf(body.comment) ? own : undefined;
    },
  });

/**
 * Builds the action creators for adding and editing. They differ in the success message and in the
 * request, while the body and the handling of failures are the same.
 */
const save =
  (type: typeof actions.ADD_REVIEW_API | typeof actions.UPDATE_REVIEW_API, isEdit: boolean) =>
  (review: ReviewDraft & { reviewId?: number }) =>
  (context: ActionContext): Sent => {
    const { course_id, comment, rating, userName, reviewId } = review;
    const body = { course_id, comment, rating, school_id: school_id() };
    return send(context, {
      ...about(course_id),
      // An edit names an existing review by its id, so repeating it cannot create a second review.
      // A repeated POST could, which is why adding goes through `addOnce`.
      request: () =>
        isEdit ? context.httpApi.patch(`${API_URLS.REVIEW_URL}/${reviewId}`, body) : addOnce(context, body),
      // `userName` is not part of the request body. It travels with the message because the
      // reducer puts it on the stored review.
      succeed: (response) => ({ type, response, courseId: course_id, userName }),
    });
  };

/** Reviews of products and of the school, which has the id 0. */
export const reviewBundle: Bundle = {
  name: "reviewBundle",
  getReducer: () => reducer,
  learnerState: "all",

  selectReviewData: (state) => state.reviewBundle.reviewDetails,
  selectCurrentReviewData: createSelector(
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectReviewData",
    "selectNavigationCurrentScreen",
    (courseId, bundleId, all, screen) =>
      all[screen === BATCH_RATING_REVIEW ? bundleId : courseId || bundleId || -1] ?? null,
  ),
  selectSchoolReviewData: (state) => state.reviewBundle.reviewDetails[0],

  // The learner's name, id and photo are passed on to the success message, since `reduceReviews`
  // combines them with `my_review` to build the learner's own entry. The id goes to the server
  // only if `sendsUserId` is set.
  doFetchReviews: (courseId, page, pageSize, userName, userId, userProfilePhoto, sendsUserId) => (context) =>
    run(context, {
      ...about(courseId),
      key: [courseId, page],
      isFollowed: true,
      request: () =>
        context.httpApi.get(API_URLS.REVIEW_URL, {
          course_id: courseId,
          page_number: page,
          per_page: pageSize,
          school_id: school_id(),
          ...(sendsUserId && { user_id: userId }),
        }),
      succeed: (response) => ({
        type: actions.REVIEW_API_SUCCESS,
        response,
        courseId,
        userName,
        userId,
        userProfilePhoto,
      }),
    }),
  // Appends a page to the loaded reviews. `userId` is used twice: it is sent if it is not 0, and
  // the reducer uses it to leave the learner's own review out of the new page.
  doFetchMoreReviews: (courseId, page, pageSize, userId) => (context) =>
    run(context, {
      ...about(courseId),
      key: [courseId, page],
      request: () =>
        context.httpApi.get(API_URLS.REVIEW_URL, {
          course_id: courseId,
          page,
          per_page: pageSize,
          school_id: school_id(),
          ...(userId && { user_id: userId }),
        }),
      succeed: (response) => ({ type: actions.FETCH_MORE_REVIEW_API_SUCCESS, response, courseId, userId }),
    }),
  doAddReviews: save(actions.ADD_REVIEW_API, false),
  doUpdateReviews: save(actions.UPDATE_REVIEW_API, true),
  doDeleteReview:
    ({ course_id, comment, rating, reviewId }) =>
    (context) =>
      send(context, {
        ...about(course_id),
        request: () => {
          const params = { course_id, comment, rating, school_id: school_id() };
          const url = `${API_URLS.REVIEW_URL}/${reviewId}`;
          return deleteOnce(reviewId ?? 0, context.httpApi.delete(url, undefined, params));
        },
        // The reducer finds the review to remove by `reviewId` and does not look at the response.
        succeed: (response) => ({ type: actions.DELETE_REVIEW_API, response, courseId: course_id, reviewId }),
      }),

  reactShouldFetchReviewBundleData: createSelector(
    "selectCurrentBundleDetails",
    "selectCurrentCourseDetails",
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectCurrentReviewData",
    "selectCanInternetFetchApiData",
    "selectSharedUserName",
    "selectSharedUserId",
    "selectSharedUserProfilePhoto",
    "selectSharedIsUserLoggedIn",
    (bundle, course, bundleId, currentCourseId, now, screen, held, isNetworkGood, ...learner) => {
      if (!screens.includes(screen ?? "")) return undefined;
      // With the course id set to 0, `productInView` chooses the bundle. This agrees with
      // `selectCurrentReviewData`: with course 12 and bundle 7, both use 7 on this screen.
      const courseId = screen === BATCH_RATING_REVIEW ? 0 : currentCourseId;
      const product = productInView({ bundle, course, bundleId, courseId });
      // Nothing is requested while the product is still loading, if its reviews are disabled, or
      // if the held reviews are recent enough.
      if (!product?.details.isReviewsEnabled || !isFetchDue(held, now, isNetworkGood)) return undefined;
      // `learner` holds the values of the last four selectors: name, id, photo and login state.
      // They fill the last four parameters of `doFetchReviews` by position, so the order of the
      // selectors and of the parameters must change together.
      return {
        actionCreator: "doFetchReviews",
        args: [product.id, 1, reviewsRecordsPerPage, ...learner],
      };
    },
  ),
  reactShouldFetchSchoolReviewData: createSelector(
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectSchoolReviewData",
    "selectCanInternetFetchApiData",
    "selectSharedUserName",
    "selectSharedUserId",
    "selectSharedIsUserLoggedIn",
    (now, screen, held, isNetworkGood, name, userId, isLoggedIn) =>
      screen === SCHOOL_REVIEW && isFetchDue(held, now, isNetworkGood)
        ? {
            actionCreator: "doFetchReviews",
            args: [0, 1, reviewsRecordsPerPage, name, userId, null, isLoggedIn],
          }
        : undefined,
  ),
};
