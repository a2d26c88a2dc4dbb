/*
 * Keeps the products of the school or of one segment, and decides when they have to be fetched.
 * Screens register with `doShowProductsOn`; while one of them is in front,
 * `reactShouldFetchProductBundleData` calls `doFetchProducts` if the state is idle, dirty or too
 * old. That action requests products and prices side by side, hands the prices to the pricing
 * bundle and then stores the products. Other messages, such as a purchase or a change of location,
 * don't fetch anything themselves: they only change `fetchStatus` or `isDirtyData`, which the
 * reaction reads.
 */
import { type Failed, type RequestFailure, run, together } from "@/core/app-state";
import {
  appConfigApiActions,
  cacheRestoreState,
  FETCH_TIME_INTERVAL,
  type FetchStatus,
  fetchStatus,
  notifications,
  navigatorScreens as screens,
} from "@/core/constants";
import { type ApiResult, setPersistDataToDirty } from "@/core/http";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { API_URLS, coursesActions as actions, pricingActions, segmentActions } from "@/courses";
import type { CourseDetails, CoursesIds, ProductsData, ProductTagLists } from "../models/products";
import type { SegmentsData } from "../models/segments";
import type { CatalogAnswer, EnrolmentAnswer, PricingsAnswer } from "../products/answers";
import { changedAccess } from "../products/changedAccess";
import {
  countEnrolled,
  countOffered,
  joinTags,
  type KindSelectors,
  kindSelectors,
} from "../products/kindSelectors";
import { noProducts, recordsOf, setProductsDetails, withoutGaps } from "../products/productList";
import { getInAppPurchaseDetails, productsQuery } from "../products/productsQuery";

declare global {
  interface StoreStates {
    productsData: ProductsData;
  }
  interface StoreSelectors extends KindSelectors {
    selectProducts: ProductsData;
    selectProductsList: Record<number, CourseDetails>;
    selectProductsFetchStatus: FetchStatus;
    selectProductsError: RequestFailure | null;
    selectAllProductsFetchError: RequestFailure | null;
    selectAllProductIds: number[];
    selectAllEnrolledIds: number[];
    selectEnrolledCourses: CoursesIds;
    selectUnEnrolledCourses: CoursesIds;
    selectLegacyProducts: ProductsData["legacyCourses"];
    selectProductTags: ProductTagLists;
    selectEnrolledProductTags: ProductTagLists;
    selectCategoryData: ProductsData["categoryData"];
    selectCurrentCourseCategory: ProductsData["currentCourseCategory"];
    selectSegmentData: ProductsData["segmentData"];
    selectEnrolledCoursesLength: number;
    selectUnEnrolledCoursesLength: number;
    selectAllProductTags: ProductTagLists;
    /** The segment whose products this learner or visitor sees; null for the products of the whole school. */
    selectProductsSegmentId: number | null;
  }
  interface StoreActions {
    /**
     * Without a segment, fetches the products of the whole school. `isAhead` is true if no screen shows the products
     * yet. If the request fails, the next such screen then sends it again.
     */
    doFetchProducts(isSignedIn?: boolean, segmentId?: number | null, isAhead?: boolean): Promise<void>;
    /**
     * Registers a screen that shows products. Whenever this screen is in front, missing or stale products are fetched.
     */
    doShowProductsOn(screen: string): void;
    /**
     * Marks all fetched data as stale. Products stay visible until the new ones arrive. Without a network, cached
     * responses are still used.
     */
    doClearCache(): Promise<void>;
  }
  interface StoreMessages {
    [SHOWN_ON]: { screen: string };
    [actions.COURSES_FETCH]: { params: ReturnType<typeof productsQuery> };
    [actions.COURSES_FETCH_SUCCESS]: Answers & { sharedIsUserLoggedIn?: boolean };
    /** If only the request for prices has failed, `enrolled` contains the learner's own products. */
    [actions.COURSES_FETCH_FAILED]: Failed & { enrolled?: EnrolmentAnswer[]; isAhead?: boolean };
  }
}

const restored = () => ({ ...noProducts(), cacheRestoreState: cacheRestoreState.RESTORED });

