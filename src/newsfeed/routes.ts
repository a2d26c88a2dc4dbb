/*
 * Declares which parameters each newsfeed route accepts, by adding entries to the global
 * `RouteParams` interface. The route names are imported as types only, so nothing here exists at
 * run time.
 */
import type { navigatorScreens as routes } from "@/core/constants";
import type { LessonParams, RouteId } from "@/courses";

interface PostsParams {
  postType?: RouteId;
  currentContentTypeId?: string;
  categoryId?: RouteId;
  /** The posts themselves are read anew, too. */
  resetFeedsDetailsFetchData?: boolean | string;
  startDate?: string;
  endDate?: string;
}

/**
 * Interfaces of the same name merge, so other modules can add their own routes. `undefined` marks
 * a route without parameters.
 */
declare global {
  interface RouteParams {
    [routes.NEWSFEED]: PostsParams & { screenLabel?: string };
    [routes.NEWSFEED_POSTS]: PostsParams;
    [routes.NEWSFEED_POST_DETAILS]: { postId?: RouteId };
    [routes.NEWSFEED_BOOKMARKS]: undefined;
    [routes.NEWSFEED_LIKES]: undefined;
    [routes.NEWSFEED_EMBED_PLAYER]: LessonParams & { postId: RouteId; embedPlayer?: number };
    [routes.NEWSFEED_ANSWER_EXPLANATION]: { postId: RouteId };
    [routes.VIDEO_VIEW_ALL]: PostsParams;
    [routes.NEWSFEED_WIDGET_DASHBOARD]: undefined;
  }
}
