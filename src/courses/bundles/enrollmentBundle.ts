/*
 * Enrols the learner in a product and remembers a product that a visitor chose before signing in.
 * `doSetUserEnrollAction` stores the choice, and the reducer keeps it while the sign-in screens
 * are visited. Once the learner is signed in and the product is in view, `reactShouldAutoEnroll`
 * requests `doEnrollToCourse` with the stored values. Success, failure or leaving for another
 * screen clears the choice, so that it is acted on only once.
 */
import { type Failed, type RequestFailure, send } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, notifications } from "@/core/constants";
import {
  type CourseType,
  EnrollmentState,
  type UserEnrollActionType,
  userEnrollActionType,
} from "@/core/enums";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { AuthenticationStackScreens } from "@/navigation";
import { API_URLS, enrollmentActions as actions } from "../constants";

interface AutoEnrollment {
  isEnrolling: boolean;
  /** Id of the product that a visitor has chosen before signing in, or 0 if there is none. */
  courseId: number;
  /**
   * Ids of further products whose data also expires when the enrolment succeeds.
   */
  bundleCourseIds: number[];
  /** The price plan that the learner chose for the product. */
  pricingId?: number;
  /**
   * Only `ENROLL` leads to an automatic enrolment.
   */
  userEnrollActionType: UserEnrollActionType | null;
  /**
   * Becomes `FAILED` after a failure and is otherwise `IDLE`; a pending request is shown by
   * `isEnrolling` instead.
   */
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
}

/**
 * Adds this bundle's state, selectors, actions and messages to the global types of the store.
 */
declare global {
  interface StoreStates {
    autoEnrollment: AutoEnrollment;
  }
  interface StoreSelectors {
    selectAutoEnrollmentData: AutoEnrollment;
    selectIsEnrolling: boolean;
  }
  interface StoreActions {
    doEnrollToCourse(courseId: number, bundleCourseIds?: number[], pricingId?: number): Promise<void>;
    doSetUserEnrollAction(
      courseId: number,
      action: UserEnrollActionType,
      bundleCourseIds?: number[],
      pricingId?: number,
    ): void;
    doUnsetUserEnrollAction(): void;
  }
  interface StoreMessages {
    [actions.ENROLLMENT_REQUEST]: { courseId: number };
    [actions.ENROLLMENT_SUCCESS]: { response: { course_id: number; course_type: CourseType } };
    [actions.ENROLLMENT_FAILED]: Failed;
    [actions.SET_USER_ENROLL_ACTION]: {
      courseId: number;
      userEnrollActionType: UserEnrollActionType;
      allBundleCourseIds?: number[];
      pricingId?: number;
    };
    [actions.UNSET_USER_ENROLL_ACTION]: Bare;
  }
}

const initial: AutoEnrollment = {
  isEnrolling: false,
  courseId: 0,
  bundleCourseIds: [],
  userEnrollActionType: null,
  fetchStatus: fetchStatus.IDLE,
  error: null,
};

const isSignIn = (screen: string | null) => AuthenticationStackScreens.some((one) => one === screen);

function reducer(state: AutoEnrollment = initial, action: Action): AutoEnrollment {
  switch (action.type) {
    case actions.ENROLLMENT_REQUEST:
      // The remembered product is kept during the request. The action's own `courseId` isn't
      // stored.
      return { ...state, isEnrolling: true };
    case actions.SET_USER_ENROLL_ACTION:
      // Starting from `initial` removes the error of an earlier attempt.
      return {
        ...initial,
        courseId: action.courseId,
        bundleCourseIds: action.allBundleCourseIds ?? [],
        pricingId: action.pricingId,
        userEnrollActionType: action.userEnrollActionType,
      };
    case actions.ENROLLMENT_FAILED:
      // The product is forgotten along with the failure. If it stayed, `reactShouldAutoEnroll`
      // would send the same failing request again and again.
      return { ...initial, fetchStatus: fetchStatus.FAILED, error: action.error };
    case actions.ENROLLMENT_SUCCESS:
    case actions.UNSET_USER_ENROLL_ACTION:
    case notifications.DATA_EXPIRED:
      return initial;
    // Checking the previous screen, too, keeps the choice on the step back from signing in; the
    // next change of screen then drops it.
    case notifications.NAVIGATION_CHANGED:
      // The wanted product is kept while the learner goes to the sign-in screen and back.
      return isSignIn(action.currentScreen) || isSignIn(action.prevScreen) ? state : initial;
    default:
      return state;
  }
}

