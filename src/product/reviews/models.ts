/*
 * The review screens' props, derived from the functions that build them, so both change together.
 */
import type { TextHelpers } from "@/ui-mobile/ratings";
import type { createReviewCallbacks } from "./callbacks";
import type { constructData } from "./constructData";

export interface ReviewProps {
  data: ReturnType<typeof constructData>;
  callbacks: ReturnType<typeof createReviewCallbacks>;
  helper: TextHelpers;
}
