import { navigatorScreens as routes } from "@/core/constants";
import type { RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import dashboard from "./dashboard/page";
import bookmarks, { CommunityLikesPage as likes } from "./kept/page";
import list from "./list/page";
import members from "./members/page";
import post from "./post/page";

/**
 * Both parameters hold the community's slug. The app's screens use `communityTitle`, the school's web pages
 * `communitySlug`.
 */
interface CommunityParams {
  communityTitle?: string;
  communitySlug?: string;
}

declare global {
  interface RouteParams {
    [routes.COMMUNITIES]: undefined;
    [routes.COMMUNITY_DASHBOARD]: CommunityParams;
    [routes.COMMUNITY_POST_DETAILS]: CommunityParams & {
      /** Without a post id, the page shows the form for a new post. */
      postId?: RouteId;
      postTitle?: string;
      editMode?: boolean | string;
      /** Set if the post wasn't opened from the community's list, so there is no next or previous post. */
      hideNextAndPrev?: boolean | string;
    };
    [routes.COMMUNITY_MEMBERS]: CommunityParams;
    [routes.COMMUNITY_LIKES]: undefined;
    [routes.COMMUNITY_BOOKMARKS]: undefined;
  }
}

export const pages = {
  [routes.COMMUNITIES]: () => list,
  [routes.COMMUNITY_DASHBOARD]: () => dashboard,
  [routes.COMMUNITY_POST_DETAILS]: () => post,
  [routes.COMMUNITY_MEMBERS]: () => members,
  [routes.COMMUNITY_LIKES]: () => likes,
  [routes.COMMUNITY_BOOKMARKS]: () => bookmarks,
} satisfies Pages;
