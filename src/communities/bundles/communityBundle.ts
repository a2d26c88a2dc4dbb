/*
 * Joins the reducer, requests and reactors of the communities into one bundle and adds the
 * selectors. The selectors only read single fields of the state that the reducer keeps. Requests
 * and reactors are spread in last, so one with the name of a selector would replace it.
 */
import type { Bundle } from "@/core/store";
import "../store/declarations";
import { reactors } from "../store/reactors";
import { reducer } from "../store/reducer";
import { requests } from "../store/requests";

/** Store bundle for the list of communities, and for the open community with its posts. */
export const communityBundle: Bundle = {
  name: "communityBundle",
  // The selectors below read the state of this reducer under `communityBundle`, the same word as
  // `name`, so both have to change together.
  getReducer: () => reducer,
  learnerState: "all",
  selectCommunityUrlToken: (state) => state.communityBundle.urlToken,
  selectCommunitiesFetchStatus: (state) => state.communityBundle.fetchStatus,
  selectCommunityState: (state) => state.communityBundle.communityState,
  selectCommunityError: (state) => state.communityBundle.error,
  selectCommunityLoads: (state) => state.communityBundle.loads,
  selectCurrentCommunityId: (state) => state.communityBundle.currentCommunityId,
  selectCurrentCommunityDetails: (state) => state.communityBundle.currentCommunityDetails,
  selectCommunitiesList: (state) => state.communityBundle.communitiesList,
  selectCurrentCommunityContents: (state) => state.communityBundle.currentCommunityContents,
  selectCurrentCommunityPostId: (state) => state.communityBundle.currentCommunityPostId,
  selectCurrentCommunityPost: (state) => state.communityBundle.currentCommunityPost,
  selectCommunityProductsList: (state) => state.communityBundle.communityProductsList,
  selectCommunityMembers: (state) => state.communityBundle.communityMembers,
  ...requests,
  ...reactors,
};
