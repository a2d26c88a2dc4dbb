/*
 * Declares the `sectionalComparison` state and creates its bundle, initially empty.
 */
import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    sectionalComparison: Record<string, unknown>;
  }
}

/** Results by section. */
export const sectionalComparisonBundle = stateBundle("sectionalComparison", {});
