import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import type {
  CommunityContents,
  CommunityDetails,
  CommunityListRecord,
  CommunityMembers,
  CommunityPostRecord,
  CommunityProductRecord,
} from "../models";
import { communityStates } from "./constants";
import { noMembers } from "./members";

/** Status of a read request. `of` identifies what it requested, such as a slug or an id. */
export interface Load {
  of: number | string;
  status: FetchStatus;
  error?: RequestFailure;
}

export type LoadName = "list" | "details" | "contents" | "post" | "products" | "members";

export interface CommunityState {
  /** Slug of the community that is open, or empty. */
  currentCommunityId: string;
  currentCommunityDetails?: CommunityDetails;
  communitiesList: CommunityListRecord[];
  currentCommunityContents: CommunityContents;
  /** Id of the post that is open, or 0. */
  currentCommunityPostId: number;
  currentCommunityPost: CommunityPostRecord | null;
  communityProductsList: CommunityProductRecord[];
  communityMembers: CommunityMembers;
  /** Upload token for files of posts. */
  urlToken?: string;
  loads: Partial<Record<LoadName, Load>>;
  /**
   * The learner's last action, one of `communityStates`. `fetchStatus` and `error` contain the result of this action.
   */
  communityState: number;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
}

export const noContents: CommunityContents = { contentList: [], totalMatchedPages: 0 };

export const initialState: CommunityState = {
  currentCommunityId: "",
  communitiesList: [],
  currentCommunityContents: noContents,
  currentCommunityPostId: 0,
  currentCommunityPost: null,
  communityProductsList: [],
  communityMembers: noMembers,
  loads: {},
  communityState: communityStates.INITIAL,
  fetchStatus: fetchStatus.IDLE,
  error: null,
};
