import { t } from "@/i18n";
import type { PostScreen } from "../PostDetailsContent";

/** Starts the quiz of a post, or leads to what the learner needs for it. */
export function takeQuiz({ data, callbacks }: PostScreen): void {
  const {
    currentFeedsPostContentDetail: content,
    currentFeedQuizContent: quiz,
    currentFeedCourseContent: course,
  } = data.feedsBundleData;
  const { sharedIsUserLoggedIn, isOTPMode, isInAppEnabled } = data.schoolAndUserData;
  if (!sharedIsUserLoggedIn) return void callbacks.navigateToSignIn();
  if (!quiz) return undefined;
  if (content?.isCourseBought && content.isCourseEnrolled)
    return void callbacks.navigateToTestPlayer(quiz.quizId, quiz.title ?? undefined);
  const courseId = course?.courseId || quiz.courseId;
  if (!courseId) return undefined;
  if ((!isOTPMode && !isInAppEnabled) || course?.isFreeCourse || !course)
    return void callbacks.navigateToFastCheckout(courseId);
  const back = t("result:home");
  return void callbacks.navigateToCourseDetails(
    course.seoTitle ?? "",
    courseId,
    null,
    null,
    course.courseType,
    back,
  );
}