/** Enrolment into a free product, at once or after the learner has signed in. */
export const enrollmentBundle: Bundle = {
  name: "autoEnrollment",
  getReducer: () => reducer,
  learnerState: { members: ["isEnrolling"], stored: [] },
  selectAutoEnrollmentData: (state) => state.autoEnrollment,
  selectIsEnrolling: (state) => state.autoEnrollment.isEnrolling,

  // Sends the enrolment and then tells the other bundles about it. Failures are stored in the
  // state by the `fail` action, and the promise resolves without a value in both cases.
  doEnrollToCourse:
    (courseId, bundleCourseIds = [], pricingId) =>
    async (context) => {
      const failure = await send(context, {
        start: { type: actions.ENROLLMENT_REQUEST, courseId },
        request: () =>
          context.httpApi.patch(`${API_URLS.COURSE_URL}${courseId}`, {
            is_enrolled: true,
            is_from_classroom: true,
            school_id: getCustomerConfig().SCHOOL_ID,
            ...(pricingId && { pricing_id: pricingId }),
          }),
        succeed: (response) => ({ type: actions.ENROLLMENT_SUCCESS, response }),
        fail: (error) => ({ type: actions.ENROLLMENT_FAILED, error }),
      });
      const { store } = context;
      if (failure) {
        // If the learner's session ended while the request was pending, the chosen product is remembered until the
        // next sign-in.
        if (!store.selectSharedIsUserLoggedIn())
          store.doSetUserEnrollAction(courseId, userEnrollActionType.ENROLL, bundleCourseIds, pricingId);
        return;
      }
      // The access has changed for the product and for those that belong to it, so all are marked
      // as outdated: product 12 with 31 and 32 gives `[12, 31, 32]`. The reducer above also
      // answers this message by returning to `initial`.
      context.dispatch({ type: notifications.DATA_EXPIRED, courseIds: [courseId, ...bundleCourseIds] });
      context.dispatch({ type: notifications.COURSE_PURCHASED });
    },
  doSetUserEnrollAction:
    (courseId, action, allBundleCourseIds, pricingId) =>
    ({ dispatch }) => {
      const wanted = { courseId, userEnrollActionType: action, allBundleCourseIds, pricingId };
      dispatch({ type: actions.SET_USER_ENROLL_ACTION, ...wanted });
    },
  doUnsetUserEnrollAction:
    () =>
    ({ dispatch }) => {
      dispatch({ type: actions.UNSET_USER_ENROLL_ACTION });
    },

  reactShouldAutoEnroll: createSelector(
    "selectAutoEnrollmentData",
    "selectCurrentCourseFetchStatus",
    "selectCurrentBundleFetchStatus",
    "selectSharedIsUserLoggedIn",
    "selectUserEnrollmentState",
    "selectOwnership",
    "selectCurrentCourseId",
    "selectCurrentBundleId",
    (wanted, courseStatus, bundleStatus, isLoggedIn, enrolled, ownership, currentCourse, currentBundle) => {
      // `ENROLLMENT_REQUEST` sets `isEnrolling`, which stops this reaction from starting a second
      // request while the first is pending.
      const isBusy = [courseStatus, bundleStatus].includes(fetchStatus.IN_PROGRESS) || wanted.isEnrolling;
      // The chosen product may be a course or a bundle, so both ids are compared. Both can be 0,
      // which is why a `courseId` of 0 is ruled out separately below.
      const isInView = [currentCourse, currentBundle].includes(wanted.courseId);
      if (!wanted.courseId || isBusy || !isInView || !isLoggedIn) return undefined;
      if (wanted.userEnrollActionType !== userEnrollActionType.ENROLL) return undefined;
      // Ownership has to be a definite "no". While it is "awaited" or "unknown", the learner may
      // already have access through a bundle. A visitor who chose 12, signed in and returned to it
      // gets the arguments 12, `[]` and `undefined` if no other values were chosen.
      return ownership === "no" && enrolled === EnrollmentState.NOT_ENROLLED
        ? {
            actionCreator: "doEnrollToCourse",
            args: [wanted.courseId, wanted.bundleCourseIds, wanted.pricingId],
          }
        : undefined;
    },
  ),
};
