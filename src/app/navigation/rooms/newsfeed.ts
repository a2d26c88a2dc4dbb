/*
 * Maps the newsfeed routes to functions that return their pages, from the feed itself to
 * bookmarks, likes, videos and widgets. Each function only hands over the imported component; it
 * neither creates nor renders it.
 */
import { navigatorScreens as routes } from "@/core/constants";
import explanation from "@/newsfeed/answer-explanation/page";
import bookmarks from "@/newsfeed/bookmarks/page";
import embeddedPlayer from "@/newsfeed/embed-player/page";
import home from "@/newsfeed/home/page";
import likes from "@/newsfeed/likes/page";
import postDetails from "@/newsfeed/post-details/page";
import posts from "@/newsfeed/posts/page";
import liveVideos from "@/newsfeed/videos/page";
import widgetDashboard from "@/newsfeed/widget-dashboard/page";
import type { Pages } from "../pageProps";

export const newsfeed = {
  [routes.NEWSFEED]: () => home,
  [routes.NEWSFEED_POSTS]: () => posts,
  [routes.NEWSFEED_POST_DETAILS]: () => postDetails,
  [routes.NEWSFEED_BOOKMARKS]: () => bookmarks,
  [routes.NEWSFEED_EMBED_PLAYER]: () => embeddedPlayer,
  // The newsfeed has its own explanation page. `ANSWER_EXPLANATION` in the exams map leads to a
  // different module.
  [routes.NEWSFEED_ANSWER_EXPLANATION]: () => explanation,
  [routes.NEWSFEED_LIKES]: () => likes,
  [routes.VIDEO_VIEW_ALL]: () => liveVideos,
  [routes.NEWSFEED_WIDGET_DASHBOARD]: () => widgetDashboard,
} satisfies Pages;
