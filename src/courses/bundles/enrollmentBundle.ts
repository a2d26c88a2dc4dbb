import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, doNothing, fetchNothing, stateBundle } from "@/core/store";
import type { UserEnrollActionType } from "@/ui-mobile/enums";

interface AutoEnrollment {
  isEnrolling: boolean;
  /** The product that a learner wanted before signing in; 0 for none. */
  courseId: number;
  bundleCourseIds: number[];
  userEnrollActionType: UserEnrollActionType | null;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
}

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
    doSetUserEnrollAction(courseId: number, action: UserEnrollActionType, bundleCourseIds?: number[]): void;
    doUnsetUserEnrollAction(): void;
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

/** Enrolment into a free product. */
export const enrollmentBundle: Bundle = {
  ...stateBundle("autoEnrollment", initial),
  selectAutoEnrollmentData: (state) => state.autoEnrollment,
  selectIsEnrolling: (state) => state.autoEnrollment.isEnrolling,
  doEnrollToCourse: fetchNothing,
  doSetUserEnrollAction: doNothing,
  doUnsetUserEnrollAction: doNothing,
};
