import type { CommunityJoinModes, CommunityMemberStatus, CommunityTypes } from "@/core/enums";

export interface CommunityRules {
  title: string;
  shortDescription: string;
  imageUrl: string | null;
  actionButtonText: string;
  actionButtonLink: string;
  isEnabled: boolean;
}

/** The community that is open. */
export interface CommunityDetails {
  id: number;
  /** Its name in links. */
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
  /** Of the post. */
  id: number;
  postTypeId: number;
  title: string;
  slug: string;
  featuredImage: string | null;
  communitySlug?: string | null;
  /** By which the like is taken back. */
  likeId: number;
}

/** The pages of liked posts that were fetched so far. */
export interface LikedContentsData {
  likedContents: LikedContentRecord[];
  summary: { pageNumber: number; totalMatchedPages: number; totalMatchedRecords: number };
}

/** A community among others. */
export interface CommunityListRecord {
  id: number;
  title: string;
  slug: string;
  logo: string | null;
  image: string | null;
  memberCount: number;
  postCount: number;
  shortDescription: string;
  /** The learner belongs to it. */
  isStudentCommunity: boolean;
}

export interface CommunityPostRecord {
  id: number;
  title: string;
  slug: string;
  /** In plain words. */
  summary: string;
  /** HTML that a learner wrote. */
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
  /** The ids of the learner's own like and bookmark, needed to delete them. 0 without one. */
  likeId: number;
  bookmarkId: number;
  /** `status` is missing for authors who are no members. */
  user: { id: number; name: string; profilePhoto: string; status?: string };
}

export interface CommunityContents {
  contentList: CommunityPostRecord[];
  /** Nothing before the first page. */
  pageNumber?: number;
  totalMatchedPages: number;
}

export interface CommunityMemberRecord {
  /** The learner's own. */
  id: number;
  name: string;
  email: string | null;
  image: string | null;
  /** One of the kit's `userRole`. */
  roleId?: number;
  joinedAt?: string;
  status: CommunityMemberStatus;
}

export interface CommunityMembers {
  communityMembersList: CommunityMemberRecord[];
  /** Nothing before the first page. */
  pageNumber?: number;
  totalMatchedPages: number;
}

/** A product whose owners belong to the community. */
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
