/** A post of the newsfeed. Which fields are missing depends on the request and on the type of the post. */
export interface NewsfeedPost {
  id: number;
  title: string;
  /** Identifies the post in URLs. */
  slug: string;
  postTypeId: number;
  postTypeName?: string;
  /** One of `PostContentTypes`. */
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
  /** The content of the post, or the URL of a document. */
  publishedContent?: string | null;
  pinned?: boolean;
  categories?: { categoryName: string }[];
  publishedAt?: string | null;
  createdAt?: string;
  /** Id of the lesson, course or quiz that belongs to the post. */
  contentId?: number | null;
  contentType?: number;
  contentDetails?: Record<string, unknown> | null;
  community?: Record<string, unknown> | null;
}

export interface NewsfeedPostType {
  id: number;
  typeName: string;
  /** One of `PostContentTypes`. */
  contentType: string;
  iconName: string | null;
  postTypeImgSrc: string | null;
}
