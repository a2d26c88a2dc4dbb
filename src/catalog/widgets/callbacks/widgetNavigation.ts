import { navigatorScreens as routes } from "@/core/constants";
import { navigate, navigateBack } from "@/navigation";

/** Where the widgets lead. */
export const widgetNavigation = {
  navigateToSpecifiedRoute: (route: string | undefined, parameters: object = {}) => {
    if (route) navigate(route, { params: Date.now(), ...parameters });
  },
  goBack: () => navigateBack(),
  navigateToLessonPlayer: (parameters: object) => navigate(routes.LESSON_PLAYER, { ...parameters }),
  navigateToCourseDetails: (parameters: object) =>
    navigate(routes.COURSE_DETAILS, { ...parameters, navigationId: Date.now() }),
  navigateToTestPlayer: (parameters: object) =>
    navigate(routes.TEST_PLAYER, { ...parameters, navigationId: Date.now() }),
  navigateToNewsfeedPostDetails: (postId: number | string) =>
    navigate(routes.NEWSFEED_POST_DETAILS, { postId, navigationId: Date.now() }),
  navigateToNewsfeedPosts: (
    postType: number | undefined,
    contentType: string,
    resetFeedsDetailsFetchData?: boolean,
  ) =>
    navigate(routes.NEWSFEED_POSTS, {
      categoryId: 0,
      postType,
      currentContentTypeId: contentType,
      navigationId: Date.now(),
      resetFeedsDetailsFetchData,
    }),
};
