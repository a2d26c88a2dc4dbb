/*
 * Builds props for tests of the product screens from defaults and the few members that a test
 * cares about. Data is merged from fixed objects, while callbacks and helpers come from
 * `recording`, which creates a mock function when a member is first read. A test can therefore
 * draw a screen without listing the callbacks that the screen happens to use, and can check
 * afterwards which of them were called.
 */
import { getCustomerConfig } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import type {
  CourseAccessData,
  CourseData,
  PaymentCallbacks,
  ProductPageCallbacks,
  ProductPageData,
  ProductPageHelper,
  ProductViewProps,
} from "./model";

const access: CourseAccessData = {
  ownership: "no",
  currentCourseHasAccessToPlayOnCurrentDevice: true,
  hasAccessToPlay: false,
  isCourseExpired: false,
  isCoursePrivate: false,
  isCourseAvailableForTrial: false,
  isCourseFree: false,
  isCoursePurchased: false,
  isCourseEnrolled: false,
  showEnrollButton: false,
  isUserActionBuyNotPurchased: false,
  showTestSeriesAnalytics: undefined as never,
};

/**
 * The same object serves both section fields and every call of `productPage`, because the spreads
 * copy only the top level. A test must pass its own sections instead of changing these.
 */
const noSections = { sectionIds: [], sectionDetails: {} };

const loaded: CourseData = {
  courseTotalAllocatedTime: 0,
  courseSections: noSections,
  courseDetails: null,
  bundleDetails: null,
  coursePricing: null,
  testSeriesStats: null,
  currentLessonId: 0,
  currentCourseSectionId: 0,
  wantedLessonId: 0,
  currentCourseSections: noSections,
  currentCourseLessons: null,
  isSellIndividualEnabled: true,
  courseSeoTitle: null,
  bundleSeoTitle: null,
  isSelectedPlanIsInstalment: undefined,
};

/** Returns an object with the given members. All other members are mock functions. */
const recording = <Members extends object>(given: Partial<Members>): Members => {
  // The given object itself is filled with the mocks, not a copy of it.
  const members = given as Record<string | symbol, unknown>;
  return new Proxy(members, {
    get: (known, name) => {
      // An object with a `then` function would be treated as a promise that never resolves.
      if (name === "then") return undefined;
      // The mock is kept, so reading a callback twice gives the same function. Assertions depend
      // on that, and so do effects that list a callback as a dependency. A member given as
      // undefined counts as known and stays undefined.
      if (!(name in known)) known[name] = jest.fn();
      return known[name];
    },
  }) as Members;
};

interface Given {
  data?: Partial<ProductPageData>;
  courseData?: Partial<CourseData>;
  access?: Partial<CourseAccessData>;
  callbacks?: Partial<ProductPageCallbacks>;
  paymentCallbacks?: Partial<PaymentCallbacks>;
  helper?: Partial<ProductPageHelper>;
}

/**
 * Returns the props of a product's screens. By default, the learner is signed out, and the school sells each product
 * separately.
 */
export function productPage(given: Given = {}): ProductViewProps {
  const { SUCCESS, IDLE } = fetchStatus;
  // `given.data` is spread last and replaces whole members. Passing `courseData` there would drop
  // the defaults in `loaded`, which `given.courseData` keeps.
  const data = {
    backText: "",
    isOTPMode: true,
    schoolPricingModel: "one_time_payment",
    isSubscriptionMode: false,
    courseType: null,
    isTaxEnabled: false,
    sharedIsUserLoggedIn: false,
    customerConfig: getCustomerConfig(),
    courseAccessData: { ...access, ...given.access },
    courseData: { ...loaded, ...given.courseData },
    coursesData: { courseCompletionStatsRaw: {} },
    paymentData: { isEnrolling: false, isPaymentProcessing: false, showIosRedirectModal: false },
    errorData: {},
    sharedUserId: 0,
    bundleFetchStatus: IDLE,
    courseFetchStatus: SUCCESS,
    courseAccessDataFetchStatus: SUCCESS,
    seoToIdFetchStatus: IDLE,
    paymentDataFetchStatus: IDLE,
    enrollmentFetchStatus: IDLE,
    searchData: {},
    ...given.data,
  } as unknown as ProductPageData;
  const paymentCallbacks = recording<PaymentCallbacks>(given.paymentCallbacks ?? {});
  const groups = { testCallbacks: {}, testSeriesCallbacks: {}, bundleCallbacks: {}, moreViewCallbacks: {} };
  // Each group needs its own recording. Otherwise the outer one would return a mock function for
  // `testCallbacks`, and the callbacks in it would be undefined.
  const callbacks = recording<ProductPageCallbacks>({
    ...Object.fromEntries(Object.entries(groups).map(([name, group]) => [name, recording(group)])),
    paymentCallbacks,
    errorCallbacks: recording({}),
    ...given.callbacks,
  });
  return { data, callbacks, helper: recording<ProductPageHelper>(given.helper ?? {}) };
}
