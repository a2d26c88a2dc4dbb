import { withWidgets } from "@/catalog";
import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { MultiListPostCollections } from "./multi-list/MultiListPostCollections";
import { NewsfeedPosts } from "./NewsfeedPosts";

const PostsScreen = templateSelector("NewsfeedPosts", {
  default: NewsfeedPosts,
  multiList: MultiListPostCollections,
});

export default navigationGate(
  UserLikesAdapter(FeedsAdapter(withWidgets((props: FeedsProps) => <PostsScreen {...props} />))),
);
