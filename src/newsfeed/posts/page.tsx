/*
 * Assembles the page for the posts of a type from adapters, widgets, a navigation gate and a
 * template that picks the layout.
 */
import { withWidgets } from "@/catalog";
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { MultiListPostCollections } from "./multi-list/MultiListPostCollections";
import { NewsfeedPosts } from "./NewsfeedPosts";

const PostsScreen = templateSelector("NewsfeedPosts", {
  default: NewsfeedPosts,
  multiList: MultiListPostCollections,
});

/**
 * The outermost wrapper comes first. The layout sits innermost and receives all props that reach
 * the gate, typed as `FeedsProps`.
 */
export default UserLikesAdapter<PageProps<"newsfeedPosts">>(
  FeedsAdapter(
    withWidgets(
      navigationGate((props: FeedsProps) => <PostsScreen {...props} />, navigatorScreens.NEWSFEED_POSTS),
    ),
  ),
);
