/*
 * Maps a post's content type to an icon and two theme colours. The table holds colour tokens,
 * which are looked up in the given theme at each call, so one table serves different themes.
 */
import type { IconKey } from "@/assets";
import { PostContentTypes } from "@/core/enums";
import type { ColorTheme, ColorToken } from "@/ui-mobile/theme";

type Look = readonly [icon: IconKey, from: ColorToken, to: ColorToken];

/**
 * As a map with string keys, it accepts any type that is passed in, and finds only the entries
 * listed here.
 */
const looks = new Map<string, Look>([
  [PostContentTypes.ARTICLE, ["globe", "color-success-400", "color-success-500"]],
  [PostContentTypes.QUIZ, ["questionmarkCircular", "color-warning-500", "color-warning-600"]],
  [PostContentTypes.VIDEO, ["playCircle", "color-info-500", "color-info-600"]],
  [PostContentTypes.PDF, ["bookClosed", "color-basic-500", "color-basic-600"]],
  [PostContentTypes.PROMO, ["gift", "color-danger-400", "color-danger-500"]],
  [PostContentTypes.COURSE_EMBED, ["questionmarkCircular", "color-warning-300", "color-warning-400"]],
]);
/**
 * Used for types without an entry.
 */
const otherLook: Look = ["gift", "color-info-400", "color-info-500"];

/** The icon (a key of `iconConstants`) and the two colours of a post's kind of content. */
export function getPostTypeItemRenderer(contentType: string | null | undefined, theme: ColorTheme) {
  const [icon, from, to] = looks.get(contentType ?? "") ?? otherLook;
  return { icon, bgColor: [theme[from], theme[to]] as const };
}
