/*
 * Maps the actions of newsfeed posts to screens of the app. The functions take positional
 * arguments and build the named route parameters from them. Some replace the current screen and
 * others open a new one on top of it, which decides where going back leads.
 */
import { navigatorScreens as routes } from "@/core/constants";
import { courseType as kinds } from "@/courses";
import { navigate, navigateBack, replace } from "@/navigation";

type Id = number | string | null;

interface EmbeddedLesson {
  productSeo: string;
  courseId: Id;
  lessonId: Id;
  sectionId: Id;
  courseType?: number;
  postId: Id;
}

/**
 * Adds `courseType` if it is neither undefined nor 0. Otherwise the key is absent from the
 * parameters, rather than present with an undefined value.
 */
const embedded = ({ courseType, ...place }: EmbeddedLesson) => ({
  ...place,
  embedPlayer: 1,
  ...(courseType && { courseType }),
});

/**
 * Builds the function for one of the two player routes, so both take the same arguments in the
 * same order. The current screen is replaced, so going back from the player doesn't return to it.
 */
const lessonOf =
  (route: typeof routes.NEWSFEED_EMBED_PLAYER | typeof routes.LESSON_PLAYER) =>
  (
    productSeo: string,
    courseId: Id,
    lessonId: Id,
    sectionId: Id,
    courseType: number | undefined,
    postId: Id,
  ) =>
    replace(route, embedded({ productSeo, courseId, lessonId, sectionId, courseType, postId }));

const logged = (line: string) => () => console.log(line);

export const newsfeedNavigation = {
  navigateBack: () => navigateBack(),
  navigateToQrCodeComponent: () => navigate(routes.QR_CODE_COMPONENT),
  navigateToSignIn: () => navigate(routes.SIGNIN),
  navigateToSettings: () => navigate(routes.SETTINGS),
  navigateToTestPlayer: (id: Id, title?: string) => navigate(routes.TEST_PLAYER, { id, title }),
  navigateToNewsfeedEmbedPlayer: lessonOf(routes.NEWSFEED_EMBED_PLAYER),
  navigateToLessonPlayer: lessonOf(routes.LESSON_PLAYER),
  navigateToCourseDetails: (
    productSeo: string,
    productId: Id,
    lessonId?: Id,
    sectionId?: Id,
    courseType?: number,
    backName?: string,
  ) => {
    // The caller passes one `productId` for both kinds of product, and `courseType` tells which it
    // is. With the id 7, a bundle gives `courseId: null, bundleId: 7`, and any other type, or
    // none, gives `courseId: 7, bundleId: null`.
    const isBundle = courseType === kinds.BUNDLE;
    const product = { courseId: isBundle ? null : productId, bundleId: isBundle ? productId : null };
    const kind = courseType && { courseType };
    replace(routes.COURSE_DETAILS, { productSeo, lessonId, sectionId, ...product, backName, ...kind });
  },
  navigateToNewsfeedPosts: (postType: Id, currentContentTypeId: string) =>
    navigate(routes.NEWSFEED_POSTS, { postType, currentContentTypeId }),
  navigateToNewsfeedPostDetails: (postId: Id) => navigate(routes.NEWSFEED_POST_DETAILS, { postId }),
  navigateToAnswerExplanation: (postId: Id) => navigate(routes.NEWSFEED_ANSWER_EXPLANATION, { postId }),
  navigateToVideoViewAll: (postType: Id) =>
    navigate(routes.VIDEO_VIEW_ALL, { postType, currentContentTypeId: "video_type" }),
  // The title comes last in the arguments but is passed on by name, so the order matters only to
  // callers.
  navigateToTestReport: (mockTestId: Id, retakeCount: number, mockTestTitle: string) =>
    navigate(routes.TEST_RESULT, { mockTestId, mockTestTitle, retakeCount }),
  navigateToFastCheckout: (courseId: Id, isInPlace?: boolean) => {
    // With `isInPlace`, the checkout takes the place of the current screen. Otherwise that screen
    // stays underneath.
    const open = isInPlace ? replace : navigate;
    // The time is read at each call, so opening the same course again later gives different
    // parameters.
    open(routes.FAST_CHECKOUT, { courseId, paymentSessionTs: Date.now() });
  },
  navigateToSubscription: () => replace(routes.SUBSCRIPTIONS),
  navigateToCourseDetailsSections: (courseId: Id, sectionId: Id, postId: Id) =>
    replace(routes.COURSE_DETAILS_SECTIONS, { courseId, sectionId, postId }),
  navigateToDiscussion: (postId: Id, postSeo: string, postLink: string) =>
    navigate(routes.DISCUSSION, { postId, postSeo, postLink }),
  navigateToNewsfeed: () => navigate(routes.NEWSFEED),
  navigateToSupportTicket: () => navigate(routes.SUPPORT_TICKETS),
  navigateToNewsfeedBookMarks: () => navigate(routes.NEWSFEED_BOOKMARKS),
  navigateToCommunityPostDetails: (
    communityTitle: string,
    postId: Id,
    postTitle: string,
    editMode?: boolean,
  ) =>
    navigate(routes.COMMUNITY_POST_DETAILS, {
      communityTitle,
      postId,
      editMode,
      postTitle,
      hideNextAndPrev: true,
    }),
  // Only the newsfeed on the school's website uses the following functions. In the app, they open nothing.
  navigateToBookmarkPosts: logged("navigateToBookmarkPosts"),
  navigateToLikesPosts: logged("navigateToLikesPosts"),
  navigateToStore: logged("navigateToStore"),
  navigateToCommunities: logged("Navigate to communities"),
  routerUrlReplace: (_url: string) => undefined,
};
