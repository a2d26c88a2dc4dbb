/*
 * Builds the row of actions under a post from flags and handlers. `useActions` makes the list for
 * the left side, and `Bookmark` is a separate component on the right with its own state. Both keep
 * the state they show in `useShownFlag`, so a tap can change the icon before the props do. With
 * `enableAsyncLikeAndBookmarkStatus`, a tap only calls the handler.
 */
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { ActionBar, type MenuAction } from "@/ui-mobile/action-bar";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { useShownFlag } from "./useShownFlag";

export interface PostActionsProps {
  /**
   * Like and comment are hidden by default, whereas share and bookmark are shown unless their prop
   * is `false`.
   */
  showLike?: boolean;
  showComment?: boolean;
  showShareButton?: boolean;
  showBookmark?: boolean;
  isLiked?: boolean;
  /** In place of the word "Like". */
  likeCount?: string | number | null;
  isBookmarked?: boolean;
  /** A bookmark request is under way. */
  isBookmarkInProgress?: boolean;
  /** Taps change nothing here; only the props do. */
  enableAsyncLikeAndBookmarkStatus?: boolean;
  onHandleLike?: () => unknown;
  onHandleComment?: () => unknown;
  onHandleShare?: () => unknown;
  onHandleBookmark?: () => unknown;
}

/**
 * Returns the visible actions in the fixed order like, comment, share. The hooks run whether or
 * not like is shown, so toggling `showLike` doesn't change their order.
 */
function useActions(props: PostActionsProps): MenuAction[] {
  const { showLike = false, showComment = false, showShareButton = true, likeCount } = props;
  const { t } = useTranslation("newsfeed");
  const primary = useKittenTheme()["color-primary-500"];
  const [isLiked, flip] = useShownFlag(Boolean(props.isLiked));
  // The icon flips first and the handler is called afterwards. The handler's result isn't awaited
  // or checked here, so a failed request doesn't flip the icon back in this function.
  const like = () => {
    if (!props.enableAsyncLikeAndBookmarkStatus) flip();
    props.onHandleLike?.();
  };
  // A hidden action leaves `false` in the array, which the filter at the end removes. For the like
  // value, `||` makes a count of 0, an empty string and `null` all show the word instead: 0 gives
  // "Like", 5 gives 5.
  return [
    showLike && {
      title: t("like"),
      iconName: isLiked ? iconConstants.heartFill : iconConstants.heart,
      fillColor: isLiked ? primary : undefined,
      value: likeCount || t("like"),
      action: like,
    },
    showComment && {
      title: t("comment"),
      iconName: iconConstants.message,
      value: t("comment"),
      action: () => props.onHandleComment?.(),
    },
    showShareButton && {
      title: t("share"),
      iconName: iconConstants.share,
      value: t("share"),
      action: () => props.onHandleShare?.(),
    },
  ].filter((action) => action !== false);
}

function Bookmark(props: PostActionsProps) {
  const { isBookmarkInProgress = false } = props;
  const { t } = useTranslation("newsfeed");
  const colors = useKittenTheme();
  const [isBookmarked, flip] = useShownFlag(Boolean(props.isBookmarked), isBookmarkInProgress);
  const toggle = () => {
    // During a request a tap neither flips the icon nor calls the handler, so this button can't
    // start a second request.
    if (isBookmarkInProgress) return;
    if (!props.enableAsyncLikeAndBookmarkStatus) flip();
    props.onHandleBookmark?.();
  };
  return (
    <TopNavigationAction
      accessibilityLabel={t("bookmark")}
      aria-pressed={isBookmarked}
      style={{ marginRight: -10 }}
      icon={() => (
        <StatusIcon
          name={isBookmarked ? iconConstants.bookmarkFilled : iconConstants.bookmark}
          color={colors[isBookmarked ? "color-primary-500" : "text-basic-color"]}
          style={{ width: 24, height: 24 }}
        />
      )}
      onPress={toggle}
    />
  );
}

/** Like, comment, share and bookmark. */
export function PostActions(props: PostActionsProps) {
  const { sx } = useTheme();
  const color = useKittenTheme()["text-basic-color"];
  return (
    <ActionBar
      iconColor={color}
      accessoryLeftList={useActions(props)}
      accessoryRight={props.showBookmark === false ? undefined : () => <Bookmark {...props} />}
      style={sx({ paddingHorizontal: 3, paddingRight: 4 })}
    />
  );
}
