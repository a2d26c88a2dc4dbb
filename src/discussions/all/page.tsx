/*
 * Shows the discussions of a post or a course on a screen of their own, behind the navigation
 * gate. The store decides the title and whether there is a subject to list at all. The list gets
 * no `getCurrentPosition`, so it treats itself as the list of a course or a post, and it hands
 * requests for a lesson back to be opened in the player.
 */
import { DiscussionTypes } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { EmptyComponent } from "@/ui-mobile/states";
import { templateSelector } from "@/ui-mobile/templates";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import DiscussionList from "../board/DiscussionList";
import { openInPlayer } from "../openInPlayer";

function AllDiscussion() {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  const store = useStore(
    "selectDiscussionType",
    "selectDiscussionList",
    "selectDiscussionCourseId",
    "selectDiscussionPostId",
    "selectCurrentCourseId",
  );
  const isPost = store.discussionType === DiscussionTypes.POST_DISCUSSION;
  const count = store.discussionList?.discussionIds.length ?? 0;
  // One of the three ids is enough to show the list. The empty state appears here only if all of
  // them are missing or 0.
  const isAboutNothing = !(store.discussionPostId || store.discussionCourseId || store.currentCourseId);
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <TopNavBar
        title={isPost ? t("comments", { count }) : t("discussions")}
        alignment="center"
        bottomShadow
        navigationIcon="back"
        navigationAction={navigateBack}
      />
      {isAboutNothing ? (
        <EmptyComponent title={t("noDiscussionTitle")} message={t("noDiscussionMessage")} />
      ) : (
        <DiscussionList openLesson={(request) => openInPlayer(app, request)} />
      )}
    </Layout>
  );
}

const AllDiscussionScreen = templateSelector("AllDiscussionScreen", { default: AllDiscussion });

export default navigationGate<PageProps<"discussion">>(() => <AllDiscussionScreen />);
