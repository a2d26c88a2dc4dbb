import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    courses: Record<string, unknown>;
  }
}

/** Products in detail, and the learner's access to them. */
export const coursesBundle = () => stateBundle("courses", {});
