import type { IconKey } from "@/assets";
import { PostContentTypes } from "@/core/enums";
import type { ColorTheme, ColorToken } from "@/ui-mobile/theme";

/** How a post looks in a list of posts of the same type. */
interface PostCard {
  /** What is shown below the card's title. */
  line: "date" | "author";
  hasLargePicture: boolean;
}

/** What opens when the learner taps a post: the post itself, or the product or lesson that belongs to it. */
export type PostPage =
  "summary" | "article" | "quiz" | "question" | "document" | "promotedProduct" | "courseSections" | "lesson";

/** How the app shows the posts of one content type. */
export interface PostKind {
  icon: IconKey;
  /** The gradient behind the icon. */
  colors: readonly [from: ColorToken, to: ColorToken];
  card: PostCard;
  /** Whether the section "Live now" is shown above the list of posts of this type. */
  hasLivePosts: boolean;
  page: PostPage;
}

const plain = { card: { line: "date", hasLargePicture: false }, hasLivePosts: false } as const;
const other = { ...plain, icon: "gift", colors: ["color-info-400", "color-info-500"] } as const;

const kinds: Record<PostContentTypes, PostKind> = {
  [PostContentTypes.ARTICLE]: {
    ...plain,
    icon: "globe",
    colors: ["color-success-400", "color-success-500"],
    page: "article",
  },
  [PostContentTypes.QUIZ]: {
    ...plain,
    icon: "questionmarkCircular",
    colors: ["color-warning-500", "color-warning-600"],
    page: "quiz",
  },
  [PostContentTypes.VIDEO]: {
    ...plain,
    icon: "playCircle",
    colors: ["color-info-500", "color-info-600"],
    hasLivePosts: true,
    page: "lesson",
  },
  [PostContentTypes.PDF]: {
    ...plain,
    icon: "bookClosed",
    colors: ["color-basic-500", "color-basic-600"],
    card: { line: "author", hasLargePicture: false },
    page: "document",
  },
  [PostContentTypes.PROMO]: {
    ...plain,
    icon: "gift",
    colors: ["color-danger-400", "color-danger-500"],
    page: "promotedProduct",
  },
  [PostContentTypes.COURSE_EMBED]: {
    ...plain,
    icon: "questionmarkCircular",
    colors: ["color-warning-300", "color-warning-400"],
    card: { line: "date", hasLargePicture: true },
    page: "courseSections",
  },
  [PostContentTypes.QUESTION_TYPE]: { ...other, page: "question" },
  [PostContentTypes.LESSON_CONTENT]: { ...other, page: "lesson" },
  [PostContentTypes.SLIDE]: { ...other, page: "lesson" },
};

const byName = new Map<unknown, PostKind>(Object.entries(kinds));

/** How the app shows posts of a content type. The server may send types that the app doesn't know. */
export const postKind = (contentType: string | null | undefined): PostKind =>
  byName.get(contentType) ?? { ...other, page: "summary" };

/** The icon (a key of `iconConstants`) and the gradient colours of a content type. */
export function getPostTypeItemRenderer(contentType: string | null | undefined, theme: ColorTheme) {
  const { icon, colors } = postKind(contentType);
  return { icon, bgColor: [theme[colors[0]], theme[colors[1]]] as const };
}
