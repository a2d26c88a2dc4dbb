import { useEffect } from "react";
import { useTranslation } from "@/i18n";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { useSignInFirst } from "../parts/useSignInFirst";
import type { LessonOfPost } from "./useLessonOfPost";

/** Where single products are paid for on the school's own page, the lesson itself offers to buy its course. */
const sellsHere = ({ isOTPMode, isInAppEnabled }: NewsfeedProps["data"]) => isOTPMode && !isInAppEnabled;

/** Whom the lesson is closed to goes on to sign in, or to the page that sells its course. */
export function useAccessCheck({ data, callbacks }: NewsfeedProps, found: LessonOfPost): void {
  const { t } = useTranslation("result");
  const { post, postCourse, course, isPodcast, hasAccessToPlay, isAccessAwaited } = found;
  const { sharedIsUserLoggedIn: isSignedIn } = data.newsfeedData;
  const mustSignIn = Boolean(post) && !isSignedIn;
  const isSoldElsewhere = !sellsHere(data) && !isPodcast && !postCourse?.isFree;
  const mustBuy =
    Boolean(post && course) && isSignedIn && !hasAccessToPlay && !isAccessAwaited && isSoldElsewhere;
  useSignInFirst(mustSignIn);
  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once for each change of access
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
