/*
 * Wraps the post page in three layers, with the likes adapter outermost, then the feeds adapter,
 * then a navigation gate for the post details screen; the innermost component passes the feeds
 * props to the templated page.
 */
import { navigatorScreens } from "@/core/constants";
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { FeedsAdapter, type FeedsProps } from "../feeds/FeedsAdapter";
import { UserLikesAdapter } from "../likes/UserLikesAdapter";
import { NewsfeedPostDetails } from "./NewsfeedPostDetails";

const PostDetails = templateSelector("NewsfeedPostDetails", { default: NewsfeedPostDetails });

export default UserLikesAdapter<PageProps<"newsfeedPostDetails">>(
  FeedsAdapter(
    navigationGate((props: FeedsProps) => <PostDetails {...props} />, navigatorScreens.NEWSFEED_POST_DETAILS),
  ),
);
