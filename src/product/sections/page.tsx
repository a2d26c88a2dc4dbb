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

/** All that the learner keeps in the course in view. Bookmarks may lie on any of its pages. */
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
  // Without rows of its own it is always at its end.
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
      // Notes lie among them, and would be lost with the press that takes a bookmark away.
      bookmarks={entries.filter((entry) => entry.noteBookType === noteBookType.BOOKMARK)}
      removeBookmark={async (noteBookId: number) => !(await app.doDeleteNotes(noteBookId, Date.now()))}
    />
  );
}

/** The sections of a course that stands in a post of the newsfeed. */
export default AllDashboardSales<PageProps<"courseDetailsSections">>(navigationGate(CourseSections));
