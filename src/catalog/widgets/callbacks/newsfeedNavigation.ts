import { navigatorScreens as routes } from "@/core/constants";
import { courseType as kinds } from "@/courses";
import { navigate, navigateBack, replace } from "@/navigation";

type Id = number | string | null;

const now = (parameters: object = {}) => ({ ...parameters, navigationId: Date.now() });

interface EmbeddedLesson {
  productSeo: string;
  courseId: Id;
  lessonId: Id;
  sectionId: Id;
  courseType?: number;
  postId: Id;
}

const embedded = ({ courseType, ...place }: EmbeddedLesson) =>
  now({ ...place, embedPlayer: 1, ...(courseType && { courseType }) });

const lessonOf =
  (route: string) =>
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

/** Where the newsfeed's screens lead. */
export const newsfeedNavigation = {
  navigateBack: () => navigateBack(),
  navigateToQrCodeComponent: () => navigate(routes.QR_CODE_COMPONENT, now()),
  navigateToSignIn: () => navigate(routes.SIGNIN, now()),
  navigateToSettings: () => navigate(routes.SETTINGS, now()),
  navigateToTestPlayer: (id: Id, title?: string) => navigate(routes.TEST_PLAYER, now({ id, title })),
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
    const isBundle = courseType === kinds.BUNDLE;
    const product = { courseId: isBundle ? null : productId, bundleId: isBundle ? productId : null };
    const kind = courseType && { courseType };
    replace(routes.COURSE_DETAILS, now({ productSeo, lessonId, sectionId, ...product, backName, ...kind }));
  },
  navigateToNewsfeedPosts: (postType: Id, currentContentTypeId: string) =>
    navigate(routes.NEWSFEED_POSTS, now({ postType, currentContentTypeId })),
  navigateToNewsfeedPostDetails: (postId: Id) => navigate(routes.NEWSFEED_POST_DETAILS, now({ postId })),
  navigateToAnswerExplanation: (postId: Id) => navigate(routes.NEWSFEED_ANSWER_EXPLANATION, now({ postId })),
  navigateToVideoViewAll: (postType: Id) =>
    navigate(routes.VIDEO_VIEW_ALL, now({ postType, currentContentTypeId: "video_type" })),
  navigateToTestReport: (mockTestId: Id, retakeCount: number, mockTestTitle: string) =>
    navigate(routes.TEST_RESULT, now({ mockTestId, mockTestTitle, retakeCount })),
  navigateToFastCheckout: (courseId: Id, isInPlace?: boolean) => {
    const parameters = now({ courseId });
    const open = isInPlace ? replace : navigate;
    open(routes.FAST_CHECKOUT, { ...parameters, paymentSessionTs: parameters.navigationId });
  },
  navigateToSubscription: () => replace(routes.SUBSCRIPTIONS, now()),
  navigateToCourseDetailsSections: (courseId: Id, sectionId: Id, postId: Id) =>
    replace(routes.COURSE_DETAILS_SECTIONS, now({ courseId, sectionId, postId })),
  navigateToDiscussion: (postId: Id, postSeo: string, postLink: string) =>
    navigate(routes.DISCUSSION, now({ postId, postSeo, postLink })),
  navigateToNewsfeed: () => navigate(routes.NEWSFEED, now()),
  navigateToSupportTicket: () => navigate(routes.SUPPORT_TICKETS, now()),
  navigateToNewsfeedBookMarks: () => navigate(routes.NEWSFEED_BOOKMARKS, now()),
  navigateToCommunityPostDetails: (
    communityTitle: string,
    postId: Id,
    postTitle: string,
    editMode?: boolean,
  ) =>
    navigate(
      routes.COMMUNITY_POST_DETAILS,
      now({ communityTitle, postId, editMode, postTitle, hideNextAndPrev: true }),
    ),
  // These have no screen of their own here; the web's newsfeed leads there by its addresses.
  navigateToBookmarkPosts: logged("navigateToBookmarkPosts"),
  navigateToLikesPosts: logged("navigateToLikesPosts"),
  navigateToStore: logged("navigateToStore"),
  navigateToCommunities: logged("Navigate to communities"),
  routerUrlReplace: (_url: string) => undefined,
};
