import type { CommunityJoinModes, CommunityMemberStatus, CommunityTypes } from "@/core/enums";

export interface CommunityRules {
  title: string;
  shortDescription: string;
  imageUrl: string | null;
  actionButtonText: string;
  actionButtonLink: string;
  isEnabled: boolean;
}

export interface CommunityDetails {
  id: number;
  /** Identifies the community in links. */
  slug: string;
  title: string;
  shortDescription: string;
  image: string | null;
  logo: string | null;
  memberCount: number;
  postCount: number;
  status: unknown;
  privacyType: CommunityTypes;
  joinMode: CommunityJoinModes;
  isMember: boolean;
  isBanned: boolean;
  hasManagementPrivilege: boolean;
  rules: CommunityRules | null;
}

export interface LikedContentRecord {
  /** Id of the post. */
  id: number;
  postTypeId: number;
  title: string;
  slug: string;
  featuredImage: string | null;
  communitySlug?: string | null;
  /** Id of the like, needed to delete it. */
  likeId: number;
}

/** The pages of liked posts that were loaded so far. */
export interface LikedContentsData {
  likedContents: LikedContentRecord[];
  summary: { pageNumber: number; totalMatchedPages: number; totalMatchedRecords: number };
}

export interface CommunityListRecord {
  id: number;
  title: string;
  slug: string;
  logo: string | null;
  image: string | null;
  memberCount: number;
  postCount: number;
  shortDescription: string;
  /** True if the learner has joined the community. */
  isStudentCommunity: boolean;
}

export interface CommunityPostRecord {
  id: number;
  title: string;
  slug: string;
  /** Plain text without HTML. */
  summary: string;
  /** HTML written by a learner, so it must be sanitized before it is shown. */
  publishedContent: string;
  featuredImage: string | null;
  attachmentUrl: string | null;
  createdAt?: string;
  postTypeId?: number;
  likeCount: number;
  totalDiscussions: number;
  isPinned: boolean;
  isAnswered: boolean;
  isLiked: boolean;
  isBookmarked: boolean;
  /** Ids of the learner's own like and bookmark, which are needed to delete them. 0 if there is none. */
  likeId: number;
  bookmarkId: number;
  /** `status` is missing for authors who aren't members of the community. */
  user: { id: number; name: string; profilePhoto: string; status?: string };
}

export interface CommunityContents {
  contentList: CommunityPostRecord[];
  /** Undefined until the first page has loaded. */
  pageNumber?: number;
  totalMatchedPages: number;
}

export interface CommunityMemberRecord {
  /** User id of the member. */
  id: number;
  name: string;
  email: string | null;
  image: string | null;
  /** One of the values of `userRole`. */
  roleId?: number;
  joinedAt?: string;
  status: CommunityMemberStatus;
}

export interface CommunityMembers {
  communityMembersList: CommunityMemberRecord[];
  /** Undefined until the first page has loaded. */
  pageNumber?: number;
  totalMatchedPages: number;
}

/** A product that gives access to the community. */
export interface CommunityProductRecord {
  id: number;
  courseTitle: string;
  courseImageUrl: string | null;
  courseSeoTitle: string;
  courseType?: number;
  price: number;
  discountPrice: number | null;
  validity: number | null;
}
