/*
 * Creates a community post through `sendDraft`, which gets one function that posts and one that
 * looks for an equal post on the server. The post is unwrapped for `sendDraft` and wrapped again
 * at the end, so callers receive the shape of the server's own answer.
 */
import { lookUp, sendDraft, wordsOf } from "@/core/app-state";
import type { ApiResult } from "@/core/http";
import type { SentNote } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { entriesOf } from "@/core/utils";
import type { CommunityPostAnswer, CommunityPostsAnswer } from "./answers";
import { communityUrls as urls } from "./constants";
import type { CommunityPostDraft } from "./requests";

interface Created {
  post: CommunityPostAnswer;
}

/** Creates a post. A retry after a lost response doesn't create a duplicate. */
export async function sendPost(
  context: ActionContext,
  communityId: number,
  postTypeId: number,
  draft: CommunityPostDraft,
  note?: SentNote,
): Promise<ApiResult<Created>> {
  const { title = "", content = "" } = draft;
  // Drops falsy values: { title: "A", summary: "", pinned: false } sends only the title.
  const given = Object.fromEntries(Object.entries(draft).filter(([, value]) => value));
  const body = { community_post: { post_type_id: postTypeId, ...given } };
  const { contentList } = context.getState().communityBundle.currentCommunityContents;
  // An empty list may just mean that no posts were loaded yet, so the known ids are then left
  // undefined.
  const { response } = await sendDraft<CommunityPostAnswer>({
    note,
    known: contentList.length ? contentList.map(({ id }) => id) : undefined,
    post: async () => {
      const { response } = await context.httpApi.post<Created>(urls.posts(communityId), body);
      return { response: response.post };
    },
    // A post is equal if author, trimmed title and words of the text all match. Only the first
    // page is searched.
    readEqual: async (timeout) => {
      const url = urls.contents(communityId);
      const { records } = await lookUp<CommunityPostsAnswer>(context, url, { page: 1 }, timeout);
      return entriesOf(records).filter(
        (one) =>
          one.user?.id === Number(context.store.selectSharedUserId()) &&
          one.title?.trim() === title.trim() &&
          wordsOf(one.published_content) === wordsOf(content),
      );
    },
  });
  return { response: { post: response } };
}
