import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useCourseStandIn } from "@/player";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { ClosedLesson } from "./ClosedLesson";
import { PostLesson } from "./PostLesson";
import { useAccessCheck } from "./useAccessCheck";
import { useLessonOfPost } from "./useLessonOfPost";

/** Plays the lesson of a post without opening its course. */
export function NewsfeedEmbedPlayer(props: NewsfeedProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("common");
  const found = useLessonOfPost(props);
  useAccessCheck(props, found);
  // Called ahead of the first return, because React needs the same hooks in the same order on each
  // render.
  const StandIn = useCourseStandIn();
  const { post, course, lesson } = found;
  const { goBack } = callbacks.feeds;
  // A failure counts only without a post, so a post that is held during a reload stays on the page
  // even if the reload fails.
  const hasFailed = !post && data.newsfeedPostFetchStatus === fetchStatus.FAILED;
  // The lesson may have been removed from its course since the post was published.
  if (hasFailed || (course && !lesson))
    return (
      <Layout level="4" style={styles.page}>
        <ErrorComponent
          variant="actionBar"
          errorBody={hasFailed ? data.newsfeedData.newsfeedError?.errorMessage : undefined}
          primaryButtonAction={() => callbacks.onErrorRefresh()}
          secondaryButtonText={t("goBack")}
          secondaryButtonAction={goBack}
        />
      </Layout>
    );
  if (post && StandIn)
    return (
      <Layout level="4" style={styles.page}>
        <StandIn />
      </Layout>
    );
  // A signed-out learner sees the loading line while `useAccessCheck` handles the sign-in. Waiting
  // for the access answer keeps `ClosedLesson` from flashing up for a learner who turns out to
  // have access.
  if (!post || !course || !lesson || !data.newsfeedData.sharedIsUserLoggedIn || found.isAccessAwaited)
    return (
      <PageFrame onBack={goBack}>
        <LoadingLine />
      </PageFrame>
    );
  return found.hasAccessToPlay ? (
    <PostLesson course={course} lesson={lesson} isPodcast={found.isPodcast} goBack={goBack} />
  ) : (
    <ClosedLesson lesson={lesson} isCourseExpired={found.isCourseExpired} goBack={goBack} />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
