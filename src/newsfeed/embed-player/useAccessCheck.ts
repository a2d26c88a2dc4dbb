import { useEffect } from "react";
import { useTranslation } from "@/i18n";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { useSignInFirst } from "../parts/useSignInFirst";
import type { LessonOfPost } from "./useLessonOfPost";

/**
 * Whether the lesson's page itself offers to buy the course. This is the case if the school sells products for one-time
 * payments and not through the app store.
 */
const sellsHere = ({ isOTPMode, isInAppEnabled }: NewsfeedProps["data"]) => isOTPMode && !isInAppEnabled;

/** Opens the sign-in page or the course if the learner has no access to the lesson. */
export function useAccessCheck({ data, callbacks }: NewsfeedProps, found: LessonOfPost): void {
  const { t } = useTranslation("result");
  const { post, postCourse, course, isPodcast, hasAccessToPlay, isAccessAwaited } = found;
  const { sharedIsUserLoggedIn: isSignedIn } = data.newsfeedData;
  const mustSignIn = Boolean(post) && !isSignedIn;
  const isSoldElsewhere = !sellsHere(data) && !isPodcast && !postCourse?.isFree;
  const mustBuy =
    Boolean(post && course) && isSignedIn && !hasAccessToPlay && !isAccessAwaited && isSoldElsewhere;
  useSignInFirst(mustSignIn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: evaluated once for each change of access
  useEffect(() => {
    if (mustBuy)
      callbacks.feeds.goToCourseDetails(
        postCourse?.seoTitle || course?.seoPageTitle || "",
        postCourse?.id || course?.courseId || 0,
        null,
        null,
        postCourse?.courseType || course?.courseType,
        t("home"),
      );
  }, [mustBuy]);
}
