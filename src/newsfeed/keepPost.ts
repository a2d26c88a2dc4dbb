import { lookUp, sendOnce } from "@/core/app-state";
import { newsfeedPaths as paths } from "@/core/constants";
import { noteAt } from "@/core/storage";
import type { ActionContext } from "@/core/store";

/** Bookmark record of the platform. */
export interface KeptPost {
  id: number;
  post_id?: number;
  product_type?: number | string;
}

export interface Kept {
  notebook: KeptPost;
}

/** Product types of newsfeed posts and community posts, which have separate bookmark lists. */
const KINDS = [2, 3];

/** Bookmarks a post. A retry after a lost response doesn't create a second bookmark. */
export const keepPost = (context: ActionContext, bundle: string, postId: number, notes?: string) =>
  sendOnce<Kept>({
    note: noteAt(`${bundle}:sent:${postId}`),
    post: () =>
      context.httpApi.post(paths.NOTEBOOKS_API, { notebook: { post_id: postId, ...(notes && { notes }) } }),
    find: async (_, timeout) => {
      for (const product_type of KINDS) {
        const query = { product_type, forceRefresh: true };
        const { records } = await lookUp<{ records?: ({ id: number; post_id: number } | null)[] }>(
          context,
          paths.NOTEBOOKS_API,
          query,
          timeout,
        );
        const notebook = records?.find((one) => one?.post_id === postId);
        if (notebook) return { notebook };
      }
    },
  });
