import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    authorsBundle: Record<string, unknown>;
  }
}

/** Authors of courses. */
export const authorsBundle = () => stateBundle("authorsBundle", {});
