/*
 * Shows the page of a single discussion, found by the id in the route. `ThreadInView` takes the
 * thread from the store and chooses between the thread, a loading state and an error with a retry.
 * The layout around it can be replaced by a template. The first fetch isn't started here; the page
 * waits for the store to be filled.
 */
import { fetchStatus } from "@/core/constants";
import { flatListLoadType } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack, navigationGate, type PageRoute } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { templateSelector } from "@/ui-mobile/templates";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { type MathJaxProps, mathJaxComponentWrapper } from "./mathJaxComponentWrapper";
import { Thread } from "./Thread";

interface DiscussionDetailProps extends MathJaxProps {
  discussionId: number;
}

function ThreadInView({ discussionId, ...mathJax }: DiscussionDetailProps) {
  const app = useAppStore();
  const store = useStore("selectDiscussionData", "selectDiscussionFetchStatus", "selectDiscussionFetchError");
  const thread = store.discussionData?.discussionDetails[discussionId];
  // Checked before the status, so a thread that is already loaded stays visible if a later fetch
  // fails.
  if (thread) return <Thread {...mathJax} thread={thread} />;
  // Covers the time before a fetch has started as well as a running one. It also applies if a
  // fetch succeeded without containing this discussion.
  if (store.discussionFetchStatus !== fetchStatus.FAILED) return <Loading />;
  // Repeats the fetch as a first load, with the parameters that the store holds when the learner
  // retries. There is no thread yet whose course id could serve as a fallback.
  const fetchAgain = () => {
    const { courseId, bundleId, postId, postSeo, discussionType } = app.selectDiscussionDataRaw();
    const place = [courseId, bundleId, postId, postSeo, discussionType] as const;
    void app.doFetchDiscussionBoardData(discussionId, flatListLoadType.FIRST_LOAD, ...place);
  };
  return <ErrorComponent errorBody={store.discussionFetchError?.errorMessage} refresh={fetchAgain} />;
}

function DiscussionDetail(props: DiscussionDetailProps) {
  const { t } = useTranslation("discussion");
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <TopNavBar
        title={t("repliesTitle")}
        alignment="center"
        navigationIcon="back"
        navigationAction={navigateBack}
      />
      <ThreadInView {...props} />
    </Layout>
  );
}

const DiscussionDetails = templateSelector("DiscussionDetails", { default: DiscussionDetail });

/**
 * The route parameter may be a string or be missing. `"42"` becomes 42, and a missing or
 * non-numeric id becomes 0.
 */
const DiscussionPage = ({
  route,
  mathJaxData,
  mathJaxCallbacks,
}: { route?: PageRoute<"discussionDetails"> } & MathJaxProps) => (
  <DiscussionDetails
    discussionId={Number(route?.params?.discussionId) || 0}
    mathJaxData={mathJaxData}
    mathJaxCallbacks={mathJaxCallbacks}
  />
);

/**
 * The wrapper is outermost, so its two props pass through the gate to reach `DiscussionPage`.
 */
export default mathJaxComponentWrapper(navigationGate(DiscussionPage));
