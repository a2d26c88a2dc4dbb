/*
 * Converts posts from the server's answers into the models of the two store bundles. `toPost` and
 * `toNewsfeedPost` both start with `readPost`, which decodes the texts, finds the content and
 * picks the author. Each then adds the fields of its own model, with its own choice of defaults.
 * Smaller helpers convert the page counts and prepare bookmark records for listing.
 */
import type { NewsfeedPost } from "@/catalog";
import {
  decodeEscapes,
  entriesOf,
  getTimeFromNow,
  isRecord,
  safeJsonParse,
  s3ToCdnUrlConverter as toCdnUrl,
} from "@/core/utils";
import { postKind } from "@/ui-mobile/lesson-icons";
import type { AllPostDetailedData } from "../feeds/models";
import type { BookmarksAnswer, PageSummary, PostAnswer } from "./answers";

/**
 * Null and undefined become an empty string first, so `decodeEscapes` gets a string even if the
 * field is missing.
 */
const decode = (text?: string | null) => decodeEscapes(text ?? "");

/**
 * The content `{"pdfUrl":"a.pdf"}` gives "a.pdf". Empty content, or content that doesn't parse to
 * a record, gives an empty string, while a record without `pdfUrl` gives undefined, so callers
 * have to expect both.
 */
export function getPdfUrl(content?: string | null): string | undefined {
  const reference = content ? safeJsonParse(content) : undefined;
  if (isRecord(reference)) return reference.pdfUrl as string | undefined;
  console.log("PDF not found");
  return "";
}

/**
 * Converts the fields that `toPost` and `toNewsfeedPost` have in common. The content of a document post is
 * JSON with the document's URL. The URL is only extracted if `contentType` is given.
 */
function readPost(sent: PostAnswer, contentType?: string | null) {
  const { teacher_id, teacher, published_content: content } = sent;
  const isDocument = postKind(contentType).page === "document";
  // In `content`, `|| null` belongs to the decoded text only. An ordinary post with empty text
  // passes null to `toCdnUrl`, while a document passes on whatever `getPdfUrl` returned. An empty
  // `teacher` object counts as no author.
  return {
    id: sent.id,
    title: decode(sent.title),
    slug: decode(sent.slug),
    content: toCdnUrl(isDocument ? getPdfUrl(content) : decode(content) || null),
    author: teacher_id && teacher && Object.keys(teacher).length ? teacher : null,
  };
}

/** Converts a post for the `feedsData` store bundle. */
export function toPost(sent: PostAnswer, contentType?: string): AllPostDetailedData {
  // The `contentType` argument only decides how the content is read. The field of that name in the
  // result comes from the post itself, or is "invalid" if the post has none.
  const { id, title, slug, content, author } = readPost(sent, contentType);
  return {
    totalDownloadCount: sent.download_count || 0,
    feedThumbnailImage: sent.featured_image || null,
    feedThumbnailVideo: sent.cover_video || null,
    id,
    isDiscussionEnabled: sent.is_discussion_enabled || false,
    totalLikedCount: sent.like_count || 0,
    metaTitle: sent.meta_title || null,
    isPinnedPost: sent.pinned || false,
    postTypeId: sent.post_type_id,
    contentType: sent.content_type || "invalid",
    publishedAt: sent.published_at,
    createdAt: sent.created_at,
    publishedAtDisplayText: sent.published_at ? getTimeFromNow(sent.published_at) : "",
    publishedContent: content,
    slugTitle: slug,
    feedSummary: sent.summary || null,
    authorId: sent.teacher_id || null,
    authorDetails: author && {
      authorId: author.id,
      authorName: author.name,
      authorImage: author.profile_photo_file_name,
    },
    title,
    totalComments: sent.comment_count || 0,
    contentId: sent.content_id || 0,
    publishedStatus: sent.status,
  };
}

/** Converts a post for the `newsfeedData` store bundle. */
export function toNewsfeedPost(sent: PostAnswer, contentType?: string | null): NewsfeedPost {
  // Missing counts stay undefined here, whereas `toPost` turns them into 0. A missing `is_liked`
  // counts as not liked.
  const { id, title, slug, content, author } = readPost(sent, contentType);
  return {
    id,
    title,
    postTypeId: sent.post_type_id ?? 0,
    metaTitle: decode(sent.meta_title),
    slug,
    summary: sent.summary ?? undefined,
    featuredImage: toCdnUrl(sent.featured_image),
    authorId: sent.teacher_id ?? undefined,
    authorName: author?.name,
    authorImage: toCdnUrl(author?.profile_photo_file_name),
    likeCount: sent.like_count,
    commentCount: sent.comment_count,
    downloadCount: sent.download_count,
    publishedContent: content ?? "",
    pinned: sent.pinned,
    publishedAt: sent.published_at,
    createdAt: sent.created_at,
    contentId: sent.content_id,
    isLiked: Boolean(sent.is_liked),
  };
}

/**
 * The bookmark page relies on these numbers: it takes a total of 0 pages to mean that nothing has
 * been fetched yet.
 */
export const toSummary = (sent: PageSummary) => ({
  totalMatchedRecords: sent.total_matched_records,
  totalMatchedPages: sent.total_matched_pages,
  pageNumber: sent.page_number,
});

/** Leaves out bookmarks without a post, because they can't be listed. */
export const withPosts = ({ records }: BookmarksAnswer) =>
  entriesOf(records).flatMap(({ post, ...bookmark }) => (post ? [{ ...bookmark, post }] : []));
