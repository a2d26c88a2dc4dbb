/*
 * Registers the newsfeed's screens under their route constants and declares the parameters that
 * each of these routes accepts. The declaration merges into the global `RouteParams` interface, so
 * navigation code can look up parameters by the same constants that key `pages`. A new route needs
 * an entry in both places.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { LessonParams, RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import explanation from "./answer-explanation/page";
import bookmarks from "./bookmarks/page";
import embeddedPlayer from "./embed-player/page";
import home from "./home/page";
import likes from "./likes/page";
import postDetails from "./post-details/page";
import posts from "./posts/page";
import liveVideos from "./videos/page";
import widgetDashboard from "./widget-dashboard/page";

/**
 * Every field is optional, so the routes that share this type can be opened without any filter.
 */
interface PostsParams {
  postType?: RouteId;
  currentContentTypeId?: string;
  categoryId?: RouteId;
  /** True if the details of all posts must be loaded again. */
  resetFeedsDetailsFetchData?: boolean | string;
  startDate?: string;
  endDate?: string;
}

declare global {
  interface RouteParams {
    [routes.NEWSFEED]: PostsParams & { screenLabel?: string };
    [routes.NEWSFEED_POSTS]: PostsParams;
    [routes.NEWSFEED_POST_DETAILS]: { postId?: RouteId };
    [routes.NEWSFEED_BOOKMARKS]: undefined;
    [routes.NEWSFEED_LIKES]: undefined;
    /**
     * The embedded player can't be opened without a `postId`, whereas the post details route
     * accepts a missing one.
     */
    [routes.NEWSFEED_EMBED_PLAYER]: LessonParams & { postId: RouteId; embedPlayer?: number };
    [routes.NEWSFEED_ANSWER_EXPLANATION]: { postId: RouteId };
    [routes.VIDEO_VIEW_ALL]: PostsParams;
    [routes.NEWSFEED_WIDGET_DASHBOARD]: undefined;
  }
}

/**
 * `satisfies` checks the map against `Pages` but keeps the exact route keys in its type.
 */
export const pages = {
  [routes.NEWSFEED]: () => home,
  [routes.NEWSFEED_POSTS]: () => posts,
  [routes.NEWSFEED_POST_DETAILS]: () => postDetails,
  [routes.NEWSFEED_BOOKMARKS]: () => bookmarks,
  [routes.NEWSFEED_LIKES]: () => likes,
  [routes.NEWSFEED_ANSWER_EXPLANATION]: () => explanation,
  [routes.NEWSFEED_EMBED_PLAYER]: () => embeddedPlayer,
  [routes.VIDEO_VIEW_ALL]: () => liveVideos,
  [routes.NEWSFEED_WIDGET_DASHBOARD]: () => widgetDashboard,
} satisfies Pages;
