import type { CommunityJoinModes, CommunityTypes } from "@/ui-mobile/enums";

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
