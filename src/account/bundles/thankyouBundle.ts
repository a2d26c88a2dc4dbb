import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    thankyou: Record<string, unknown>;
  }
}

/** Products just bought. */
export const thankyouBundle = () => stateBundle("thankyou", {});
