import { useAppStore, useStore } from "@/core/store";
import { navigationGate } from "@/navigation";
import { noteBookType } from "@/ui-mobile/enums";
import { templateSelector } from "@/ui-mobile/templates";
import { AllDashboardSales, type ProductViewPage } from "../page/AllDashboardSales";
import { Sections } from "./Sections";
import { SectionsMultiList } from "./SectionsMultiList";

const SectionsScreen = templateSelector("Sections", {
  default: Sections,
  sectionsMultiList: SectionsMultiList,
});

function CourseSections({ route, templateVariant, ...view }: ProductViewPage) {
  const app = useAppStore();
  const store = useStore("selectCurrentCourseNoteBookData", "selectLastAccessedLessons");
  const entries = store.currentCourseNoteBookData?.noteBooks ?? [];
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
export default AllDashboardSales(navigationGate(CourseSections));
