/*
 * Maps the discussion and notes routes to their pages and declares the parameters that each route
 * accepts. The parameters are merged into the global `RouteParams` interface, so they are known
 * wherever routes are typed. The map holds functions that return a page, and `satisfies` checks it
 * against `Pages` without widening its keys.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import allDiscussions from "./all/page";
import allNotes from "./notes/page";
import thread from "./thread/page";

/** Route parameters for the course or bundle whose questions or notes are shown. */
interface Place {
  courseId?: RouteId;
  bundleId?: RouteId;
}

declare global {
  interface RouteParams {
    [routes.DISCUSSION]: Place & {
      courseUploadToken?: string | null;
      postId?: RouteId;
      postSeo?: string;
      postLink?: string;
    };
    [routes.DISCUSSION_DETAILS]: Place & { discussionId: number; postId?: RouteId };
    [routes.NOTES]: Place & { lessonId?: RouteId };
  }
}

export const pages = {
  [routes.DISCUSSION]: () => allDiscussions,
  [routes.DISCUSSION_DETAILS]: () => thread,
  [routes.NOTES]: () => allNotes,
} satisfies Pages;
