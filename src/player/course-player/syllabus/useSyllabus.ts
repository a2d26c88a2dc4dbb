import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import { SyllabusListDataType, syllabusHeights } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { searchTitles } from "@/core/utils";
import type { ListHandle } from "@/ui-mobile/lists";
import { constructSyllabusData, type SyllabusData, type SyllabusRow } from "./rows";

/** The current lesson stands below the heading of its section and two other lessons. */
const ABOVE_LESSON = syllabusHeights.SECTION_HEIGHT + 2 * syllabusHeights.LESSON_HEIGHT;
const offsetOfLesson = ({ data, listScrollIdx }: SyllabusData) =>
  Math.max(0, (data[listScrollIdx]?.itemOffset ?? 0) - ABOVE_LESSON);

/** Found lessons, best first, without their sections; nothing while nobody searches. */
function useSearch() {
  const app = useAppStore();
  const [found, setFound] = useState<SyllabusRow[] | null>(null);
  const search = (text: string) => {
    const { lessonIds = [], lessonDetails } = app.selectCurrentCourseLessons() ?? {};
    const shown = lessonIds.flatMap((id) => lessonDetails?.[id] ?? []).filter(({ isHidden }) => !isHidden);
    const matches = searchTitles(shown, text, ({ lessonTitle }) => lessonTitle);
    setFound(
      matches.map(({ id, sectionId }, idx) => ({
        type: SyllabusListDataType.LESSON_DATA,
        id,
        idx,
        parentId: sectionId,
        indexInList: idx,
        itemOffset: 0,
      })),
    );
  };
  return { found, search, end: useCallback(() => setFound(null), []) };
}

/** Which rows the syllabus shows, and where it stands. */
export function useSyllabus() {
  const {
    currentCourseSections,
    currentCourseLessons,
    autoScrollLessonTs,
    currentLessonId: lessonId,
    currentCourseSectionId: sectionId,
  } = useStore(
    "selectCurrentCourseSections",
    "selectCurrentCourseLessons",
    "selectAutoScrollLessonTs",
    "selectCurrentLessonId",
    "selectCurrentCourseSectionId",
  );
  const list = useRef<ListHandle>(null);
  const { found, search, end } = useSearch();
  const [openSection, setOpenSection] = useState(sectionId);
  const [target, scrollTo] = useState<{ offset: number }>();
  const syllabus = useMemo(
    () => constructSyllabusData(currentCourseSections, currentCourseLessons, openSection, lessonId),
    [currentCourseSections, currentCourseLessons, openSection, lessonId],
  );

  /** The syllabus, open at the lesson in view. */
  const showCurrent = useCallback(() => {
    const open = constructSyllabusData(currentCourseSections, currentCourseLessons, sectionId, lessonId);
    scrollTo({ offset: offsetOfLesson(open) });
    setOpenSection(sectionId);
    end();
  }, [sectionId, lessonId, currentCourseSections, currentCourseLessons, end]);

  /** Follows a lesson that was opened from elsewhere; one that was pressed here stays where it is. */
  const followed = useRef(autoScrollLessonTs);
  useEffect(() => {
    if (!autoScrollLessonTs || autoScrollLessonTs === followed.current) return;
    followed.current = autoScrollLessonTs;
    showCurrent();
  }, [autoScrollLessonTs, showCurrent]);

  useLayoutEffect(() => {
    if (!target) return;
    // Rows that were never in view take a moment to stand.
    const timers = [0, 50, 150].map((wait) =>
      setTimeout(() => list.current?.scrollToOffset({ ...target, animated: false }), wait),
    );
    return () => timers.forEach(clearTimeout);
  }, [target]);

  /** Behind a player that fills the screen the list loses its place. */
  const wasHidden = useRef(false);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (wasHidden.current && layout.height && !found) scrollTo({ offset: offsetOfLesson(syllabus) });
    wasHidden.current = !layout.height;
  };

  /** Where the heading stands that was pressed last. */
  const openedAt = useRef(0);
  const toggleSection = (id: number) => {
    const isOpen = id === openSection;
    if (!isOpen) {
      const next = constructSyllabusData(currentCourseSections, currentCourseLessons, id, 0);
      openedAt.current = next.data[next.listScrollIdx]?.itemOffset ?? 0;
    }
    scrollTo({ offset: openedAt.current });
    setOpenSection(isOpen ? 0 : id);
  };
  return {
    list,
    onLayout,
    search,
    endSearch: showCurrent,
    isSearching: found !== null,
    hasFoundNothing: found?.length === 0,
    rows: found ?? syllabus.data,
    firstRow: Math.max(0, syllabus.listScrollIdx - 3),
    openSection,
    toggleSection,
    currentLessonId: lessonId,
    sections: currentCourseSections,
    lessons: currentCourseLessons,
  };
}
