import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { useAppStore, useStore } from "@/core/store";
import { searchTitles } from "@/core/utils";
import { SyllabusListDataType, syllabusHeights } from "@/ui-mobile/enums";
import type { ListHandle } from "@/ui-mobile/lists";
import { constructSyllabusData, type SyllabusRow } from "./rows";

/** The current lesson stands below the heading of its section and two other lessons. */
const ABOVE_LESSON = syllabusHeights.SECTION_HEIGHT + 2 * syllabusHeights.LESSON_HEIGHT;

/** The section of the lesson in view, as the lesson's own record has it. */
function useCurrentPlace() {
  const { currentLessonId, currentLessonDetails, currentCourseSectionId } = useStore(
    "selectCurrentLessonId",
    "selectCurrentLessonDetails",
    "selectCurrentCourseSectionId",
  );
  return { lessonId: currentLessonId, sectionId: currentLessonDetails?.sectionId ?? currentCourseSectionId };
}

/** Found lessons, best first, without their sections; nothing while nobody searches. */
function useSearch() {
  const app = useAppStore();
  const [found, setFound] = useState<SyllabusRow[] | null>(null);
  const search = (text: string) => {
    const lessons = Object.values(app.selectCurrentCourseLessons()?.lessonDetails ?? {});
    const shown = lessons.filter(({ isHidden }) => !isHidden);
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
  const { currentCourseSections, currentCourseLessons, autoScrollLessonTs } = useStore(
    "selectCurrentCourseSections",
    "selectCurrentCourseLessons",
    "selectAutoScrollLessonTs",
  );
  const current = useCurrentPlace();
  const list = useRef<ListHandle>(null);
  const { found, search, end } = useSearch();
  const [openSection, setOpenSection] = useState(current.sectionId);
  const target = useRef<number | null>(null);
  const syllabus = useMemo(
    () => constructSyllabusData(currentCourseSections, currentCourseLessons, openSection, current.lessonId),
    [currentCourseSections, currentCourseLessons, openSection, current.lessonId],
  );

  /** Follows a lesson that was opened from elsewhere; one that was pressed here stays where it is. */
  const followed = useRef(autoScrollLessonTs);
  useEffect(() => {
    if (!autoScrollLessonTs || autoScrollLessonTs === followed.current) return;
    followed.current = autoScrollLessonTs;
    const open = constructSyllabusData(
      currentCourseSections,
      currentCourseLessons,
      current.sectionId,
      current.lessonId,
    );
    target.current = Math.max(0, (open.data[open.listScrollIdx]?.itemOffset ?? 0) - ABOVE_LESSON);
    setOpenSection(current.sectionId);
    end();
  }, [
    autoScrollLessonTs,
    current.sectionId,
    current.lessonId,
    currentCourseSections,
    currentCourseLessons,
    end,
  ]);

  const { data } = syllabus;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows that lie there must have been drawn
  useLayoutEffect(() => {
    if (target.current === null) return;
    const offset = target.current;
    target.current = null;
    // Rows that were never in view take a moment to stand.
    const timers = [0, 50, 150].map((wait) =>
      setTimeout(() => list.current?.scrollToOffset({ offset, animated: false }), wait),
    );
    return () => timers.forEach(clearTimeout);
  }, [data, autoScrollLessonTs]);

  const toggleSection = (id: number) => {
    const isOpen = id === openSection;
    if (!isOpen) {
      const next = constructSyllabusData(currentCourseSections, currentCourseLessons, id, 0);
      target.current = next.data[next.listScrollIdx]?.itemOffset ?? 0;
    }
    setOpenSection(isOpen ? 0 : id);
  };
  return {
    list,
    search,
    endSearch: end,
    isSearching: found !== null,
    hasFoundNothing: found?.length === 0,
    rows: found ?? data,
    firstRow: Math.max(0, syllabus.listScrollIdx - 3),
    openSection,
    toggleSection,
    currentLessonId: current.lessonId,
    sections: currentCourseSections,
    lessons: currentCourseLessons,
  };
}
