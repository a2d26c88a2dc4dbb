import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { type SendChange, useShownFlag, watchTaps } from "@/ui-mobile/calls";

const marks = {
  like: { label: "removeLike", icon: iconConstants.heart, filled: iconConstants.heartFill },
  bookmark: { label: "removeBookmark", icon: iconConstants.bookmark, filled: iconConstants.bookmarkFilled },
} as const;

export type RowMark = keyof typeof marks;

/**
 * Detects double taps on any row. The first tap can remove a row, so the second tap would hit the next row, which has
 * moved up.
 */
const isSecondTap = watchTaps();

/**
 * The icon at the end of a row in a list of liked or bookmarked items. A press removes the like or the bookmark, so the
 * row disappears from the list.
 */
export function useRowMark(mark: RowMark, remove: SendChange) {
  const { t } = useTranslation("newsfeed");
  const [isMarked, flip] = useShownFlag(true);
  const { label, icon, filled } = marks[mark];
  const press = () => {
    if (!isSecondTap() && isMarked) void flip(remove);
  };
  return { label: t(label), iconName: isMarked ? filled : icon, onPress: press };
}
