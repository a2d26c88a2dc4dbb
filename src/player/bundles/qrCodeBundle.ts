/*
 * Creates a state bundle from an empty record and declares its type.
 */
import { stateBundle } from "@/core/store";

declare global {
  interface StoreStates {
    qrCodeBundle: Record<string, unknown>;
  }
}

/** Content behind scanned codes. */
export const qrCodeBundle = stateBundle("qrCodeBundle", {});
