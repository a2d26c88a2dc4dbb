import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { type SendChange, useShownFlag, watchTaps } from "@/ui-mobile/calls";

const marks = {
  like: { label: "removeLike", icon: iconConstants.heart, filled: iconConstants.heartFill },
  bookmark: { label: "removeBookmark", icon: iconConstants.bookmark, filled: iconConstants.bookmarkFilled },
} as const;

export type RowMark = keyof typeof marks;

/** Of all rows: the second tap of a double one hits the row that has come up under the finger. */
const isSecondTap = watchTaps();

/** The mark for which a row is in its list, as the icon at the row's end. A press gives it up, and takes the row away. */
export function useRowMark(mark: RowMark, remove: SendChange) {
  const { t } = useTranslation("newsfeed");
  const [isMarked, flip] = useShownFlag(true);
  const { label, icon, filled } = marks[mark];
  const press = () => {
    if (!isSecondTap() && isMarked) void flip(remove);
  };
  return { label: t(label), iconName: isMarked ? filled : icon, onPress: press };
}
