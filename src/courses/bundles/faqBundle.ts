/*
 * Loads the FAQ of a course, bundle or subscription and keeps one record per product id in the
 * store. `reactShouldFetchFaqBundleData` works out the id for the current screen and asks for
 * `doFetchFaq` if the held record calls for it. The reducer turns the request, success and failure
 * messages into that record, and `selectCurrentFaqData` reads it back for the screen and for the
 * next decision to fetch.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { navigatorScreens, notifications } from "@/core/constants";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, faqApiAtions as actions } from "../constants";
import type { FaqDetails, FaqRecord } from "../models/extras";
import { isFetchDue } from "./freshness";
import { productInView } from "./productInView";
import { listOf, listStates } from "./productLists";

interface FaqInitialData {
  faqDetails: Record<number, FaqRecord>;
}

declare global {
  interface StoreStates {
    faqBundle: FaqInitialData;
  }
  interface StoreSelectors {
    selectFaqData: Record<number, FaqRecord>;
    /** FAQ of the product or the subscription on the current screen. */
    selectCurrentFaqData: FaqRecord | null | undefined;
  }
  interface StoreActions {
    doFetchFaq(courseId: number): Promise<void>;
  }
  interface StoreMessages {
    [actions.FAQ_API_REQUEST]: { courseId: number };
    [actions.FAQ_API_SUCCESS]: { courseId: number; response: FaqDetails[] };
    [actions.FAQ_API_FAILURE]: { courseId: number; error: RequestFailure };
  }
}

const initial: FaqInitialData = { faqDetails: {} };

/**
 * Copies just these two fields, so anything else in a response entry stays out of the store.
 */
const toFaq = ({ question, answer }: FaqDetails): FaqDetails => ({ question, answer });

function reducer(state: FaqInitialData = initial, action: Action): FaqInitialData {
  // Replaces the product's whole record, so `faqData` or `error` from before does not survive.
  // Records of other products are kept.
  const set = (courseId: number, faq: FaqRecord) => ({
    faqDetails: { ...state.faqDetails, [courseId]: faq },
  });
  switch (action.type) {
    case actions.FAQ_API_REQUEST:
      return set(action.courseId, listStates.fetching);
    case actions.FAQ_API_SUCCESS:
      return set(action.courseId, { ...listStates.fetched(), faqData: action.response.map(toFaq) });
    // A failed record still counts as held, so `isFetchDue` returns false for it and the reactor
    // does not request it again.
    case actions.FAQ_API_FAILURE:
      return set(action.courseId, listStates.failed(action.error));
    case notifications.USER_SIGNEDIN:
    case notifications.USER_SIGNEDOUT:
    case notifications.CLEAR_CACHE:
      // With the records gone, `isFetchDue` sees nothing held, and the next matching screen loads
      // its FAQ afresh.
      return initial;
    default:
      return state;
  }
}

const { FAQ, COURSE_DETAILS, SUBSCRIPTION_PLANS, BATCH_ABOUT } = navigatorScreens;
const screens: string[] = [FAQ, COURSE_DETAILS, SUBSCRIPTION_PLANS, BATCH_ABOUT];
/** `selectCurrentFaqData` returns this while the id of the subscription or the batch is unknown. */
const none: FaqRecord = Object.freeze({});

export const faqBundle = (): Bundle => ({
  name: "faqBundle",
  getReducer: () => reducer,
  selectFaqData: (state) => state.faqBundle.faqDetails,
  selectCurrentFaqData: createSelector(
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    "selectNavigationCurrentScreen",
    "selectFaqData",
    "selectSubscriptionDetails",
    (courseId, bundleId, screen, all, subscription) => {
      if (screen === SUBSCRIPTION_PLANS) return subscription?.id ? all[subscription.id] : none;
      if (screen === BATCH_ABOUT) return bundleId ? all[bundleId] : none;
      // An open course wins over a bundle: course 12 with bundle 7 reads record 12, and course 0
      // with bundle 7 reads record 7.
      return courseId || bundleId ? all[courseId || bundleId] : null;
    },
  ),

  // `courseId` may also be the id of a bundle or a subscription. Each message carries it, because
  // the reducer files the record under it.
  doFetchFaq: (courseId) => (context) =>
    run(context, {
      ...listOf<FaqDetails>(context, API_URLS.FAQ_URL, courseId),
      start: { type: actions.FAQ_API_REQUEST, courseId },
      succeed: (response) => ({ type: actions.FAQ_API_SUCCESS, response, courseId }),
      fail: (error) => ({ type: actions.FAQ_API_FAILURE, courseId, error }),
    }),

  reactShouldFetchFaqBundleData: createSelector(
    "selectCurrentBundleDetails",
    "selectCurrentCourseDetails",
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectCurrentFaqData",
    "selectCanInternetFetchApiData",
    "selectSubscriptionDetails",
    (bundle, course, bundleId, currentCourseId, now, screen, held, isNetworkGood, subscription) => {
      if (!screens.includes(screen ?? "")) return undefined;
      // The screen about a batch shows the batch's FAQ, even if one of its courses was open before.
      const courseId = screen === BATCH_ABOUT ? 0 : currentCourseId;
      const product = productInView({ bundle, course, bundleId, courseId });
      // A product that has not loaded, or whose FAQ is disabled, gives 0, which prevents the fetch
      // below.
      const productId = product?.details.isFaqEnabled ? product.id : 0;
      // This id must match the record that `selectCurrentFaqData` picks, or `held` would describe
      // another product. On `BATCH_ABOUT` with course 12 and bundle 7, both use 7.
      const id = screen === SUBSCRIPTION_PLANS ? subscription?.id : productId;
      return id && isFetchDue(held, now, isNetworkGood)
        ? { actionCreator: "doFetchFaq", args: [id] }
        : undefined;
    },
  ),
});
