import { t } from "@/i18n";
import type { FeedsEmbeddedCourseData } from "../../feeds/models";
import type { PostScreen } from "../PostDetailsContent";

const openProduct = (
  id: number,
  { seoTitle, courseType }: FeedsEmbeddedCourseData,
  { navigateToCourseDetails }: PostScreen["callbacks"],
) => navigateToCourseDetails(seoTitle ?? "", id, null, null, courseType, t("result:home"));

/**
 * Starts the quiz of a post. Opens the sign-in page if the learner isn't signed in, and the checkout or the page of the
 * course if the learner doesn't have the course.
 */
export function takeQuiz({ data, callbacks }: PostScreen): void {
  const {
    currentFeedsPostContentDetail: content,
    currentFeedQuizContent: quiz,
    currentFeedCourseContent: course,
  } = data.feedsBundleData;
  const { sharedIsUserLoggedIn, isOTPMode, isInAppEnabled } = data.schoolAndUserData;
  const courseId = course?.courseId || quiz?.courseId;
  if (!sharedIsUserLoggedIn) callbacks.navigateToSignIn();
  else if (quiz && content?.isCourseBought && content.isCourseEnrolled)
    callbacks.navigateToTestPlayer(quiz.quizId, quiz.title ?? undefined);
  else if (quiz && courseId) {
    const isSoldHere = isOTPMode || isInAppEnabled;
    if (!isSoldHere || !course || course.isFreeCourse) callbacks.navigateToFastCheckout(courseId);
    else openProduct(courseId, course, callbacks);
  }
}
