import { flatListLoadType, noteBookType } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { navigationGate, type PageProps } from "@/navigation";
import { useFurtherPages } from "@/ui-mobile/calls";
import { templateSelector } from "@/ui-mobile/templates";
import { AllDashboardSales, type ProductViewPage } from "../page/AllDashboardSales";
import { Sections } from "./Sections";
import { SectionsMultiList } from "./SectionsMultiList";

const SectionsScreen = templateSelector("Sections", {
  default: Sections,
  sectionsMultiList: SectionsMultiList,
});

/**
 * Returns all notes and bookmarks of the learner in the current course. The server sends them in several responses, and
 * all of them are fetched, because each can contain bookmarks.
 */
function useEntries() {
  const app = useAppStore();
  const { currentCourseNoteBookData: list } = useStore("selectCurrentCourseNoteBookData");
  const ask = (page: number) =>
    app.doFetchCourseLevelNotes(
      app.selectCurrentCourseId(),
      app.selectCurrentBundleId(),
      flatListLoadType.LOAD_MORE,
      page,
    );
  // The last argument is the number of rows on the screen. With 0, the hook doesn't wait until the learner scrolls, but
  // loads all pages one after another.
  useFurtherPages({ current: list?.currentPage ?? 0, total: list?.totalMatchedPages ?? 0, ask }, 0);
  return list?.noteBooks ?? [];
}

function CourseSections({ route, templateVariant, ...view }: ProductViewPage) {
  const app = useAppStore();
  const store = useStore("selectLastAccessedLessons");
  const entries = useEntries();
  return (
    <SectionsScreen
      {...view}
      params={route.params}
      lastAccessedLessons={store.lastAccessedLessons}
      // The entries contain bookmarks and notes. Notes are left out, because the button that removes a bookmark
      // would delete the note.
      bookmarks={entries.filter((entry) => entry.noteBookType === noteBookType.BOOKMARK)}
      removeBookmark={async (noteBookId: number) => !(await app.doDeleteNotes(noteBookId, Date.now()))}
    />
  );
}

/** The sections of a course that is embedded in a newsfeed post. */
export default AllDashboardSales<PageProps<"courseDetailsSections">>(navigationGate(CourseSections));
