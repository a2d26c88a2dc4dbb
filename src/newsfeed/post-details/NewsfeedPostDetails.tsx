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

/** The post gives way: going back leads past it. */
function follow(
  target: Exclude<PostTarget, { way: "signIn" }>,
  type: PostTypeDetailedData | null,
  ways: FeedsCallbacks,
): void {
  if (target.way === "sections") ways.navigateToCourseDetailsSections(target.course, null, target.slug, type);
  else if (target.way === "lessons")
    ways.navigateToLessonPlayer(target.seoTitle, target.course, null, null, target.kind, null);
  else if (target.way === "product") {
    const back = t("result:home");
    ways.navigateToCourseDetails(target.seoTitle, target.course, null, null, target.kind, back, true);
  } else {
    const { seoTitle, course, lesson, section, slug } = target;
    ways.navigateToNewsfeedEmbedPlayer(seoTitle, course, lesson, section ?? null, undefined, slug);
  }
}

/** One post, or what it leads to. */
export function NewsfeedPostDetails({ data, callbacks }: FeedsProps) {
  const feeds = data.feedsBundleData;
  const { currentFeedsPostFetchStatus: status, currentFeedDetails: details } = feeds;
  // Somebody who comes back signed in finds a page that was not drawn for them.
  const isSignedIn = usePlainState((props: FeedsProps) => props.data.schoolAndUserData.sharedIsUserLoggedIn);
  const hasArrived = status === fetchStatus.SUCCESS && Boolean(feeds.currentFeedDetailedData);
  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once for each answer
  const target = useMemo(
    () => (hasArrived ? postTarget(feeds, isSignedIn) : undefined),
    [hasArrived, details, isSignedIn],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: followed once
  useEffect(() => {
    if (target && target.way !== "signIn") follow(target, feeds.currentFeedsPostTypeDetails, callbacks);
  }, [target]);
  useSignInFirst(target?.way === "signIn");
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
