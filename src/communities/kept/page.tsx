/*
 * Makes the pages for liked and bookmarked posts available to navigation, each through a template
 * selector that falls back to the screen given as default.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CommunityBookmarks } from "./CommunityBookmarks";
import { CommunityLikes } from "./CommunityLikes";

const Likes = templateSelector("CommunitiesLikesScreen", { default: CommunityLikes });
const Bookmarks = templateSelector("CommunitiesBookmarksScreen", { default: CommunityBookmarks });

export const CommunityLikesPage = navigationGate<PageProps<"communityLikes">>(() => <Likes />);

export default navigationGate<PageProps<"communityBookmarks">>(() => <Bookmarks />);
