/*
 * Maps the community routes to functions that return their pages, checked against `Pages`.
 */
import dashboard from "@/communities/dashboard/page";
import bookmarks, { CommunityLikesPage as likes } from "@/communities/kept/page";
import list from "@/communities/list/page";
import members from "@/communities/members/page";
import post from "@/communities/post/page";
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "../pageProps";

export const communities = {
  [routes.COMMUNITIES]: () => list,
  [routes.COMMUNITY_DASHBOARD]: () => dashboard,
  [routes.COMMUNITY_POST_DETAILS]: () => post,
  [routes.COMMUNITY_MEMBERS]: () => members,
  // Likes and bookmarks come from one module, likes as a named export and bookmarks as the default
  // one.
  [routes.COMMUNITY_LIKES]: () => likes,
  [routes.COMMUNITY_BOOKMARKS]: () => bookmarks,
} satisfies Pages;
