import type { navigatorScreens as routes } from "@/core/constants";
import type { RouteId } from "@/courses";

/** By its name in addresses, which the school's own pages call otherwise. */
interface CommunityParams {
  communityTitle?: string;
  communitySlug?: string;
}

declare global {
  interface RouteParams {
    [routes.COMMUNITIES]: undefined;
    [routes.COMMUNITY_DASHBOARD]: CommunityParams;
    [routes.COMMUNITY_POST_DETAILS]: CommunityParams & {
      /** Without one the page is the form for a new post. */
      postId?: RouteId;
      postTitle?: string;
      editMode?: boolean | string;
      /** The post was not opened from the community's list. */
      hideNextAndPrev?: boolean | string;
    };
    [routes.COMMUNITY_MEMBERS]: CommunityParams;
    [routes.COMMUNITY_LIKES]: undefined;
    [routes.COMMUNITY_BOOKMARKS]: undefined;
  }
}
