import type { ValueOf } from "./table";

/**
 * What a newsfeed post contains. Each post type that a school defines, such as "Notices", has one of these
 * content types. The default is `ARTICLE`.
 */
export const PostContentTypes = Object.freeze({
  PROMO: "promo_type",
  ARTICLE: "article_type",
  QUIZ: "quiz_type",
  VIDEO: "video_type",
  PDF: "pdf_type",
  COURSE_EMBED: "course_embed_type",
  QUESTION_TYPE: "question_type",
  LESSON_CONTENT: "lesson_content",
  SLIDE: "slide_type",
} as const);
export type PostContentTypes = ValueOf<typeof PostContentTypes>;

export const FeedsContentTypes = PostContentTypes;
