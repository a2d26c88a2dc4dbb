import type { ReactNode } from "react";
import { isSwitchedOn } from "@/core/config";
import { PostActions } from "@/ui-mobile/post-cards";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { PostScreen } from "../PostDetailsContent";

interface PostBarProps extends PostScreen {
  /** Shown at the end of the bar. */
  children?: ReactNode;
  /** Height of the bar, as an index into the theme's list of sizes. */
  height?: number;
}

/** Action bar with like, comment and share. */
export function PostBar({ data, callbacks, children, height = 6 }: PostBarProps) {
  const borderTopColor = useKittenTheme()["border-basic-color-2"];
  const { sx } = useTheme();
  const { currentFeedDetailedData: post, feedsUserLikedPosts } = data.feedsBundleData;
  const { is_like_enabled, discussion_enabled_for_posts } = data.customerConfigData;
  if (!post) return null;
  const like = feedsUserLikedPosts[post.id];
  return (
    <PostActions
      column="text"
      showLike={isSwitchedOn(is_like_enabled)}
      showComment={isSwitchedOn(discussion_enabled_for_posts)}
      isLiked={Boolean(like)}
      onHandleLike={() => callbacks.updateLike?.(post.id, Boolean(like), like?.id) ?? false}
      onHandleComment={() => callbacks.goToNewsFeedComments(post.id, post.slugTitle)}
      onHandleShare={() => callbacks.sharePost(post)}
      accessoryRight={() => children}
      style={[sx({ minHeight: height }), { borderTopWidth: 1, borderTopColor }]}
    />
  );
}
