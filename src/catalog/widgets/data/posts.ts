/*
 * Converts responses with post types and posts from the server's field names into the app's
 * models. Post types are also filtered by their number of published posts and sorted, while posts
 * keep the order of the response.
 */
import { getCustomerConfig } from "@/core/config";
import { PostContentTypes } from "@/core/enums";
import { decodeEscapes, entriesOf, s3ToCdnUrlConverter } from "@/core/utils";
import type { NewsfeedPost, NewsfeedPostType } from "../../models/posts";

interface PostTypeAnswer {
  id: number;
  type_name: string;
  content_type: string;
  icon?: string | null;
  image?: string | null;
}

export interface PostTypesAnswer {
  post_types?: PostTypeAnswer[] | null;
  post_counts?: { id: number; status: number; total_posts: number }[] | null;
}

export interface PostAnswer {
  id: number;
  title?: string | null;
  post_type_id: number;
  meta_title?: string | null;
  slug?: string | null;
  summary?: string | null;
  featured_image?: string | null;
  teacher_id?: number;
  like_count?: number;
  comment_count?: number;
  published_content?: string | null;
  pinned?: boolean;
  published_at?: string | null;
}

export interface PostsAnswer {
  all_posts?: PostAnswer[] | null;
}

const toPostType = (type: PostTypeAnswer): NewsfeedPostType => ({
  id: type.id,
  typeName: type.type_name,
  contentType: type.content_type,
  iconName: type.icon ?? null,
  postTypeImgSrc: type.image ?? null,
});

/**
 * Post types that have published posts. Types with a position in the school's configuration come first, in the
 * configured order. All other types follow, sorted by id.
 */
export function setNewsfeedPostTypes(answer: PostTypesAnswer | null): NewsfeedPostType[] {
  const types = entriesOf(answer?.post_types).map(toPostType);
  // Only counts with a nonzero `status` are considered.
  const published = entriesOf(answer?.post_counts).filter(({ status }) => status);
  // The set removes repeated ids, which would otherwise list a type twice. Promo types ignore
  // their configured position and end up among the others. Example: positions 5, 2, 5 and types 1,
  // 2, 5 give 5, 2, 1.
  const placed = [...new Set(getCustomerConfig().post_type_positions ?? [])].flatMap((id) =>
    types.filter((type) => type.id === id && type.contentType !== PostContentTypes.PROMO),
  );
  // `includes` compares objects, which works because `placed` holds the same objects as `types`.
  const others = types.filter((type) => !placed.includes(type)).sort((one, other) => one.id - other.id);
  // Drops types whose count is 0 or missing. In the example above, a count of 0 for type 2 leaves
  // 5, 1.
  return [...placed, ...others].filter(({ id }) => published.find((count) => count.id === id)?.total_posts);
}

const decode = (text?: string | null) => decodeEscapes(text ?? "");

/**
 * Missing texts become empty strings, whereas a missing author, count or date stays undefined, so
 * "unknown" can be told from 0.
 */
const toWidgetPost = (post: PostAnswer): NewsfeedPost => ({
  id: post.id,
  title: decode(post.title),
  postTypeId: post.post_type_id,
  metaTitle: decode(post.meta_title),
  slug: decode(post.slug),
  summary: post.summary ?? "",
  featuredImage: post.featured_image ?? "",
  authorId: post.teacher_id,
  likeCount: post.like_count,
  commentCount: post.comment_count,
  publishedContent: decode(s3ToCdnUrlConverter(post.published_content)),
  pinned: post.pinned,
  publishedAt: post.published_at,
});

export const setWidgetPosts = (answer: PostsAnswer | null): NewsfeedPost[] =>
  entriesOf(answer?.all_posts).map(toWidgetPost);