/** Marks the products as stale. They are fetched again when a screen shows them, and stay visible until then. */
const toFetchAgain = (state: ProductsData): ProductsData => ({
  ...state,
  fetchStatus: fetchStatus.IDLE,
  cacheRestoreState: cacheRestoreState.RESTORED,
});

/**
 * Leaving the category screen clears the stored category, and entering it stores the new name.
 * Moving from the segment board to the store also marks the products as dirty, because another
 * segment may have been chosen there.
 */
function afterNavigation(
  state: ProductsData,
  { currentScreen, prevScreen, params }: Action<typeof notifications.NAVIGATION_CHANGED>,
): ProductsData {
  const slug = currentScreen === screens.CATEGORIES ? (params.categoryCustomName ?? null) : null;
  const isOtherSegment = currentScreen === screens.STORE && prevScreen === screens.SEGMENT_BOARD;
  // Returning the same object for the many navigations that change nothing here keeps selectors
  // from computing their results again.
  if (slug === state.currentCourseCategory.categoryCustomName && !isOtherSegment) return state;
  return {
    ...state,
    currentCourseCategory: { categoryCustomName: slug },
    isDirtyData: state.isDirtyData || isOtherSegment,
  };
}

function reduceProducts(state: ProductsData, action: Action): ProductsData {
  switch (action.type) {
    case actions.COURSES_FETCH:
      // Changes that happen while the request is pending set `isDirtyData` again, because the response doesn't
      // include them.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, isDirtyData: false };
    case actions.COURSES_FETCH_SUCCESS:
      // The state is rebuilt from the response and not merged, so products that are no longer in
      // the response disappear. Only the category and the dirty flag are carried over here;
      // `reducer` puts `shownOn` back.
      return {
        ...setProductsDetails(action.response, state.currentCourseCategory),
        isDirtyData: state.isDirtyData,
      };
    case actions.COURSES_FETCH_FAILED:
      // `FAILED` stops the reaction from sending the request again and again, since it only acts
      // on `IDLE` and `SUCCESS`. A request sent ahead goes back to `IDLE` instead, so the first
      // screen that shows products tries again. Products in `enrolled` are added over the known
      // ones, and the others stay.
      return {
        ...state,
        fetchStatus: action.isAhead ? fetchStatus.IDLE : fetchStatus.FAILED,
        error: action.error,
        courses: { ...state.courses, ...recordsOf({ courses: [], enrolled_courses: action.enrolled ?? [] }) },
      };
    // `fetchStatus` isn't changed, so a purchase during a pending request doesn't start a second
    // one beside it. The flag outlives the success message, and the reaction then fetches once
    // more.
    case notifications.COURSE_PURCHASED:
      return {
        ...state,
        isDirtyData: true,
        cacheRestoreState: cacheRestoreState.RESTORED,
      };
    case notifications.DATA_EXPIRED:
      return toFetchAgain(state);
    case notifications.USER_SIGNEDIN:
    case notifications.USER_SIGNEDOUT:
      // Which products are enrolled depends on the learner, so nothing of the earlier list may
      // stay visible, unlike after a refresh.
      return restored();
    case notifications.CLEAR_CACHE:
      return action.isRefresh ? toFetchAgain(state) : restored();
    case appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS:
      return action.arePricesStale ? toFetchAgain(state) : state;
    case notifications.NAVIGATION_CHANGED:
      return afterNavigation(state, action);
    default:
      return state;
  }
}

/**
 * `reducer` handles this message itself, so `reduceProducts` doesn't need a case for it.
 */
const SHOWN_ON = "@products/shownOn";

/** Keeps `shownOn`, the names of the screens that show products, when the products are reset. */
function reducer(state: ProductsData = noProducts(), action: Action): ProductsData {
  const { shownOn } = state;
  if (action.type !== SHOWN_ON) {
    const next = reduceProducts(state, action);
    // Compared by identity: if `shownOn` is the same array, `next` is returned as it is, and a
    // message without effect leaves the state object unchanged.
    return next.shownOn === shownOn ? next : { ...next, shownOn };
  }
  return shownOn.includes(action.screen) ? state : { ...state, shownOn: [...shownOn, action.screen] };
}

interface Answers {
  response: CatalogAnswer;
  productPricings: PricingsAnswer;
}

