import { fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack, navigationGate, type PageRoute } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { flatListLoadType } from "@/ui-mobile/enums";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { templateSelector } from "@/ui-mobile/templates";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { Thread } from "./Thread";

function ThreadInView({ discussionId }: { discussionId: number }) {
  const app = useAppStore();
  const store = useStore("selectDiscussionData", "selectDiscussionFetchStatus", "selectDiscussionFetchError");
  const thread = store.discussionData?.discussionDetails[discussionId];
  if (thread) return <Thread thread={thread} />;
  if (store.discussionFetchStatus !== fetchStatus.FAILED) return <Loading />;
  const fetchAgain = () => {
    const { courseId, bundleId, postId, postSeo, discussionType } = app.selectDiscussionDataRaw();
    const place = [courseId, bundleId, postId, postSeo, discussionType] as const;
    void app.doFetchDiscussionBoardData(discussionId, flatListLoadType.FIRST_LOAD, ...place);
  };
  return <ErrorComponent errorBody={store.discussionFetchError?.errorMessage} refresh={fetchAgain} />;
}

function DiscussionDetail({ discussionId }: { discussionId: number }) {
  const { t } = useTranslation("discussion");
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <TopNavBar
        title={t("repliesTitle")}
        alignment="center"
        navigationIcon="back"
        navigationAction={navigateBack}
      />
      <ThreadInView discussionId={discussionId} />
    </Layout>
  );
}

const DiscussionDetails = templateSelector("DiscussionDetails", { default: DiscussionDetail });

const DiscussionPage = ({ route }: { route?: PageRoute }) => (
  <DiscussionDetails discussionId={Number(route?.params?.discussionId) || 0} />
);

export default navigationGate(DiscussionPage);
