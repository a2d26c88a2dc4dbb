/*
 * Declares the `answerExplanation` state and exports a function that creates its bundle, initially
 * empty.
 */
import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    answerExplanation: Record<string, unknown>;
  }
}

/** Explanations of test answers. */
export const answerExplanationBundle = () => stateBundle("answerExplanation", {});
