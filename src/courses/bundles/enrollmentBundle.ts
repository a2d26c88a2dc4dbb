import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    autoEnrollment: Record<string, unknown>;
  }
}

/** Enrolment into a free product. */
export const enrollmentBundle = stateBundle("autoEnrollment", {});
