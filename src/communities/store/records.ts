/*
 * Converts the server's answers into the records that the community state holds. The reducer and
 * its helpers for pages and updates call these functions before data reaches the state, so the
 * state has one set of names and, for example, 0 for a missing count. A post that was fetched by
 * itself goes through `toOpenPost`, which filters its likes and bookmarks and then hands it to
 * `toCommunityPost`. Posts in a list go to `toCommunityPost` directly.
 */
import type { CommunityJoinModes, CommunityTypes } from "@/core/enums";
import { communityMemberStatus, communityMemberStatusCode } from "@/core/enums";
import { entriesOf, readWritten, s3ToCdnUrlConverter } from "@/core/utils";
import type {
  CommunityDetails,
  CommunityListRecord,
  CommunityMemberRecord,
  CommunityPostRecord,
  CommunityProductRecord,
  CommunityRules,
} from "../models";
import type {
  CommunitiesAnswer,
  CommunityAnswer,
  CommunityDetailsAnswer,
  CommunityMemberAnswer,
  CommunityPostAnswer,
  CommunityProductAnswer,
} from "./answers";

/**
 * An empty string is treated like a missing address, so the converter only receives text that
 * isn't empty.
 */
const address = (sent?: string | null): string | null => (sent ? s3ToCdnUrlConverter(sent) : null);

/**
 * The flag is a parameter because it isn't read from the record: it depends on which of the two
 * lists contained the community.
 */
const toListRecord =
  (isStudentCommunity: boolean) =>
  (sent: CommunityAnswer): CommunityListRecord => ({
    id: sent.id,
    title: sent.title ?? "",
    slug: sent.slug,
    logo: address(sent.logo),
    image: address(sent.image),
    memberCount: sent.member_count ?? 0,
    postCount: sent.post_count ?? 0,
    shortDescription: sent.short_description ?? "",
    isStudentCommunity,
  });

/**
 * Student communities follow the others, and within each group the server's order is kept.
 */
export const setCommunitesList = ({ communities, student_communities }: CommunitiesAnswer) => [
  ...entriesOf(communities).map(toListRecord(false)),
  ...entriesOf(student_communities).map(toListRecord(true)),
];

/**
 * Null means that the response has no rules. Rules that exist but are switched off are kept, with
 * `isEnabled` telling the difference.
 */
const toRules = (sent: CommunityAnswer["rules"]): CommunityRules | null =>
  sent
    ? {
        title: sent.title,
        shortDescription: sent.short_description,
        imageUrl: address(sent.image_url),
        actionButtonText: sent.button_text,
        actionButtonLink: sent.button_link,
        isEnabled: sent.is_enabled,
      }
    : null;

/**
 * Membership follows from the mere presence of `member_detail`, whatever its status. A banned
 * learner with such an entry therefore has both `isMember` and `isBanned` set, and code that
 * grants access has to look at both.
 */
export function setCommunityDetails(sent: CommunityDetailsAnswer): CommunityDetails {
  const { community, member_detail: member } = sent;
  return {
    id: community.id,
    slug: community.slug,
    title: community.title ?? "",
    shortDescription: community.short_description ?? "",
    image: address(community.image),
    logo: address(community.logo),
    memberCount: community.member_count ?? 0,
    postCount: community.post_count ?? 0,
    status: community.status,
    privacyType: community.privacy_type as CommunityTypes,
    joinMode: community.join_mode as CommunityJoinModes,
    isMember: Boolean(member),
    isBanned: member?.status === communityMemberStatus.isBanned,
    hasManagementPrivilege: Boolean(sent.has_admin_permission),
    rules: toRules(community.rules),
  };
}

/** Shown as the author of a post if the response contains no author. */
const nobody = { id: 0, name: "User", profilePhoto: "", status: undefined };

/**
 * `||` also replaces an empty name, which `??` would keep. The status is that of the first entry
 * in `community_users` and stays undefined if there is none.
 */
const authorOf = ({ user }: CommunityPostAnswer): CommunityPostRecord["user"] =>
  user
    ? {
        id: user.id,
        name: user.name || nobody.name,
        profilePhoto: address(user.profile_photo_file_name) ?? "",
        status: user.community_users?.[0]?.status,
      }
    : nobody;

/**
 * The response for a single post may include likes and bookmarks of other posts. They are removed here. Otherwise, a
 * tap on this post's like or bookmark button would delete the like or bookmark of another post.
 */
export function toOpenPost(sent: CommunityPostAnswer): CommunityPostRecord {
  // Likes name their post in `content_id`, bookmarks in `post_id`. If the response for post 8 has
  // likes for 8 and 9, only the one for 8 remains.
  const student_likes = entriesOf(sent.student_likes).filter(({ content_id }) => content_id === sent.id);
  const student_bookmarks = entriesOf(sent.student_bookmarks).filter(({ post_id }) => post_id === sent.id);
  return toCommunityPost({ ...sent, student_likes, student_bookmarks });
}

/**
 * Takes the first like and the first bookmark as those of the learner, so the lists must not
 * contain entries for other posts. Their ids are kept for a later removal, and 0 stands for none.
 * For example, a like with the id 31 gives `isLiked` true and `likeId` 31, while an empty list
 * gives false and 0.
 */
export function toCommunityPost(sent: CommunityPostAnswer): CommunityPostRecord {
  const [like] = entriesOf(sent.student_likes);
  const [bookmark] = entriesOf(sent.student_bookmarks);
  return {
    id: sent.id,
    title: sent.title ?? "",
    slug: sent.slug ?? "",
    summary: readWritten(sent.summary),
    publishedContent: address(sent.published_content) ?? "",
    featuredImage: address(sent.featured_image),
    attachmentUrl: address(sent.attachment_url),
    createdAt: sent.created_at,
    postTypeId: sent.post_type_id,
    likeCount: sent.like_count ?? 0,
    totalDiscussions: sent.total_discussions ?? 0,
    isPinned: Boolean(sent.pinned),
    isAnswered: Boolean(sent.is_answered),
    isLiked: Boolean(like),
    isBookmarked: Boolean(bookmark),
    likeId: like?.id ?? 0,
    bookmarkId: bookmark?.id ?? 0,
    user: authorOf(sent),
  };
}

/**
 * The status is compared with a code here, unlike in `setCommunityDetails`, which compares with
 * `communityMemberStatus`. Both end up with the same kind of value in the state. Any other code,
 * or none, counts as permitted.
 */
export const toMember = (sent: CommunityMemberAnswer): CommunityMemberRecord => ({
  id: sent.id,
  name: sent.name ?? "",
  email: sent.email ?? null,
  image: address(sent.profile_photo_file_name),
  roleId: sent.role_id,
  joinedAt: sent.joined_on,
  status:
    sent.status === communityMemberStatusCode.isBanned
      ? communityMemberStatus.isBanned
      : communityMemberStatus.isPermitted,
});

/**
 * A missing price becomes 0, but a missing discount price stays null, so that it can be told from
 * a discount price of 0.
 */
export const toProduct = (sent: CommunityProductAnswer): CommunityProductRecord => ({
  id: sent.id,
  courseTitle: sent.title,
  courseImageUrl: address(sent.image_url),
  courseSeoTitle: sent.seo_title ?? "",
  courseType: sent.course_type,
  price: sent.price ?? 0,
  discountPrice: sent.discount_price ?? null,
  validity: sent.validity ?? null,
});
