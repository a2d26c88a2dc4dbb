import type { ReactNode } from "react";
import { isSwitchedOn } from "@/core/config";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PostActions } from "@/ui-mobile/post-cards";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { PostScreen } from "../PostDetailsContent";

/** The foot of a post's page. Its action bar has a padding of its own. */
export function PostFoot({ children }: { children: ReactNode }) {
  const borderColor = useKittenTheme()["border-basic-color-2"];
  return (
    <BottomScreenActionBar
      stacked
      column="text"
      style={{ paddingVertical: 0, paddingHorizontal: 0, borderColor }}
    >
      {children}
    </BottomScreenActionBar>
  );
}

interface PostBarProps extends PostScreen {
  /** Shown at the end of the bar. */
  children?: ReactNode;
}

/** Action bar with like, comment and share. */
export function PostBar({ data, callbacks, children }: PostBarProps) {
  const { currentFeedDetailedData: post, feedsUserLikedPosts } = data.feedsBundleData;
  const { is_like_enabled, discussion_enabled_for_posts } = data.customerConfigData;
  if (!post) return null;
  const like = feedsUserLikedPosts[post.id];
  return (
    <PostFoot>
      <PostActions
        showLike={isSwitchedOn(is_like_enabled)}
        showComment={isSwitchedOn(discussion_enabled_for_posts)}
        isLiked={Boolean(like)}
        onHandleLike={() => callbacks.updateLike?.(post.id, Boolean(like), like?.id) ?? false}
        onHandleComment={() => callbacks.goToNewsFeedComments(post.id, post.slugTitle)}
        onHandleShare={() => callbacks.sharePost(post)}
        accessoryRight={() => children}
      />
    </PostFoot>
  );
}
