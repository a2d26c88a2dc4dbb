/*
 * Extends the store's global types with the payloads, state, selectors and action creators of the
 * communities, so that the compiler checks code elsewhere against them. Read requests carry `of`
 * through start, success and failure, and the reducer compares it to tell a current response from
 * an outdated one. The learner's changes carry no such key; their success payloads name the
 * community, post or member concerned instead. All imports are type imports, so nothing here runs.
 */
import type { Failed, RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { CommunityMemberStatus } from "@/core/enums";
import type { SentNote } from "@/core/storage";
import type { Bare, Sent } from "@/core/store";
import type {
  CommunityContents,
  CommunityDetails,
  CommunityListRecord,
  CommunityMembers,
  CommunityPostRecord,
  CommunityProductRecord,
} from "../models";
import type {
  CommunitiesAnswer,
  CommunityDetailsAnswer,
  CommunityMemberAnswer,
  CommunityMembersAnswer,
  CommunityPostAnswer,
  CommunityPostReply,
  CommunityPostsAnswer,
  CommunityProductAnswer,
} from "./answers";
import type { communityActions as actions } from "./constants";
import type { CommunityPostDraft } from "./requests";
import type { CommunityState } from "./state";

/** `of` is the id or slug of the content that a read request fetches. */
export interface Wanted {
  /**
   * The same value must be sent with all three actions of a request, and it has to match what the
   * reactors compare. They expect the segment id, or 0 without a segment, for the list, the slug
   * for the details, and community id and page for the posts, such as `12/1`.
   */
  of: number | string;
}
/**
 * Community and page are repeated beside `of`, so the reducer can check whether the community is
 * still open and recognise the first page of members without taking `of` apart.
 */
export interface WantedPage extends Wanted {
  communityId: number;
  page: number;
}

/**
 * Interfaces of the same name merge, so both `StoreMessages` blocks add to one map from action
 * type to payload.
 */
declare global {
  /** Actions of the requests that fetch data. */
  interface StoreMessages {
    [actions.LIST.REQUEST]: Wanted;
    [actions.LIST.SUCCESS]: Wanted & { data: CommunitiesAnswer };
    [actions.LIST.FAILURE]: Wanted & Failed;
    [actions.DETAILS.REQUEST]: Wanted;
    [actions.DETAILS.SUCCESS]: Wanted & { data: CommunityDetailsAnswer };
    [actions.DETAILS.FAILURE]: Wanted & Failed;
    [actions.CONTENTS.REQUEST]: Wanted;
    /**
     * The reducer goes by `isFurther`, not by `page`, when it decides between appending and
     * replacing.
     */
    [actions.CONTENTS.SUCCESS]: WantedPage & { data: CommunityPostsAnswer; isFurther: boolean };
    [actions.CONTENTS.FAILURE]: Wanted & Failed;
    [actions.POST.REQUEST]: Wanted;
    [actions.POST.SUCCESS]: Wanted & { data: CommunityPostReply };
    [actions.POST.FAILURE]: Wanted & Failed;
    [actions.PRODUCTS.REQUEST]: Wanted;
    [actions.PRODUCTS.SUCCESS]: Wanted & { data: { products?: CommunityProductAnswer[] | null } };
    [actions.PRODUCTS.FAILURE]: Wanted & Failed;
    [actions.MEMBERS.REQUEST]: Wanted;
    [actions.MEMBERS.SUCCESS]: WantedPage & { data: CommunityMembersAnswer };
    [actions.MEMBERS.FAILURE]: Wanted & Failed;
    /**
     * A token request has no start or failure action and therefore leaves no entry in `loads`.
     * Without `data`, the stored token is cleared.
     */
    [actions.URL_TOKEN]: { communityId: number; data?: string };
  }
  /** Actions of the requests with which learners and moderators change data. */
  interface StoreMessages {
    [actions.CREATE_POST.REQUEST]: Bare;
    [actions.CREATE_POST.SUCCESS]: { communityId: number; data: { post: CommunityPostAnswer } };
    [actions.CREATE_POST.FAILURE]: Failed;
    [actions.UPDATE_POST.REQUEST]: Bare;
    [actions.UPDATE_POST.SUCCESS]: { data: CommunityPostAnswer };
    [actions.UPDATE_POST.FAILURE]: Failed;
    [actions.DELETE_POST.REQUEST]: Bare;
    [actions.DELETE_POST.SUCCESS]: { postId: number };
    [actions.DELETE_POST.FAILURE]: Failed;
    [actions.ADJACENT_POST.REQUEST]: Bare;
    /**
     * `postId` is the post from which the learner moved on. The neighbour that was fetched is in
     * `data`.
     */
    [actions.ADJACENT_POST.SUCCESS]: { postId: number; data: CommunityPostReply };
    [actions.ADJACENT_POST.FAILURE]: Failed;
    [actions.JOIN.REQUEST]: Bare;
    [actions.JOIN.SUCCESS]: {
      communityId: number;
      member: CommunityMemberAnswer;
      /**
       * Only the join date is taken from the response. The rest of the new member's record comes
       * from `member`.
       */
      data?: { member?: { created_at?: string } } | null;
    };
    [actions.JOIN.FAILURE]: Failed;
    [actions.REMOVE_USER.REQUEST]: Bare;
    [actions.REMOVE_USER.SUCCESS]: { memberId: number };
    [actions.REMOVE_USER.FAILURE]: Failed;
    /**
     * The reducer copies `step` to `communityState`. The other changes have a fixed step there.
     */
    [actions.BAN_USER.REQUEST]: { step: number };
    [actions.BAN_USER.SUCCESS]: {
      memberId: number;
      status: CommunityMemberStatus;
      data?: { community_user?: { status?: CommunityMemberStatus } } | null;
    };
    [actions.BAN_USER.FAILURE]: Failed;
  }
  interface StoreStates {
    communityBundle: CommunityState;
  }
  interface StoreSelectors {
    selectCommunityUrlToken: string | undefined;
    /** Status of the learner's latest change. The status of each read request is in `selectCommunityLoads`. */
    selectCommunitiesFetchStatus: FetchStatus;
    selectCommunityState: number;
    selectCommunityError: RequestFailure | null;
    selectCommunityLoads: CommunityState["loads"];
    /**
     * A slug, not the numeric id, which is in the details.
     */
    selectCurrentCommunityId: string;
    selectCurrentCommunityDetails: CommunityDetails | undefined;
    selectCommunitiesList: CommunityListRecord[];
    selectCurrentCommunityContents: CommunityContents;
    /**
     * Becomes 0 if the learner opens a community screen whose parameters name no post.
     */
    selectCurrentCommunityPostId: number;
    /**
     * Also null if the response contained no post. The reactor doesn't ask again in that case,
     * because `loads.post` still names the post.
     */
    selectCurrentCommunityPost: CommunityPostRecord | null;
    selectCommunityProductsList: CommunityProductRecord[];
    selectCommunityMembers: CommunityMembers;
  }
  interface StoreActions {
    doFetchCommunities(segmentId?: number | null): Promise<void>;
    /**
     * Takes the slug, because the numeric id that the calls for posts, products and members need
     * is only known from this response.
     */
    doFetchCommunityDetails(slug: string): Promise<void>;
    /** With `isFurther`, the page is added to the loaded posts instead of replacing them. */
    doFetchCommunityContent(communityId: number, page?: number, isFurther?: boolean): Promise<void>;
    /** With `isAnew`, the request bypasses the cache. */
    doFetchCommunityPostDetails(communityId: number, postId: number, isAnew?: boolean): Promise<void>;
    doFetchCommunityProductsList(communityId: number): Promise<void>;
    doFetchCommunityMembersList(communityId: number, page?: number): Promise<void>;
    doFetchCommunityUrlToken(communityId: number, role: number): Promise<void>;
    /** With `note`, a retry after a lost response doesn't create the post twice. */
    doCreateCommunityPost(
      communityId: number,
      postTypeId: number,
      draft: CommunityPostDraft,
      note?: SentNote,
    ): Sent;
    doUpdateCommunityPost(communityId: number, postId: number, draft: CommunityPostDraft): Sent;
    doDeleteCommunityPost(communityId: number, postId: number): Sent;
    doFetchNextCommunityPost(communityId: number, postId: number, previous?: boolean): Sent;
    doJoinCommunity(communityId: number, memberId: number): Sent;
    doRemoveUser(communityId: number, memberId: number): Sent;
    doBanUser(communityId: number, memberId: number, status: CommunityMemberStatus): Sent;
  }
}
