import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    attachmentBundle: Record<string, unknown>;
  }
}

/** Attachments of lessons. */
export const attachmentBundle = stateBundle("attachmentBundle", {});
