import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { ActionBar, type ActionBarProps, type MenuAction } from "@/ui-mobile/action-bar";
import { type SendChange, useShownFlag } from "@/ui-mobile/calls";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface PostActionsProps {
  showLike?: boolean;
  showComment?: boolean;
  showShareButton?: boolean;
  showBookmark?: boolean;
  isLiked?: boolean;
  /** Number of likes, which is shown in place of the label "Like". */
  likeCount?: string | number | null;
  isBookmarked?: boolean;
  /**
   * Whether the icons for the like and the bookmark only change when the props change. By default, a tap changes the
   * icon at once.
   */
  enableAsyncLikeAndBookmarkStatus?: boolean;
  onHandleLike?: SendChange;
  onHandleComment?: () => unknown;
  onHandleShare?: () => unknown;
  onHandleBookmark?: SendChange;
  /** Renders a view in place of the bookmark button. */
  accessoryRight?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * In a wide window, limits the actions to a centred column, such as "text". A bar at the bottom of a page
   * must have the same column as the page's content.
   */
  column?: ActionBarProps["column"];
}

const notTaken: SendChange = () => false;

function useActions(props: PostActionsProps): MenuAction[] {
  const { showLike = false, showComment = false, showShareButton = true, likeCount } = props;
  const { t } = useTranslation("newsfeed");
  const primary = useKittenTheme()["color-primary-500"];
  const [isLiked, flip] = useShownFlag(Boolean(props.isLiked), props.enableAsyncLikeAndBookmarkStatus);
  return [
    showLike && {
      title: t("like"),
      iconName: isLiked ? iconConstants.heartFill : iconConstants.heart,
      fillColor: isLiked ? primary : undefined,
      value: likeCount || t("like"),
      action: () => flip(props.onHandleLike ?? notTaken),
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

type BookmarkProps = Pick<
  PostActionsProps,
  "isBookmarked" | "enableAsyncLikeAndBookmarkStatus" | "onHandleBookmark"
>;

export function PostBookmark(props: BookmarkProps) {
  const { t } = useTranslation("newsfeed");
  const colors = useKittenTheme();
  const [isBookmarked, flip] = useShownFlag(
    Boolean(props.isBookmarked),
    props.enableAsyncLikeAndBookmarkStatus,
  );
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
      onPress={() => flip(props.onHandleBookmark ?? notTaken)}
    />
  );
}

export function PostActions(props: PostActionsProps) {
  const { sx } = useTheme();
  const color = useKittenTheme()["text-basic-color"];
  const bookmark = props.showBookmark === false ? undefined : () => <PostBookmark {...props} />;
  return (
    <ActionBar
      column={props.column}
      iconColor={color}
      accessoryLeftList={useActions(props)}
      accessoryRight={props.accessoryRight ?? bookmark}
      style={[sx({ paddingHorizontal: 3, paddingRight: 4 }), props.style]}
    />
  );
}
