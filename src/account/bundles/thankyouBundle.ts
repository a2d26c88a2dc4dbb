/*
 * Fetches the products in which the school has enrolled the learner and stores them for the
 * welcome page. The reaction starts the request when a signed-in learner is on that page and the
 * status is IDLE. The answer is converted into a lookup by id and a list of ids, which the reducer
 * stores together with the status. A navigation change or a cleared cache empties everything and
 * returns to IDLE, so the products are fetched afresh when the page is open again.
 */
import { type Failed, type RequestFailure, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications, urls } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";

/** A product in which the school has enrolled the learner. */
interface EnrolledCourses {
  courseId: number;
  title: string;
  imgUrl: string | null;
  shortDescription: string | null;
  description: string | null;
  courseType: number;
  courseSeoTitle: string;
}

interface Thankyou {
  fetchStatus: FetchStatus;
  /**
   * Keyed by `courseId`. Go through `enrolledCourseIds` to list the products, because JavaScript
   * sorts whole-number keys: ids 9 and 4 would come out of this object as 4, 9.
   */
  enrolledCourseData: Record<number, EnrolledCourses>;
  /** In the order of the server's response. */
  enrolledCourseIds: number[];
  /**
   * An empty object until a request fails, never null. Use the status to detect a failure, since
   * an empty object is truthy.
   */
  error: Partial<RequestFailure>;
}

declare global {
  interface StoreStates {
    thankyou: Thankyou;
  }
  interface StoreSelectors {
    selectThankyouPageFetchStatus: FetchStatus;
    selectDefaultEnrolledCoursesData: Thankyou["enrolledCourseData"];
    selectDefaultEnrolledCourseIds: number[];
    selectThankyouPageError: Thankyou["error"];
  }
  interface StoreActions {
    doFetchThankyouPageCourses(): Promise<void>;
  }
  interface StoreMessages {
    [thankyouActions.THANKYOU_API_REQUEST]: Bare;
    [thankyouActions.THANKYOU_API_SUCCESS]: {
      data: Pick<Thankyou, "enrolledCourseData" | "enrolledCourseIds">;
    };
    /**
     * The failure travels under `error` here, and the reducer reads it from there.
     */
    [thankyouActions.THANKYOU_API_FAILURE]: Failed;
  }
}

interface EnrolmentsAnswer {
  enrolled_courses: {
    id: number;
    title: string;
    image_url: string | null;
    short_description: string | null;
    description: string | null;
    course_type: number;
    seo_title: string;
  }[];
}

const thankyouActions = Object.freeze({
  THANKYOU_API_REQUEST: "@thankyou/thankyouFetch",
  THANKYOU_API_SUCCESS: "@thankyou/thankyouSuccess",
  THANKYOU_API_FAILURE: "@thankyou/thankyouFailed",
});

const thankyouApiUrl = `${urls.API_BASE_URL}/learner/v4/learners/fetch_product_enrollments`;

const initial: Thankyou = {
  fetchStatus: fetchStatus.IDLE,
  enrolledCourseData: {},
  enrolledCourseIds: [],
  error: {},
};

/**
 * Builds both parts from one converted list, so each id in the list has an entry in the lookup. If
 * an id came twice, the lookup would hold the later product and the list would hold the id twice.
 * An empty list gives an empty lookup and no ids, which still counts as a success.
 */
function setEnrolledCourses({ enrolled_courses }: EnrolmentsAnswer) {
  // Expects `enrolled_courses` to be an array; `map` throws if the answer lacks it.
  const courses = enrolled_courses.map((sent) => ({
    courseId: sent.id,
    title: sent.title,
    imgUrl: sent.image_url,
    shortDescription: sent.short_description,
    description: sent.description,
    courseType: sent.course_type,
    courseSeoTitle: sent.seo_title,
  }));
  return {
    enrolledCourseData: Object.fromEntries(courses.map((course) => [course.courseId, course])),
    enrolledCourseIds: courses.map(({ courseId }) => courseId),
  };
}

function reducer(state: Thankyou = initial, action: Action): Thankyou {
  switch (action.type) {
    case notifications.NAVIGATION_CHANGED:
    // Shares the reset with navigation. If the cache is cleared while the welcome page is open,
    // the status becomes IDLE and the reaction's condition holds again.
    case notifications.CLEAR_CACHE:
      return initial;
    case thankyouActions.THANKYOU_API_REQUEST:
      // Only the status changes, so products that are already stored stay readable during the
      // request.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case thankyouActions.THANKYOU_API_SUCCESS:
      // `action.data` holds exactly the lookup and the ids, so the spread replaces both in one
      // step and they can't drift apart.
      return { ...state, fetchStatus: fetchStatus.SUCCESS, ...action.data };
    case thankyouActions.THANKYOU_API_FAILURE:
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    default:
      return state;
  }
}

/** Products in which the school has enrolled a new learner. The welcome page lists them. */
export const thankyouBundle = (): Bundle => ({
  name: "thankyou",
  getReducer: () => reducer,
  learnerState: "all",
  selectThankyouPageFetchStatus: (state) => state.thankyou.fetchStatus,
  selectDefaultEnrolledCoursesData: (state) => state.thankyou.enrolledCourseData,
  selectDefaultEnrolledCourseIds: (state) => state.thankyou.enrolledCourseIds,
  selectThankyouPageError: (state) => state.thankyou.error,
  doFetchThankyouPageCourses: () => (context) =>
    run<EnrolmentsAnswer>(context, {
      start: { type: thankyouActions.THANKYOU_API_REQUEST },
      key: "courses",
      request: () => context.httpApi.get<EnrolmentsAnswer>(thankyouApiUrl),
      // The conversion happens before the dispatch, so the reducer and the selectors deal only
      // with the app's own member names.
      succeed: (answer) => ({ type: thankyouActions.THANKYOU_API_SUCCESS, data: setEnrolledCourses(answer) }),
      fail: (error) => ({ type: thankyouActions.THANKYOU_API_FAILURE, error }),
    }),
  reactShouldFetchEnrolledCourses: createSelector(
    "selectThankyouPageFetchStatus",
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    (status, screen, isSignedIn) =>
      isSignedIn && status === fetchStatus.IDLE && screen === navigatorScreens.WELCOME
        ? { actionCreator: "doFetchThankyouPageCourses" }
        : undefined,
  ),
});
