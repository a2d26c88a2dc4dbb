// Responses of the school's server about communities.

export interface CommunityAnswer {
  id: number;
  title?: string | null;
  /**
   * Links may spell it in another case: `Night-Sky` opens the community whose slug is `night-sky`.
   */
  slug: string;
  status?: unknown;
  logo?: string | null;
  image?: string | null;
  privacy_type?: string;
  join_mode?: string | null;
  member_count?: number;
  post_count?: number;
  short_description?: string;
  rules?: {
    title: string;
    short_description: string;
    image_url?: string | null;
    button_text: string;
    button_link: string;
    is_enabled: boolean;
  } | null;
}

/**
 * Either list can be null or missing, so readers need a fallback for both.
 */
export interface CommunitiesAnswer {
  communities?: CommunityAnswer[] | null;
  student_communities?: CommunityAnswer[] | null;
}

export interface CommunityDetailsAnswer {
  community: CommunityAnswer;
  /**
   * Null if the learner isn't a member. Even an empty object counts as membership, so test for
   * presence and not for `status`.
   */
  member_detail?: { status?: string } | null;
  has_admin_permission?: boolean;
}

export interface CommunityPostAnswer {
  id: number;
  title?: string;
  slug?: string;
  summary?: string | null;
  published_content?: string | null;
  featured_image?: string | null;
  attachment_url?: string | null;
  created_at?: string;
  post_type_id?: number;
  like_count?: number;
  total_discussions?: number;
  pinned?: boolean;
  is_answered?: boolean;
  /**
   * Can contain likes of other content. The post counts as liked only if `content_id` is its own
   * id.
   */
  student_likes?: { id?: number; content_id?: number }[] | null;
  /**
   * Here the id to compare with the post is `post_id`.
   */
  student_bookmarks?: { id?: number; post_id?: number }[] | null;
  user?: {
    id: number;
    name: string;
    profile_photo_file_name?: string | null;
    community_users?: { status?: string }[] | null;
  } | null;
}

/** Response with a single post, which is null or missing if the post doesn't exist. */
export interface CommunityPostReply {
  community_content?: CommunityPostAnswer | null;
}

export interface CommunityPostsAnswer {
  records?: CommunityPostAnswer[] | null;
  /**
   * More pages remain while `page_number` is below `total_matched_pages`.
   */
  summary?: { page_number: number; total_matched_pages: number; total_matched_records: number } | null;
}

export interface CommunityMemberAnswer {
  id: number;
  name?: string | null;
  email?: string | null;
  profile_photo_file_name?: string | null;
  role_id?: number;
  joined_on?: string;
  /** One of the values of `communityMemberStatusCode`. */
  status?: number;
}

export interface CommunityMembersAnswer {
  /**
   * A later page can repeat a member, so entries have to be matched by `id` to avoid duplicates.
   */
  records?: CommunityMemberAnswer[] | null;
  /**
   * Taken from the posts' response, so a change to that summary also changes this one.
   */
  summary?: CommunityPostsAnswer["summary"];
}

export interface CommunityProductAnswer {
  id: number;
  title: string;
  image_url?: string | null;
  seo_title?: string;
  course_type?: number;
  price?: number;
  discount_price?: number | null;
  validity?: number | null;
}
