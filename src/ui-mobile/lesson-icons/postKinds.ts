import type { IconKey } from "@/assets";
import { PostContentTypes } from "@/core/enums";
import type { ColorTheme, ColorToken } from "@/ui-mobile/theme";

/**
 * The card in the list of a post type. An article shows its date, a document its author and a course a large picture.
 * Above videos, the list shows those that are live.
 */
export type PostCard = "article" | "video" | "document" | "course";

/** What opens when the learner taps a post: the post itself, or the product or lesson that belongs to it. */
export type PostPage =
  "summary" | "article" | "quiz" | "question" | "document" | "promotedProduct" | "courseSections" | "lesson";

/** How the app shows the posts of one content type. */
export interface PostKind {
  icon: IconKey;
  /** The gradient behind the icon. */
  colors: readonly [from: ColorToken, to: ColorToken];
  card: PostCard;
  page: PostPage;
}

const plainLook = { icon: "gift", colors: ["color-info-400", "color-info-500"], card: "article" } as const;

/** A new kind of post is added here first. The type check then requires everything that the app shows of it. */
const kinds: Record<PostContentTypes, PostKind> = {
  [PostContentTypes.ARTICLE]: {
    icon: "globe",
    colors: ["color-success-400", "color-success-500"],
    card: "article",
    page: "article",
  },
  [PostContentTypes.QUIZ]: {
    icon: "questionmarkCircular",
    colors: ["color-warning-500", "color-warning-600"],
    card: "article",
    page: "quiz",
  },
  [PostContentTypes.VIDEO]: {
    icon: "playCircle",
    colors: ["color-info-500", "color-info-600"],
    card: "video",
    page: "lesson",
  },
  [PostContentTypes.PDF]: {
    icon: "bookClosed",
    colors: ["color-basic-500", "color-basic-600"],
    card: "document",
    page: "document",
  },
  [PostContentTypes.PROMO]: {
    icon: "gift",
    colors: ["color-danger-400", "color-danger-500"],
    card: "article",
    page: "promotedProduct",
  },
  [PostContentTypes.COURSE_EMBED]: {
    icon: "questionmarkCircular",
    colors: ["color-warning-300", "color-warning-400"],
    card: "course",
    page: "courseSections",
  },
  [PostContentTypes.QUESTION_TYPE]: { ...plainLook, page: "question" },
  [PostContentTypes.LESSON_CONTENT]: { ...plainLook, page: "lesson" },
  [PostContentTypes.SLIDE]: { ...plainLook, page: "lesson" },
};

const byName = new Map<unknown, PostKind>(Object.entries(kinds));

/** Servers also send content types that this app doesn't know. */
export const postKind = (contentType: string | null | undefined): PostKind =>
  byName.get(contentType) ?? { ...plainLook, page: "summary" };

/** The icon (a key of `iconConstants`) and the gradient colours of a content type. */
export function getPostTypeItemRenderer(contentType: string | null | undefined, theme: ColorTheme) {
  const { icon, colors } = postKind(contentType);
  return { icon, bgColor: [theme[colors[0]], theme[colors[1]]] as const };
}
