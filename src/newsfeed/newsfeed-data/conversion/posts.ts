import type { NewsfeedPost } from "@/catalog";
import { navigatorScreens as screens } from "@/core/constants";
import { PostContentTypes } from "@/core/enums";
import { appendNew, decodeEscapes, entriesOf, s3ToCdnUrlConverter } from "@/core/utils";
import type { PostAnswer, PostsAnswer } from "../../feeds/answers";
import { getPdfUrl } from "../../feeds/records";
import type { NewsfeedAllPosts, NewsfeedSummary } from "../../models";
import { NewsfeedStates, type NewsfeedStep } from "../constants";

export type SentPost = PostAnswer & { is_liked?: boolean; community?: Record<string, unknown> | null };
export type PostsPage = Partial<PostsAnswer>;

const decode = (text?: string | null) => decodeEscapes(text ?? "");

const authorOf = ({ teacher_id, teacher }: SentPost) =>
  teacher_id && teacher
    ? { authorName: teacher.name, authorImage: s3ToCdnUrlConverter(teacher.profile_photo_file_name) }
    : {};

/** `kind` is the content of the post's type: a document's post holds the document's address. */
export const toPost = (post: SentPost, kind?: string | null): NewsfeedPost => ({
  id: post.id,
  title: decode(post.title),
  postTypeId: post.post_type_id ?? 0,
  metaTitle: decode(post.meta_title),
  slug: decode(post.slug),
  summary: post.summary ?? undefined,
  featuredImage: s3ToCdnUrlConverter(post.featured_image),
  authorId: post.teacher_id ?? undefined,
  ...authorOf(post),
  likeCount: post.like_count,
  commentCount: post.comment_count,
  downloadCount: post.download_count,
  publishedContent:
    kind === PostContentTypes.PDF
      ? s3ToCdnUrlConverter(getPdfUrl(post.published_content))
      : decode(s3ToCdnUrlConverter(post.published_content)),
  pinned: post.pinned,
  publishedAt: post.published_at,
  createdAt: post.created_at,
  contentId: post.content_id,
  isLiked: Boolean(post.is_liked),
});

export const toSummary = (sent?: Partial<PostsAnswer["summary"]> | null): NewsfeedSummary =>
  sent
    ? {
        pageNumber: sent.page_number,
        totalMatchedPages: sent.total_matched_pages,
        totalMatchedRecords: sent.total_matched_records,
      }
    : {};

const byId = (posts: readonly NewsfeedPost[]) => Object.fromEntries(posts.map((post) => [post.id, post]));

interface Asked {
  newsfeedState: NewsfeedStep;
  screen?: string | null;
  contentKind?: string | null;
}

const wholeLists: readonly unknown[] = [screens.NEWSFEED, screens.NEWSFEED_POST_TYPES];
const changes: readonly NewsfeedStep[] = [NewsfeedStates.CHANGE_CATEGORY, NewsfeedStates.CHANGE_TAG];

/** A list with one more page, or begun anew. Live posts are those of the page that came last. */
export function setNewsfeedPosts(page: PostsPage, held: NewsfeedAllPosts, asked: Asked): NewsfeedAllPosts {
  const isAnew = changes.includes(asked.newsfeedState) || wholeLists.includes(asked.screen);
  const listed = entriesOf(page.all_posts).map((post) => toPost(post, asked.contentKind));
  const live = entriesOf(page.slider_posts).map((post) => toPost(post));
  const sliderPostIds = appendNew(
    [],
    live.map(({ id }) => id),
  );
  return {
    allPosts: { ...(!isAnew && held.allPosts), ...byId(listed) },
    postIds: appendNew(
      isAnew ? [] : held.postIds,
      listed.map(({ id }) => id),
    ).filter((id) => !sliderPostIds.includes(id)),
    sliderPosts: byId(live),
    sliderPostIds,
    summary: toSummary(page.summary),
  };
}
