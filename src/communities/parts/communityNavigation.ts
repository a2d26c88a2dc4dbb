import { navigatorScreens as routes } from "@/core/constants";
import { courseType as kinds } from "@/courses";
import { navigate, navigateBack } from "@/navigation";

const now = (parameters: object = {}) => ({ ...parameters, navigationId: Date.now() });

/** Where the screens of communities lead. */
export const communityNavigation = {
  navigateBack: () => navigateBack(),
  navigateToCommunities: (communityTitle?: string) =>
    communityTitle
      ? navigate(routes.COMMUNITY_DASHBOARD, now({ communityTitle }))
      : navigate(routes.COMMUNITIES, now()),
  /** Without a post it opens the form for a new one. */
  navigateToCommunityPostDetails: (communityTitle: string, postId?: number, more: object = {}) =>
    navigate(routes.COMMUNITY_POST_DETAILS, now({ communityTitle, postId, ...more })),
  navigateToCommunityBookmarks: () => navigate(routes.COMMUNITY_BOOKMARKS, now()),
  navigateToCommunityLikes: () => navigate(routes.COMMUNITY_LIKES, now({ params: {} })),
  navigateToDiscussions: (postId: number, postSeo: string, postLink: string) =>
    navigate(routes.DISCUSSION, now({ postId, postSeo, postLink })),
  navigateToCourse: (productSeo: string, id: number, courseType: number | undefined, backName: string) => {
    const isBundle = courseType === kinds.BUNDLE;
    navigate(
      routes.COURSE_DETAILS,
      now({
        productSeo,
        courseId: isBundle ? null : id,
        bundleId: isBundle ? id : null,
        backName,
        ...(courseType && { courseType }),
      }),
    );
  },
  navigateToNotifications: () => navigate(routes.IN_APP_NOTIFICATIONS, now()),
  navigateToSettings: () => navigate(routes.SETTINGS, now()),
  navigateToSignIn: () => navigate(routes.SIGNIN, now()),
};
