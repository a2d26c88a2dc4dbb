/*
 * Pairs paths of the school's website with the app's screens, as plain data. The patterns have no
 * leading slash and mark parameters with a colon. Fixed paths are kept apart from the patterns
 * with parameters, because "learn/communities" would also fit "learn/:productSeo" and open course
 * details. Among the patterns the order decides, so a row with a fixed segment stands before a
 * looser row of the same length that fits the same paths.
 */
import { navigatorScreens } from "@/core/constants";

const {
  COMMUNITIES,
  COMMUNITY_DASHBOARD,
  COMMUNITY_MEMBERS,
  COMMUNITY_POST_DETAILS,
  COURSE_DETAILS,
  DASHBOARD,
  EMAIL_CONFIRM,
  FAST_CHECKOUT,
  HOME,
  LESSON_PLAYER,
  NEWSFEED_DETAILS,
  NEWSFEED_POSTS,
  SIGN_IN_AUTH,
  SIGN_UP_AUTH,
  TEST_PLAYER,
} = navigatorScreens;

/**
 * A new row has to be placed with care. For example, "learn/home/p/s" fits both
 * "learn/home/:productSeo/:subProductSeo" and "learn/:productSeo/:sectionId/:lessonId". The first
 * of them stands higher, so the path opens the course and not the lesson player.
 */
type Row = readonly [pattern: string, screen: string];

/** Pages that the app shows as they are on the web. */
export const webOnlyPatterns = [
  "learn/home/discussion/:discussionId",
  "learn/home/:productSeo/reviews",
  "learn/free-resource",
  "learn/embed-forms",
  "learn/pages/:pages",
];

/** Pages with a path of their own. They go before every pattern, or a product could take their name. */
export const fixedPaths: readonly Row[] = [
  ["learn/download-app", DASHBOARD],
  ["learn/account/signin", SIGN_IN_AUTH],
  ["learn/account/signup", SIGN_UP_AUTH],
  ["learn", HOME],
  ["learn/newsfeed", NEWSFEED_POSTS],
  ["learn/newsfeed/categories/All", NEWSFEED_POSTS],
  ["learn/communities", COMMUNITIES],
];

/** The first match wins. */
export const pathPatterns: readonly Row[] = [
  ["learn/mock-test/:id", TEST_PLAYER],
  ["learn/fast-checkout/:courseId", FAST_CHECKOUT],
  ["learn/newsfeed/:postId", NEWSFEED_DETAILS],
  ["learn/newsfeed/:postId/:postContentType", NEWSFEED_DETAILS],
  ["learn/communities/:communityTitle", COMMUNITY_DASHBOARD],
  ["learn/communities/:communityTitle/all-members", COMMUNITY_MEMBERS],
  ["learn/communities/:communityTitle/:postId", COMMUNITY_POST_DETAILS],
  ["learn/:productSeo/:subProductSeo/:sectionId/:lessonId", LESSON_PLAYER],
  ["learn/home/:productSeo/:subProductSeo", COURSE_DETAILS],
  ["learn/:productSeo/:sectionId/:lessonId", LESSON_PLAYER],
  ["learn/home/:productSeo/:subProductSeo/section/:sectionId/lesson/:lessonId", LESSON_PLAYER],
  ["learn/home/:productSeo/section/:sectionId/lesson/:lessonId", LESSON_PLAYER],
  ["learn/:productSeo/:subProductSeo/section/:sectionId/lesson/:lessonId", LESSON_PLAYER],
  ["learn/:productSeo/section/:sectionId/lesson/:lessonId", LESSON_PLAYER],
  ["learn/home/:productSeo", COURSE_DETAILS],
  ["learn/:productSeo/:subProductSeo", COURSE_DETAILS],
  ["learn/:productSeo", COURSE_DETAILS],
  ["confirmations/:emailVerificationToken", EMAIL_CONFIRM],
];
