import type { ValueOf } from "./table";

/** Content types of newsfeed posts. Each post type of a school has a content type, by default `ARTICLE`. */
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
