import { type NewEntry, sendOnce } from "@/core/app-state";
import type { ActionContext } from "@/core/store";
import { StripHTML } from "@/core/utils";
import type { CommunityPostAnswer, CommunityPostsAnswer } from "./answers";
import { communityUrls as urls } from "./constants";
import type { CommunityPostDraft } from "./requests";

interface Created {
  post: CommunityPostAnswer;
}

/** The platform may have changed the marks around the words. */
const wordsOf = (html?: string | null) => StripHTML(html ?? "").trim();

/** A post must not stand there twice because an answer was lost. */
export function sendPost(
  { httpApi, store, getState }: ActionContext,
  communityId: number,
  { title = "", content = "", featured_image, attachment_url }: CommunityPostDraft,
  post: NewEntry<Created>["post"],
) {
  const { contentList } = getState().communityBundle.currentCommunityContents;
  const isOwn = (one: CommunityPostAnswer) =>
    one.user?.id === Number(store.selectSharedUserId()) &&
    one.title?.trim() === title.trim() &&
    wordsOf(one.published_content) === wordsOf(content);
  return sendOnce<Created>({
    noteKey: `communityBundle:sent:${communityId}`,
    text: JSON.stringify([title, content, featured_image, attachment_url]),
    newestId: Math.max(0, ...contentList.map(({ id }) => id)),
    post,
    find: async (newerThan, timeout) => {
      const rest = [undefined, undefined, undefined, true, timeout] as const;
      const { response } = await httpApi.get<CommunityPostsAnswer>(
        urls.contents(communityId),
        { page: 1 },
        ...rest,
      );
      const found = response.records?.find((one) => one.id > newerThan && isOwn(one));
      return found && { post: found };
    },
  });
}
