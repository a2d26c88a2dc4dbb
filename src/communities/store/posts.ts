import { entriesOf, toDate } from "@/core/utils";
import type { CommunityPostRecord } from "../models";
import type { CommunityPostAnswer, CommunityPostsAnswer } from "./answers";
import { toCommunityPost } from "./records";
import type { CommunityState } from "./state";

type Held = Pick<CommunityState, "currentCommunityContents" | "currentCommunityPost">;
type Change = (post: CommunityPostRecord) => CommunityPostRecord;

/** Applies `change` to each post for which `isMeant` returns true, both in the list and on the open post's page. */
export function changePosts(
  { currentCommunityContents: contents, currentCommunityPost: open }: Held,
  isMeant: (post: CommunityPostRecord) => boolean,
  change: Change,
): Held {
  const changed: Change = (post) => (isMeant(post) ? change(post) : post);
  return {
    currentCommunityContents: { ...contents, contentList: contents.contentList.map(changed) },
    currentCommunityPost: open && changed(open),
  };
}

export const byId = (id: number) => (post: CommunityPostRecord) => post.id === id;

/**
 * Appends a page of posts, or replaces the list if it is the first page. Skips posts that are in the list already,
 * because new posts push older ones onto the next page.
 */
export function addPage(
  held: CommunityState["currentCommunityContents"],
  { records, summary }: CommunityPostsAnswer,
  isFirst: boolean,
): CommunityState["currentCommunityContents"] {
  const before = isFirst ? [] : held.contentList;
  const known = new Set(before.map(({ id }) => id));
  return {
    contentList: [
      ...before,
      ...entriesOf(records)
        .map(toCommunityPost)
        .filter(({ id }) => !known.has(id)),
    ],
    pageNumber: summary?.page_number ?? 1,
    totalMatchedPages: summary?.total_matched_pages ?? 1,
  };
}

/** The like count changes only if `isLiked` does, so applying the same like twice counts once. */
export const likeWith =
  (likeId: number): Change =>
  (post) => {
    const isLiked = likeId > 0;
    const step = Number(isLiked) - Number(post.isLiked);
    return { ...post, isLiked, likeId, likeCount: Math.max(0, post.likeCount + step) };
  };

const timeOf = ({ createdAt }: CommunityPostRecord) => toDate(createdAt ?? 0).getTime();

/** Fields that the author or a moderator can change, by their names in the response. */
const changeable = {
  title: "title",
  summary: "summary",
  published_content: "publishedContent",
  featured_image: "featuredImage",
  attachment_url: "attachmentUrl",
  pinned: "isPinned",
  is_answered: "isAnswered",
} as const;

/**
 * Applies only the fields that the response contains, because the response may lack unchanged fields. Then sorts the
 * list, because the post may have been pinned or unpinned.
 */
export function applyUpdate(held: Held, sent: CommunityPostAnswer): Held {
  const next = toCommunityPost(sent);
  const told = Object.entries(changeable).filter(([name]) => name in sent);
  const change = Object.fromEntries(told.map(([, member]) => [member, next[member]]));
  const changed = changePosts(held, byId(sent.id), (post) => ({ ...post, ...change }));
  const { contentList } = changed.currentCommunityContents;
  const ordered = [...contentList].sort(
    (one, other) => Number(other.isPinned) - Number(one.isPinned) || timeOf(other) - timeOf(one),
  );
  return {
    ...changed,
    currentCommunityContents: { ...changed.currentCommunityContents, contentList: ordered },
  };
}
