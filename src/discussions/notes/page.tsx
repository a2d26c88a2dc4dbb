/*
 * Shows the notes of a course on a page of its own, with a title bar above the list. When the
 * learner picks a note's lesson, the request goes to `openInPlayer`, which returns to a player
 * below this page or opens a new one. A template can replace the default layout, and the
 * navigation gate wraps the result.
 */
import { useAppStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { navigateBack, navigationGate, type PageProps } from "@/navigation";
import { Layout } from "@/ui-mobile/layout";
import { templateSelector } from "@/ui-mobile/templates";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { CourseNotes } from "../notebook/CourseNotes";
import { openInPlayer } from "../openInPlayer";

function AllNotes() {
  const app = useAppStore();
  const { t } = useTranslation("discussion");
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <TopNavBar
        title={t("bookmark")}
        alignment="center"
        navigationIcon="back"
        navigationAction={navigateBack}
      />
      <CourseNotes openLesson={(request) => openInPlayer(app, request)} />
    </Layout>
  );
}

const AllNoteBookScreen = templateSelector("AllNoteBookScreen", { default: AllNotes });

export default navigationGate<PageProps<"notes">>(() => <AllNoteBookScreen />);
