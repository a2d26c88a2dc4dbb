/*
 * Decides what happens once a post has been requested: show it, show an error, ask for a sign-in,
 * or move on to the product or lesson behind it. `postTarget` turns the loaded post and the
 * sign-in state into a target, and no target means that the post itself is shown. An effect
 * follows targets that lead elsewhere, while `useSignInFirst` handles the sign-in case. Signing in
 * changes the input of `postTarget`, so the target is then worked out again.
 */
import { useEffect, useMemo } from "react";
import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { t } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { PageFrame, TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import type { FeedsCallbacks } from "../feeds/feedsCallbacks";
import type { PostTypeDetailedData } from "../feeds/models";
import { useSignInFirst } from "../parts/useSignInFirst";
import { PostDetailsContent } from "./PostDetailsContent";
import { type PostTarget, postTarget } from "./postTarget";

/** Opens the target in place of the post page, so that the back button doesn't return to the post page. */
function follow(
  target: Exclude<PostTarget, { way: "signIn" }>,
  type: PostTypeDetailedData | null,
  ways: FeedsCallbacks,
): void {
  if (target.way === "sections") ways.navigateToCourseDetailsSections(target.course, null, target.slug, type);
  else if (target.way === "lessons")
    ways.navigateToLessonPlayer(target.seoTitle, target.course, null, null, target.kind, null);
  else if (target.way === "product") {
    // The `t` imported from the i18n module is used here, because `follow` is a plain function and
    // can't call a hook.
    const back = t("result:home");
    ways.navigateToCourseDetails(target.seoTitle, target.course, null, null, target.kind, back, true);
  } else {
    // The other ways are ruled out above, so the type is narrowed to the target that has a lesson.
    const { seoTitle, course, lesson, section, slug } = target;
    ways.navigateToNewsfeedEmbedPlayer(seoTitle, course, lesson, section ?? null, undefined, slug);
  }
}

/** Shows a post, or opens the product or lesson that belongs to it. */
export function NewsfeedPostDetails({ data, callbacks }: FeedsProps) {
  const feeds = data.feedsBundleData;
  const { currentFeedsPostFetchStatus: status, currentFeedDetails: details } = feeds;
  // This page isn't re-rendered while the sign-in page covers it, so its props may be outdated after a sign-in.
  const isSignedIn = usePlainState((props: FeedsProps) => props.data.schoolAndUserData.sharedIsUserLoggedIn);
  // A successful status alone isn't enough: the detailed data must be there too, since
  // `postTarget` reads from the same bundle.
  const hasArrived = status === fetchStatus.SUCCESS && Boolean(feeds.currentFeedDetailedData);
  // biome-ignore lint/correctness/useExhaustiveDependencies: evaluated once for each response
  const target = useMemo(
    () => (hasArrived ? postTarget(feeds, isSignedIn) : undefined),
    [hasArrived, details, isSignedIn],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: opened once
  useEffect(() => {
    // The sign-in target is left out because the hook below deals with it. Running this in an
    // effect keeps navigation out of rendering.
    if (target && target.way !== "signIn") follow(target, feeds.currentFeedsPostTypeDetails, callbacks);
  }, [target]);
  // Must stay above the early return, because React needs the same hooks to run in each render.
  useSignInFirst(target?.way === "signIn");
  // The loading line also stays while a target is being opened. For example, with status SUCCESS,
  // data present and a "lessons" target, `hasArrived` and `target` are both truthy, so the post
  // doesn't flash up before the lesson. With FAILED the first condition is false and the error
  // below is reached.
  if (status !== fetchStatus.FAILED && (!hasArrived || target))
    return (
      <PageFrame onBack={callbacks.navigateBack}>
        <LoadingLine />
      </PageFrame>
    );
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        responsive
        alignment="center"
        title={feeds.currentFeedsPostTypeDetails?.name ?? ""}
        navigationIcon="back"
        navigationAction={callbacks.navigateBack}
      />
      {status === fetchStatus.FAILED ? (
        <ErrorComponent
          errorBody={feeds.currentFeedsPostError?.errorMessage}
          refresh={() => callbacks.refreshCurrentFeedDetails(details?.feedSlugId)}
        />
      ) : (
        <PostDetailsContent />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
