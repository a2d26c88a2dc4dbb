import { type ReactElement, useState } from "react";
import { View } from "react-native";
import { syllabusHeights } from "@/core/enums";
import { searchTitles } from "@/core/utils";
import { ListView } from "@/ui-mobile/lists";
import { SectionHeaderWithSearch } from "@/ui-mobile/product-page";
import type { SeriesLesson, SeriesSection } from "./models";
import { useRowPlaces } from "./useRowPlaces";

interface TestSeriesSyllabusProps<Section extends SeriesSection, Lesson extends SeriesLesson> {
  sections: { sectionIds: number[]; sectionDetails: Record<number, Section> };
  lessons: { lessonIds: number[]; lessonDetails: Record<number, Lesson> } | null;
  /** The section that contains the learner's current lesson. This section is open when the page opens. */
  currentSectionId: number;
  /** The test for which the page was opened. The page scrolls to this test. */
  wantedTestId?: number;
  drawSection: (section: Section, index: number, isOpen: boolean, toggle: () => void) => ReactElement;
  drawTest: (lesson: Lesson) => ReactElement;
}

interface Row {
  key: string;
  height: number;
  draw: () => ReactElement;
}

const { SECTION_HEIGHT, LESSON_HEIGHT } = syllabusHeights;
const sectionKey = (id?: number) => `section ${id}`;
const testKey = (id?: number) => `test ${id}`;

/**
 * Shows the sections of a series, and the tests of the open section. If a search finds tests, only these tests are
 * shown. The list is virtualized, because a series can have hundreds of tests.
 */
export function TestSeriesSyllabus<Section extends SeriesSection, Lesson extends SeriesLesson>(
  props: TestSeriesSyllabusProps<Section, Lesson>,
) {
  const { sections, lessons, currentSectionId, wantedTestId, drawSection, drawTest } = props;
  // Until the learner opens a section, the section with the learner's current lesson is open.
  const [chosenId, choose] = useState<number>();
  const [text, setText] = useState("");
  const [hits, setHits] = useState<Lesson[]>();

  const all = lessons?.lessonIds.map((id) => lessons.lessonDetails[id]).filter(Boolean) ?? [];
  const openId = chosenId ?? currentSectionId;
  const show = (found: Lesson[] | undefined) => {
    setHits(found);
    choose(undefined);
  };
  const clear = () => {
    setText("");
    show(undefined);
  };
  const search = () => {
    if (text.trim()) show(searchTitles(all, text, ({ lessonTitle }) => lessonTitle));
    else if (hits) clear();
  };
  const toRow = (test: Lesson): Row => ({
    key: testKey(test.id),
    height: LESSON_HEIGHT,
    draw: () => drawTest(test),
  });
  const rows = hits?.length
    ? hits.map(toRow)
    : sections.sectionIds.flatMap((id, index): Row[] => {
        const isOpen = id === openId;
        const toggle = () => choose(isOpen ? 0 : id);
        const draw = () => drawSection(sections.sectionDetails[id], index, isOpen, toggle);
        const tests = isOpen ? all.filter(({ sectionId }) => sectionId === id) : [];
        return [{ key: sectionKey(id), height: SECTION_HEIGHT, draw }, ...tests.map(toRow)];
      });
  const places = useRowPlaces(rows, testKey(wantedTestId), sectionKey(chosenId));
  if (!lessons || !sections.sectionIds.length) return null;
  return (
    <View>
      <SectionHeaderWithSearch
        title="Tests"
        placeholder="Search Tests"
        returnKeyType="search"
        value={text}
        searchResultNotFound={hits?.length === 0}
        onChangeText={(next) => {
          setText(next);
          // Hides the message that nothing was found, because it is about the previous search text.
          if (!hits?.length) setHits(undefined);
        }}
        onBlur={search}
        onCloseIconPress={clear}
      />
      <View ref={places.list} collapsable={false}>
        <ListView
          data={rows}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => item.draw()}
          getItemLayout={places.getItemLayout}
        />
      </View>
    </View>
  );
}
