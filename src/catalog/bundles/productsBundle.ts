import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    productsData: Record<string, unknown>;
  }
}

/** The school's products. */
export const productsBundle = () => stateBundle("productsData", {});
