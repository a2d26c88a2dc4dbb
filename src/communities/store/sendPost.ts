import { findNewer, lookUp, type NewEntry, newestOf, sendOnce, wordsOf } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import type { CommunityPostAnswer, CommunityPostsAnswer } from "./answers";
import { communityUrls as urls } from "./constants";
import type { CommunityPostDraft } from "./requests";

interface Created {
  post: CommunityPostAnswer;
}

/** A post must not stand there twice because an answer was lost. */
export function sendPost(
  context: ActionContext,
  communityId: number,
  { title = "", content = "", featured_image, attachment_url }: CommunityPostDraft,
  post: NewEntry<Created>["post"],
) {
  const { contentList } = context.getState().communityBundle.currentCommunityContents;
  const isOwn = (one: CommunityPostAnswer) =>
    one.user?.id === Number(context.store.selectSharedUserId()) &&
    one.title?.trim() === title.trim() &&
    wordsOf(one.published_content) === wordsOf(content);
  return sendOnce<Created>({
    noteKey: `communityBundle:sent:${communityId}`,
    text: JSON.stringify([title, content, featured_image, attachment_url]),
    newerThan: newestOf(contentList.map(({ id }) => id)),
    post,
    find: async (newerThan, timeout) => {
      const url = urls.contents(communityId);
      const { records } = await lookUp<CommunityPostsAnswer>(context, url, { page: 1 }, timeout);
      const found = findNewer(records, newerThan, isOwn);
      return found && { post: found };
    },
  });
}
