import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import type { FlatList, LayoutChangeEvent } from "react-native";
import { SyllabusListDataType, syllabusHeights } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";
import { searchTitles } from "@/core/utils";
import { constructSyllabusData, type SyllabusData, type SyllabusRow } from "./rows";

const { SECTION_HEIGHT, LESSON_HEIGHT } = syllabusHeights;
/** Height of the rows above the current lesson: the heading of its section and two other lessons. */
const ABOVE_LESSON = SECTION_HEIGHT + 2 * LESSON_HEIGHT;

/** Scroll offset at which the row of the current lesson is fully visible, with up to three rows above it. */
function offsetOfLesson({ data, listScrollIdx }: SyllabusData, listHeight: number) {
  const above = Math.min(ABOVE_LESSON, (listHeight || Number.POSITIVE_INFINITY) - LESSON_HEIGHT);
  return Math.max(0, (data[listScrollIdx]?.itemOffset ?? 0) - Math.max(0, above));
}

/** Search results, best matches first. Null while no search is active. */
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
  const list = useRef<FlatList<SyllabusRow>>(null);
  const height = useRef(0);
  const { found, search, end } = useSearch();
  const [openSection, setOpenSection] = useState(sectionId);
  const syllabus = useMemo(
    () => constructSyllabusData(currentCourseSections, currentCourseLessons, openSection, lessonId),
    [currentCourseSections, currentCourseLessons, openSection, lessonId],
  );
  const [target, scrollTo] = useState(() => ({ offset: offsetOfLesson(syllabus, 0) }));

  /** Opens the section of the current lesson and scrolls to the lesson. */
  const showCurrent = useCallback(() => {
    const open = constructSyllabusData(currentCourseSections, currentCourseLessons, sectionId, lessonId);
    scrollTo({ offset: offsetOfLesson(open, height.current) });
    setOpenSection(sectionId);
    end();
  }, [sectionId, lessonId, currentCourseSections, currentCourseLessons, end]);

  /**
   * Scrolls to the current lesson if it was opened outside this list. A lesson that was pressed in the list is already
   * visible.
   */
  const followed = useRef(autoScrollLessonTs);
  useEffect(() => {
    if (!autoScrollLessonTs || autoScrollLessonTs === followed.current) return;
    followed.current = autoScrollLessonTs;
    showCurrent();
  }, [autoScrollLessonTs, showCurrent]);

  const scroll = useCallback(() => list.current?.scrollToOffset({ ...target, animated: false }), [target]);
  useLayoutEffect(scroll, [scroll]);

  /**
   * On phones, the list can't scroll to new rows until they have been laid out. So it scrolls again when the
   * size of its content has changed.
   */
  const settled = useRef<typeof target>(undefined);
  const onContentSizeChange = () => {
    if (found || settled.current === target) return;
    settled.current = target;
    scroll();
  };

  /**
   * Scrolls to the current lesson when the list becomes visible: after it was mounted, and after the player has left
   * full screen. Hiding the list in full screen resets its scroll offset.
   */
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const wasHidden = !height.current;
    height.current = layout.height;
    if (wasHidden && layout.height && !found) scrollTo({ offset: offsetOfLesson(syllabus, layout.height) });
  };

  /** Scroll offset of the section that was opened last. Closing the section scrolls back to its heading. */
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
    onContentSizeChange,
    search,
    endSearch: showCurrent,
    isSearching: found !== null,
    hasFoundNothing: found?.length === 0,
    rows: found ?? syllabus.data,
    openSection,
    toggleSection,
    currentLessonId: lessonId,
    sections: currentCourseSections,
    lessons: currentCourseLessons,
  };
}
