import { navigatorScreens } from "@/core/constants";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, faqApiAtions as actions } from "../constants";
import type { FaqDetails, FaqRecord } from "../models/extras";
import { isFetchDue } from "./freshness";
import { productInView } from "./productInView";
import { productLists } from "./productLists";

declare global {
  interface StoreStates {
    faqBundle: { faqDetails: Record<number, FaqRecord> };
  }
  interface StoreSelectors {
    selectFaqData: Record<number, FaqRecord>;
    /** Of the product or the subscription in view. */
    selectCurrentFaqData: FaqRecord | null | undefined;
  }
  interface StoreActions {
    doFetchFaq(courseId: number): Promise<void>;
  }
}

interface FaqInitialData {
  faqDetails: Record<number, FaqRecord>;
}

const initial: FaqInitialData = { faqDetails: {} };

const lists = productLists<FaqRecord>({
  url: API_URLS.FAQ_URL,
  types: [actions.FAQ_API_REQUEST, actions.FAQ_API_SUCCESS, actions.FAQ_API_FAILURE],
  read: (entries) => ({
    faqData: entries.map(({ question, answer }: FaqDetails) => ({ question, answer })),
  }),
});

function reducer(state: FaqInitialData = initial, action: Action): FaqInitialData {
  const faqDetails = lists.reduce(state.faqDetails, action);
  return faqDetails === state.faqDetails ? state : { faqDetails };
}

const { FAQ, COURSE_DETAILS, SUBSCRIPTION_PLANS, BATCH_ABOUT } = navigatorScreens;
const screens: string[] = [FAQ, COURSE_DETAILS, SUBSCRIPTION_PLANS, BATCH_ABOUT];
/** The record of a product without questions. */
const none: FaqRecord = Object.freeze({});

/** Questions and answers about products. */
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
      return courseId || bundleId ? all[courseId || bundleId] : null;
    },
  ),

  doFetchFaq: lists.fetch,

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
      // The page about a batch is about the bundle, whatever course was open before.
      const courseId = screen === BATCH_ABOUT ? 0 : currentCourseId;
      const product = productInView({ bundle, course, bundleId, courseId });
      const productId = product?.details.isFaqEnabled ? product.id : 0;
      const id = screen === SUBSCRIPTION_PLANS ? subscription?.id : productId;
      return id && isFetchDue(held, now, isNetworkGood)
        ? { actionCreator: "doFetchFaq", args: [id] }
        : undefined;
    },
  ),
});
