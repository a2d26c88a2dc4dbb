import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Sent } from "@/core/store";
import type {
  CommunityContents,
  CommunityDetails,
  CommunityListRecord,
  CommunityMembers,
  CommunityPostRecord,
  CommunityProductRecord,
} from "../models";
import type { CommunityPostDraft } from "./requests";
import type { CommunityState } from "./state";

declare global {
  interface StoreStates {
    communityBundle: CommunityState;
  }
  interface StoreSelectors {
    selectCommunityUrlToken: string | undefined;
    /** Of what the learner did last. */
    selectCommunitiesFetchStatus: FetchStatus;
    selectCommunityState: number;
    selectCommunityError: RequestFailure | null;
    selectCommunityLoads: CommunityState["loads"];
    selectCurrentCommunityId: string;
    selectCurrentCommunityDetails: CommunityDetails | undefined;
    selectCommunitiesList: CommunityListRecord[];
    selectCurrentCommunityContents: CommunityContents;
    selectCurrentCommunityPostId: number;
    selectCurrentCommunityPost: CommunityPostRecord | null;
    selectCommunityProductsList: CommunityProductRecord[];
    selectCommunityMembers: CommunityMembers;
  }
  interface StoreActions {
    doFetchCommunities(segmentId?: number | null): Promise<void>;
    doFetchCommunityDetails(slug: string): Promise<void>;
    doFetchCommunityContent(communityId: number, page?: number): Promise<void>;
    /** Anew, it is as the school has it now, or fails. */
    doFetchCommunityPostDetails(communityId: number, postId: number, isAnew?: boolean): Promise<void>;
    doFetchCommunityProductsList(communityId: number): Promise<void>;
    doFetchCommunityMembersList(communityId: number, page?: number): Promise<void>;
    doFetchCommunityUrlToken(communityId: number, role: number): Promise<void>;
    doCreateCommunityPost(communityId: number, postTypeId: number, draft: CommunityPostDraft): Sent;
    doUpdateCommunityPost(communityId: number, postId: number, draft: CommunityPostDraft): Sent;
    doDeleteCommunityPost(communityId: number, postId: number): Sent;
    doFetchNextCommunityPost(communityId: number, postId: number, previous?: boolean): Sent;
    doJoinCommunity(communityId: number, memberId: number): Sent;
    doRemoveUser(communityId: number, memberId: number): Sent;
    doBanUser(communityId: number, memberId: number, status: string): Sent;
  }
}
