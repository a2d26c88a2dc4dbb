import { navigatorScreens as routes } from "@/core/constants";
import { navigate } from "@/navigation";

export const navigateToLiveWebinarPage = (liveWebinarJoinUrl: string) =>
  navigate(routes.LIVE_WEBINAR, { liveWebinarJoinUrl });

/**
 * Opens the page of a live class. The route contains no data about the learner, because routes are stored and logged.
 * The page reads this data from the store.
 */
export const navigateToSuperLivePage = (superLiveJoinUrl: string, playerProps: { currentLessonId: number }) =>
  navigate(routes.SUPER_LIVE, { superLiveJoinUrl, playerProps });
