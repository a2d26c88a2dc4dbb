/*
 * Adds the parameters of the discussion and notes routes to the global `RouteParams` interface. It
 * contains types alone, so it has no effect at run time.
 */
import type { navigatorScreens as routes } from "@/core/constants";
import type { RouteId } from "@/courses";

/** Whose questions or notes are shown. */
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