const joinAnswers = ([products, pricings]: [ApiResult<CatalogAnswer>, ApiResult<PricingsAnswer>]) => ({
  response: { response: withoutGaps(products.response), productPricings: pricings.response },
  isStandIn: products.isStandIn || pricings.isStandIn,
  isOutdated: products.isOutdated || pricings.isOutdated,
});

/** The newer response if `answer` comes from the cache. If the newer one can't be fetched, resolves to `answer`. */
const newest = <Reply>(answer: ApiResult<Reply>): Promise<ApiResult<Reply>> =>
  answer.renewed?.catch(() => answer) ?? Promise.resolve(answer);

/**
 * The type allows for a missing segment state, hence the `?.` wherever the result is used.
 * `selectProductsSegmentId` takes the segment of the details page first, then the learner's own,
 * then the current one. It joins them with `||`, so an id of 0 counts as no segment.
 */
const segmentChoice = (state: StoreStates): SegmentsData | undefined => state.segmentData;

export const productsBundle = (): Bundle => ({
  name: "productsData",
  getReducer: () => reducer,
  selectProducts: (state) => state.productsData,
  selectProductsList: (state) => state.productsData.courses,
  selectProductsFetchStatus: (state) => state.productsData.fetchStatus,
  selectProductsError: (state) => state.productsData.error,
  selectAllProductIds: (state) => state.productsData.allProductIds,
  selectAllEnrolledIds: (state) => state.productsData.allEnrolledIds,
  selectEnrolledCourses: (state) => state.productsData.enrolledCourses,
  selectUnEnrolledCourses: (state) => state.productsData.unEnrolledCourses,
  selectLegacyProducts: (state) => state.productsData.legacyCourses,
  selectProductTags: (state) => state.productsData.courseTags,
  selectEnrolledProductTags: (state) => state.productsData.enrolledCourseTags,
  selectCategoryData: (state) => state.productsData.categoryData,
  selectCurrentCourseCategory: (state) => state.productsData.currentCourseCategory,
  selectSegmentData: (state) => state.productsData.segmentData,

  selectAllProductsFetchError: (state) => state.productsData.error,
  ...kindSelectors,
  selectEnrolledCoursesLength: (state) => countEnrolled(state.productsData.enrolledCourses),
  selectUnEnrolledCoursesLength: (state) => countOffered(state.productsData.unEnrolledCourses),
  selectAllProductTags: createSelector("selectProductTags", "selectEnrolledProductTags", joinTags),
  selectProductsSegmentId: createSelector(
    segmentChoice,
    "selectUserSegmentId",
    (chosen, ofLearner) => chosen?.detailsPageSegmentId || ofLearner || chosen?.currentSegment || null,
  ),

  doFetchProducts: (sharedIsUserLoggedIn, segmentId, isAhead) => (context) => {
    const { dispatch, getState, httpApi } = context;
    const params = productsQuery(segmentId);
    // These three variables live as long as one call of the action and carry facts from `request`
    // to `succeed` and `fail`.
    let session: number | undefined;
    let enrolled: EnrolmentAnswer[] | undefined;
    // The last response whose prices were passed on by this call. It is undefined until then,
    // which is how `succeed` tells a first answer from a renewed one.
    let shown: CatalogAnswer | undefined;
    return run<Answers>(context, {
      start: { type: actions.COURSES_FETCH, params },
      key: [segmentId],
      isRepeatedOnline: true,
      isFollowed: true,
      request: async () => {
        // Read inside `request`, so that a repeated request is tied to the session in which it is
        // sent and not to that of the first attempt.
        session = getState().learnerSession;
        // Both requests are started before either is awaited, so they run at the same time.
        const list = httpApi.get<CatalogAnswer>(API_URLS.COURSE_URL, params);
        const prices = httpApi.get<PricingsAnswer>(API_URLS.PRODUCT_PRICING_URL, params);
        // If the prices fail, the product list is still awaited, so that the learner's own
        // products can be handed to `fail`. The error is then thrown again, because products
        // aren't shown as fetched without prices. If the list fails as well, its error replaces
        // the one from the prices.
        const answers = await together(
          list,
          prices.catch(async (reason) => {
            enrolled = withoutGaps((await list).response).enrolled_courses;
            throw reason;
          }),
        );
        const isCached = answers.some(({ renewed }) => renewed);
        // Products and prices are renewed as a pair. If only the products came from the cache,
        // `newest` returns the price answer unchanged, and both are joined once the newer products
        // are there.
        const renewed = isCached
          ? Promise.all([newest(answers[0]), newest(answers[1])]).then(joinAnswers)
          : undefined;
        return { ...joinAnswers(answers), renewed };
      },
      succeed: async ({ response, productPricings }) => {
        // Awaited before the session is compared, so that signing in or out during this lookup is
        // noticed too.
        const InAppPurchaseData = await getInAppPurchaseDetails(productPricings);
        // If the response has no products, or if the learner has signed in or out since the request was sent, the known
        // prices are kept.
        if (getState().learnerSession === session && response.courses && response.enrolled_courses) {
          // Empty for the first answer, as there is nothing to compare it with. For a renewed
          // answer, these are the products that `changedAccess` finds between the two responses.
          const courseIds = shown ? changedAccess(shown, response) : [];
          // The open page of such a product then fetches the product again.
          if (courseIds.length) dispatch({ type: notifications.DATA_EXPIRED, courseIds, isNewer: true });
          if (!shown) dispatch({ type: segmentActions.FETCH_SEGMENT_PRODUCTS, data: null });
          shown = response;
          // The prices are dispatched first, so that no product is shown without its price.
          dispatch({ type: pricingActions.SET_PRICING_MODEL, response, InAppPurchaseData, productPricings });
        }
        const type = actions.COURSES_FETCH_SUCCESS;
        return { type, response, sharedIsUserLoggedIn, productPricings };
      },
      // `enrolled` is only set if the price request failed after the product list had arrived;
      // otherwise no products are added.
      fail: (error) => ({ type: actions.COURSES_FETCH_FAILED, error, enrolled, isAhead }),
    });
  },
  doShowProductsOn:
    (screen) =>
    ({ dispatch }) =>
      void dispatch({ type: SHOWN_ON, screen }),
  doClearCache:
    () =>
    async ({ dispatch }) => {
      // Awaited first, so that the fetches which follow `CLEAR_CACHE` find the stored responses
      // already marked as stale.
      await setPersistDataToDirty();
      dispatch({ type: notifications.CLEAR_CACHE, isRefresh: true });
    },

  reactShouldFetchProductBundleData: createSelector(
    "selectProducts",
    "selectAppTime",
    "selectNavigationCurrentScreen",
    "selectCanInternetFetchApiData",
    "selectProductsSegmentId",
    "selectSharedIsUserLoggedIn",
    "selectViewerLocation",
    segmentChoice,
    (held, now, screen, isNetworkGood, segmentId, isSignedIn, location, segments) => {
      // The segment board counts as showing products only while the details page of a segment is
      // chosen. Without a current screen, the empty name is looked up instead.
      const isShown =
        held.shownOn.includes(screen ?? "") ||
        (screen === screens.SEGMENT_BOARD && segments?.detailsPageSegmentId);
      // Waits for the location, on which the prices depend, and for a pending fetch of the
      // segments, which may still change the segment to ask for.
      if (!location || !isShown || segments?.fetchStatus === fetchStatus.IN_PROGRESS) return undefined;
      // Age alone starts a fetch only on a good network. The comparison is strict, so products
      // whose age equals `FETCH_TIME_INTERVAL` aren't old yet.
      const isOld = now - held.lastFetchTime > FETCH_TIME_INTERVAL && isNetworkGood;
      // `IDLE` is due at once, and `SUCCESS` only if the data is dirty or old. `IN_PROGRESS` and
      // `FAILED` are never due, which prevents parallel requests and endless retries.
      const isDue =
        held.fetchStatus === fetchStatus.IDLE ||
        (held.fetchStatus === fetchStatus.SUCCESS && (held.isDirtyData || isOld));
      // `isAhead` is left out because a screen is already waiting; a failure then ends in
      // `FAILED`.
      return isDue ? { actionCreator: "doFetchProducts", args: [Boolean(isSignedIn), segmentId] } : undefined;
    },
  ),
});
