import { type Bundle, doNothing, stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    testResult: Record<string, unknown>;
  }
  interface StoreSelectors {
    /** The course of the test whose result is shown; 0 for none. */
    selectCurrentTestCourseId: number;
    selectIsCourseCertificateEnabled: boolean;
  }
  interface StoreActions {
    /** Shows the result of a test inside a lesson. */
    doSetQuizIdInResultBundle(testId: number, attemptCount?: number): void;
  }
}

/** Results of tests. */
export const testResultBundle: Bundle = {
  ...stateBundle("testResult", {}),
  selectCurrentTestCourseId: () => 0,
  selectIsCourseCertificateEnabled: () => false,
  doSetQuizIdInResultBundle: doNothing,
};
