import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    faqBundle: Record<string, unknown>;
  }
}

/** Questions and answers about products. */
export const faqBundle = () => stateBundle("faqBundle", {});
