/*
 * Defines what the segment page reads from the store and turns it into the `data` object used by
 * its components. `segmentSelectors` names the selectors, and `Known` derives the matching prop
 * names and types from that list. `constructData` combines those props with the route's
 * parameters, the result of `schoolRules` and further values from the school's configuration.
 */
import { getCustomerConfig } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import { segmentStates } from "@/courses";
import { SCHOOL_PRICING_MODELS } from "@/navigation";
import { parseLearnerSegmentConfig } from "./records";

/**
 * `as const` keeps the literal names, which the types below depend on. Adding a selector here also
 * requires its prop in `constructData`.
 */
export const segmentSelectors = [
  "selectSegmentList",
  "selectSegmentOrder",
  "selectSegmentFetchStatus",
  "selectCurrentSegment",
  "selectSegmentState",
  "selectUserSegmentId",
  "selectSharedUserName",
  "selectSharedIsUserLoggedIn",
  "selectProductsFetchStatus",
  "selectProductsList",
  "selectEnrolledCourses",
  "selectUnEnrolledCourses",
  "selectPricing",
  "selectCourseCompletionStatsRaw",
] as const;

type Names = (typeof segmentSelectors)[number];
/**
 * Turns a selector's name into its prop's name: `selectSegmentList` becomes `segmentList`, with
 * the type that `StoreSelectors` has for the selector.
 */
type Known = {
  [Name in Names as Name extends `select${infer Rest}` ? Uncapitalize<Rest> : never]: StoreSelectors[Name];
};

export interface SegmentParams {
  isFromProfile?: boolean;
  isFromStartupScreen?: boolean;
}

/** Settings of the school that don't change while the page is open. */
export function schoolRules() {
  const config = getCustomerConfig();
  // A school with any other pricing model has both flags false.
  return {
    isSubscriptionMode: config.pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
    isOTPMode: config.pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
    learnerSegmentConfig: parseLearnerSegmentConfig(config),
  };
}

/**
 * The states in which a running request loads segments. Typed as plain numbers so that `includes`
 * accepts any state.
 */
const listStates: number[] = [segmentStates.FETCH_SEGMENTS, segmentStates.FETCH_SEGMENT_BY_SLUG];

export function constructData(props: Known & SegmentParams & ReturnType<typeof schoolRules>) {
  const { SCHOOL_LOGO, school_logo, NAME, CURRENCY } = getCustomerConfig();
  const { segmentFetchStatus: status } = props;
  // `isSegmentLoading` is true before the first request and while segments are being loaded. A
  // request in progress for another purpose doesn't count, so it doesn't make the list appear to
  // be loading. For the logo, `SCHOOL_LOGO` wins over `school_logo` unless it is empty.
  return {
    segmentOrder: props.segmentOrder,
    segmentFetchStatus: status,
    segmentList: props.segmentList,
    currentSegment: props.currentSegment,
    userSegmentId: props.userSegmentId,
    schoolLogo: SCHOOL_LOGO || school_logo,
    userName: props.sharedUserName || "",
    isFromProfile: props.isFromProfile,
    isSegmentLoading:
      status === fetchStatus.IDLE ||
      (status === fetchStatus.IN_PROGRESS && listStates.includes(props.segmentState)),
    isSubscriptionMode: props.isSubscriptionMode,
    schoolName: NAME,
    currency: CURRENCY,
    productsFetchStatus: props.productsFetchStatus,
    courses: props.productsList,
    enrolledCourses: props.enrolledCourses,
    unEnrolledCourses: props.unEnrolledCourses,
    courseCompletionStatsRaw: props.courseCompletionStatsRaw,
    pricing: props.pricing,
    sharedIsUserLoggedIn: props.sharedIsUserLoggedIn,
    learnerSegmentConfig: props.learnerSegmentConfig,
    isOTPMode: props.isOTPMode,
  };
}
/**
 * Derived from the function, so a field added to its result reaches the components' types by
 * itself.
 */
export type SegmentData = ReturnType<typeof constructData>;
