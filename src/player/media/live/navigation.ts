import { navigatorScreens as routes } from "@/core/constants";
import { navigate } from "@/navigation";

export const navigateToLiveWebinarPage = (liveWebinarJoinUrl: string) =>
  navigate(routes.LIVE_WEBINAR, { liveWebinarJoinUrl });

/** The page finds out itself who is learning: routes are stored and written to logs. */
export const navigateToSuperLivePage = (superLiveJoinUrl: string, playerProps: { currentLessonId: number }) =>
  navigate(routes.SUPER_LIVE, { superLiveJoinUrl, playerProps });
