/*
 * Extends the shared newsfeed navigation with the routes that feeds need, and translates arguments
 * into route parameters. Functions that use `replace` take the place of the current screen, so
 * going back skips it, while those that use `navigate` add a screen.
 */
import { newsfeedNavigation } from "@/catalog";
import { navigatorScreens as routes } from "@/core/constants";
import { courseType as CourseType } from "@/courses";
import { navigate, replace } from "@/navigation";
import type { PostTypeDetailedData } from "./models";

type Id = number | string | null;

export const feedsNavigation = {
  ...newsfeedNavigation,
  navigateToCourseDetails: (
    productSeo: string,
    productId: Id,
    lessonId: Id = null,
    sectionId: Id = null,
    courseType: number | undefined = undefined,
    backName = "",
    isInPlace = false,
  ) => {
    // Courses and bundles share a screen but not a parameter. For a bundle with id 8, `bundleId`
    // is 8 and `courseId` is null; for other types it is the other way round. An absent
    // `courseType` is treated as a course and is left out of the parameters.
    const isBundle = courseType === CourseType.BUNDLE;
    const open = isInPlace ? replace : navigate;
    open(routes.COURSE_DETAILS, {
      productSeo,
      lessonId,
      sectionId,
      courseId: isBundle ? null : productId,
      bundleId: isBundle ? productId : null,
      backName,
      ...(courseType && { courseType }),
    });
  },
  navigateToCourseDetailsSections: (
    courseId: number,
    sectionId: Id,
    postId: string,
    postTypeDetails: PostTypeDetailedData | null,
  ) => replace(routes.COURSE_DETAILS_SECTIONS, { courseId, sectionId, postId, postTypeDetails }),
  replaceToNewsfeed: () => replace(routes.NEWSFEED),
  navigateToNewsfeedLikes: () => navigate(routes.NEWSFEED_LIKES),
  navigateToNotifications: () => navigate(routes.IN_APP_NOTIFICATIONS),
};
