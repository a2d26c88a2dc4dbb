/*
 * Opens screens for the widgets' callbacks. Apart from `navigateToSpecifiedRoute`, which takes a
 * route name from a config or a caller, each function is tied to a fixed destination.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { LessonParams } from "@/courses";
import { navigate, navigateBack, navigateNamed, type SomeParams } from "@/navigation";

export const widgetNavigation = {
  navigateToSpecifiedRoute: (route: string | undefined, parameters: SomeParams = {}) => {
    // An empty or missing route does nothing. The timestamp makes the parameters differ between
    // presses, and a `params` entry from the caller overrides it.
    if (route) navigateNamed(route, { params: Date.now(), ...parameters });
  },
  goBack: () => navigateBack(),
  navigateToLessonPlayer: (lesson: LessonParams) => navigate(routes.LESSON_PLAYER, lesson),
  navigateToCourseDetails: (product: LessonParams) => navigate(routes.COURSE_DETAILS, product),
  navigateToTestPlayer: (test: RouteParams[typeof routes.TEST_PLAYER]) => navigate(routes.TEST_PLAYER, test),
  navigateToNewsfeedPostDetails: (postId: number | string) =>
    navigate(routes.NEWSFEED_POST_DETAILS, { postId }),
  navigateToNewsfeedPosts: (
    postType: number | undefined,
    contentType: string,
    resetFeedsDetailsFetchData?: boolean,
  ) =>
    navigate(routes.NEWSFEED_POSTS, {
      categoryId: 0,
      postType,
      currentContentTypeId: contentType,
      resetFeedsDetailsFetchData,
    }),
};
