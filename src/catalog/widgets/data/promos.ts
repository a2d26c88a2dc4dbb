import { type FetchStatus, fetchStatus } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import type { NewsfeedPostType } from "../../models/posts";
import type { PromoPosts, PromoWidgetParams } from "../../models/widgets";
import { type PostsAnswer, setWidgetPosts } from "./posts";

/** Stands for all promoted kinds of post together. */
export const allPromos = "0";

/** Under which keys the posts of a widget stand: the kinds that it names, else its own one, else all together. */
export function promoKeys({ postTypeIds, idx }: PromoWidgetParams = {}): string[] {
  if (postTypeIds?.length) return [...new Set(postTypeIds.map(String))];
  return [Number(idx) ? String(idx) : allPromos];
}

/** What the platform is asked for; nothing when no kind of post is promoted. */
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

/** Keys for which a widget waits and nothing was sent yet. */
export const waitingPromos = (posts: PromoPosts): string[] =>
  Object.keys(posts).filter((key) => posts[key].fetchStatus === fetchStatus.IDLE);
