import { segmentQuery } from "@/catalog";
import { deleteOnce, lookUp, sendOnce } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { newsfeedPaths as paths, uploadTypes, urls } from "@/core/constants";
import { noteAt } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { BOOKMARK_TYPE_COMMUNITY, BOOKMARK_TYPE_POST } from "../newsfeed-data/constants";
import type {
  BookmarkAnswer,
  BookmarksAnswer,
  CategoriesAnswer,
  PostAnswer,
  PostDetailsAnswer,
  PostsAnswer,
  PostTypesAnswer,
} from "./answers";

const STRAY = /%(?![0-9a-f]{2})|[\s/\\?#"<>^`{|}]/gi;

/** Escapes a slug for use in a URL. Escape sequences that the slug already contains are kept. */
export const slugInAddress = (slug: string): string =>
  slug.replace(STRAY, (character) => encodeURIComponent(character));

const school = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

/** Whether a query parameter is sent. Empty lists are left out, because the server would find no matches for them. */
const isGiven = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));
const given = (query: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(query).filter(([, value]) => isGiven(value)));

export interface PostsFilter {
  page?: number;
  category_id?: number | null;
  tag_ids?: readonly number[] | null;
  post_type_id?: number | readonly number[] | null;
  segmentId?: number | null;
  /** First and last day of the posts, both inclusive. If only one of them is given, it is ignored. */
  start_date?: string;
  end_date?: string;
}

const postsQuery = ({ segmentId, start_date, end_date, ...filter }: PostsFilter) => ({
  ...school(),
  ...given({ ...filter }),
  ...segmentQuery(segmentId),
  ...(start_date && end_date && { start_date, end_date }),
});

const read = <Reply>({ httpApi }: ActionContext, url: string, query: Record<string, unknown> = school()) => ({
  key: [url, JSON.stringify(query)],
  request: () => httpApi.get<Reply>(url, query),
});

/** The newsfeed's read requests. `key` identifies the requested data, and `request` sends the request. */
export const reads = {
  posts: (context: ActionContext, filter: PostsFilter) =>
    read<PostsAnswer>(context, paths.NEWSFEED_API, postsQuery(filter)),
  post: (context: ActionContext, slug: string | number) =>
    read<PostDetailsAnswer>(context, `${paths.NEWSFEED_SLUG_API}/${slugInAddress(String(slug))}`),
  postTypes: (context: ActionContext) => read<PostTypesAnswer>(context, paths.NEWSFEED_POST_TYPES_API),
  categories: (context: ActionContext, segmentId?: number | null) =>
    read<CategoriesAnswer>(context, paths.CATEGORIES_API, { ...school(), ...segmentQuery(segmentId) }),
  bookmarks: (context: ActionContext, product_type: number, page?: number | null, post_id?: unknown) => ({
    ...read<BookmarksAnswer>(context, paths.NOTEBOOKS_API, { product_type, ...given({ page, post_id }) }),
    // The list requests the next page as soon as it shows the cached first page. The first page may still be refreshing
    // then, and `isFurther` prevents this refresh from being cancelled.
    isFurther: Boolean(page),
  }),
};

async function findBookmark(context: ActionContext, postId: number, timeout?: number) {
  for (const product_type of [BOOKMARK_TYPE_POST, BOOKMARK_TYPE_COMMUNITY]) {
    const query = { product_type, forceRefresh: true };
    const { records } = await lookUp<Partial<BookmarksAnswer>>(context, paths.NOTEBOOKS_API, query, timeout);
    const notebook = records?.find((one) => one?.post_id === postId);
    if (notebook) return { notebook };
  }
}

export const writes = {
  /** A retry after a lost response doesn't create a second bookmark. */
  addBookmark: (context: ActionContext, postId: number, notes?: string) =>
    sendOnce<{ notebook: BookmarkAnswer }>({
      note: noteAt(`feedsData:sent:${postId}`),
      post: () =>
        context.httpApi.post(paths.NOTEBOOKS_API, { notebook: { post_id: postId, ...given({ notes }) } }),
      find: (_, timeout) => findBookmark(context, postId, timeout),
    }),
  removeBookmark: ({ httpApi }: ActionContext, bookmarkId: number) =>
    deleteOnce(bookmarkId, httpApi.delete<BookmarkAnswer>(`${paths.NOTEBOOKS_API}/${bookmarkId}`)),
  answerQuestion: ({ httpApi }: ActionContext, postId: number, answer_option: number) =>
    httpApi.patch<{ post: PostAnswer }>(`${paths.NEWSFEED_API}/${postId}`, { answer_option, ...school() }),
  countDownload: ({ httpApi }: ActionContext, postId: number) =>
    httpApi.patch(`${paths.NEWSFEED_API}/${postId}`, undefined, { is_downloaded: true }),
  signExplanationUrl: (
    { httpApi }: ActionContext,
    question: { user_id: number; token: string; question_id: number },
    lastFetchId: number,
  ) =>
    httpApi.post<{ content_signed_url: string }>(
      urls.PRE_SIGNED_URL,
      { ...question, action: uploadTypes.ANSWER_EXPLANATION },
      undefined,
      lastFetchId,
    ),
};
