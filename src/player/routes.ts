import type { navigatorScreens as routes } from "@/core/constants";
import type { LessonParams } from "@/courses";

declare global {
  interface RouteParams {
    [routes.LESSON_PLAYER]: LessonParams & {
      currentProductType?: number | string;
      /** The lesson as the classroom's pages name it. The app notes it before it opens the player. */
      params?: unknown;
    };
    [routes.STANDALONE_PDF_PLAYER]: undefined;
    [routes.STANDALONE_STH_PLAYER]: undefined;
    [routes.LIVE_WEBINAR]: { liveWebinarJoinUrl: string };
    [routes.SUPER_LIVE]: { superLiveJoinUrl: string; playerProps: { currentLessonId: number } };
    [routes.QR_CODE_COMPONENT]: undefined;
    [routes.QR_PLAYER]: undefined;
  }
}
