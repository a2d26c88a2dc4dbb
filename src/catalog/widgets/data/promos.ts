import { type FetchStatus, fetchStatus } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import type { NewsfeedPostType } from "../../models/posts";
import type { PromoPosts, PromoWidgetParams } from "../../models/widgets";
import { type PostsAnswer, setWidgetPosts } from "./posts";

/**
 * Promoted posts are stored by the id of their post type. This key is used instead of an id for the posts of
 * all promoted post types together.
 */
export const allPromos = "0";

/**
 * The keys under which a widget's posts are stored: the ids in `postTypeIds`, or else the post type id `idx`, or else
 * the key for all promoted post types.
 */
export function promoKeys({ postTypeIds, idx }: PromoWidgetParams = {}): string[] {
  if (postTypeIds?.length) return [...new Set(postTypeIds.map(String))];
  return [Number(idx) ? String(idx) : allPromos];
}

/**
 * The ids of the post types whose posts a widget shows as banners. `key` is the id of a single post type, or
 * `allPromos` for all promoted post types. Returns undefined if no post type is promoted.
 */
export function kindsOf(key: string, postTypes: readonly NewsfeedPostType[]): number | number[] | undefined {
  if (key !== allPromos) return Number(key);
  const promoted = postTypes.filter(({ contentType }) => contentType === PostContentTypes.PROMO);
  return promoted.length ? promoted.map(({ id }) => id) : undefined;
}

export function setNewsfeedPromoPosts(
  answer: PostsAnswer | null,
  key: string | number,
  state: { promoPosts: PromoPosts },
  status: FetchStatus,
): PromoPosts {
  return { ...state.promoPosts, [key]: { data: setWidgetPosts(answer), fetchStatus: status } };
}

/** Keys of the posts that widgets need and that haven't been requested yet. */
export const waitingPromos = (posts: PromoPosts): string[] =>
  Object.keys(posts).filter((key) => posts[key].fetchStatus === fetchStatus.IDLE);
