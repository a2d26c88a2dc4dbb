import { type Bundle, stateBundle } from "@/core/store";
import type { CommunityDetails } from "../models";

declare global {
  interface StoreStates {
    communityBundle: { currentCommunityDetails?: CommunityDetails };
  }
  interface StoreSelectors {
    selectCurrentCommunityDetails: CommunityDetails | undefined;
  }
}

/** Communities, their posts and members. */
export const communityBundle: Bundle = {
  ...stateBundle("communityBundle", {}),
  selectCurrentCommunityDetails: (state) => state.communityBundle.currentCommunityDetails,
};
