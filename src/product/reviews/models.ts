import type { TextHelpers } from "@/ui-mobile/ratings";
import type { createCallbacks } from "./callbacks";
import type { constructData } from "./constructData";

/** Props of all screens with reviews. */
export interface ReviewProps {
  data: ReturnType<typeof constructData>;
  callbacks: ReturnType<typeof createCallbacks>;
  helper: TextHelpers;
}
