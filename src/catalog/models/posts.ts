/** A post of the newsfeed. What the list or the post's kind doesn't bring is missing. */
export interface NewsfeedPost {
  id: number;
  title: string;
  /** Its name in links. */
  slug: string;
  postTypeId: number;
  postTypeName?: string;
  /** One of the kit's `PostContentTypes`. */
  postContentType?: string;
  metaTitle?: string;
  summary?: string;
  featuredImage?: string | null;
  coverVideo?: unknown;
  authorId?: number;
  authorName?: string;
  authorImage?: string | null;
  likeCount?: number;
  isLiked?: boolean;
  commentCount?: number;
  downloadCount?: number;
  /** The body, or the address of a document. */
  publishedContent?: string | null;
  pinned?: boolean;
  categories?: { categoryName: string }[];
  publishedAt?: string | null;
  createdAt?: string;
  /** The lesson, course or quiz that belongs to it. */
  contentId?: number | null;
  contentType?: number;
  contentDetails?: Record<string, unknown> | null;
  community?: Record<string, unknown> | null;
}

export interface NewsfeedPostType {
  id: number;
  typeName: string;
  /** One of the kit's `PostContentTypes`. */
  contentType: string;
  iconName: string | null;
  postTypeImgSrc: string | null;
}
