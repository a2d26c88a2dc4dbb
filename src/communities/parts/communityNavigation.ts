/*
 * Turns the community pages' moves into calls of navigate, so that callers pass plain values while
 * the route names and the shape of the parameters are settled here.
 */
import { navigatorScreens as routes } from "@/core/constants";
import { courseType as kinds } from "@/courses";
import { navigate, navigateBack } from "@/navigation";

export const communityNavigation = {
  navigateBack: () => navigateBack(),
  // An empty title counts as no title and leads to COMMUNITIES.
  navigateToCommunities: (communityTitle?: string) =>
    communityTitle ? navigate(routes.COMMUNITY_DASHBOARD, { communityTitle }) : navigate(routes.COMMUNITIES),
  /** Without a post id, the page shows the form for a new post. */
  navigateToCommunityPostDetails: (communityTitle: string, postId?: number, more: object = {}) =>
    navigate(routes.COMMUNITY_POST_DETAILS, { communityTitle, postId, ...more }),
  navigateToCommunityBookmarks: () => navigate(routes.COMMUNITY_BOOKMARKS),
  navigateToCommunityLikes: () => navigate(routes.COMMUNITY_LIKES),
  navigateToDiscussions: (postId: number, postSeo: string, postLink: string) =>
    navigate(routes.DISCUSSION, { postId, postSeo, postLink }),
  // The id goes into either courseId or bundleId, and the other one is null. With id 5, a bundle
  // gives bundleId 5 and courseId null. An undefined courseType is treated as a course and left
  // out of the parameters.
  navigateToCourse: (productSeo: string, id: number, courseType: number | undefined, backName: string) => {
    const isBundle = courseType === kinds.BUNDLE;
    navigate(routes.COURSE_DETAILS, {
      productSeo,
      courseId: isBundle ? null : id,
      bundleId: isBundle ? id : null,
      backName,
      ...(courseType && { courseType }),
    });
  },
  navigateToNotifications: () => navigate(routes.IN_APP_NOTIFICATIONS),
  navigateToSettings: () => navigate(routes.SETTINGS),
  navigateToSignIn: () => navigate(routes.SIGNIN),
};
