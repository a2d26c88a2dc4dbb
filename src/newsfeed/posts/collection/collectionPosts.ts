import { toDate } from "@/core/utils";
import type { ListSection } from "@/ui-mobile/collections";
import { dayLabel } from "../../feeds/feedsHelper";
import type { AllPostDetailedData } from "../../feeds/models";

type PostsById = Readonly<Record<number, AllPostDetailedData>>;

const timeOf = ({ publishedAt }: AllPostDetailedData) => toDate(publishedAt || 0).getTime();

/**
 * Sorts the posts from newest to oldest. In a list with sections, pinned posts are left out, because the header of the
 * list shows them.
 */
export const orderPosts = (ids: readonly number[], posts: PostsById, isSectioned: boolean) =>
  ids
    .map((id) => posts[id])
    .filter((post) => post && !(isSectioned && post.isPinnedPost))
    .sort((one, other) => timeOf(other) - timeOf(one));

/** Groups posts by the day of publication or by the value of another property. */
export function sectionPosts(posts: readonly AllPostDetailedData[], key = "publishedAt") {
  const sections = new Map<unknown, AllPostDetailedData[]>();
  for (const post of posts) {
    const shared = post as unknown as Record<string, unknown>;
    const title = key === "publishedAt" ? dayLabel(post.publishedAt) : shared[key];
    const section = sections.get(title);
    if (section) section.push(post);
    else sections.set(title, [post]);
  }
  return [...sections].map(
    ([title, data]): ListSection<AllPostDetailedData> => ({
      title,
      data,
      config: { showHeaderAndFooter: true },
    }),
  );
}
