import { FlatList } from "react-native";
import { SyllabusListDataType, syllabusHeights } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { useAppStore } from "@/core/store";
import { useColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { LessonRow } from "./LessonRow";
import { LessonSearch } from "./LessonSearch";
import type { SyllabusRow } from "./rows";
import { SectionRow } from "./SectionRow";
import { useSyllabus } from "./useSyllabus";

interface CourseSyllabusProps {
  openLesson: (sectionId: number, lessonId: number) => void;
}

/** Renders nothing for a row whose lesson or section data is missing. */
function drawNothing() {
  KvoLogger.error("CourseSyllabus", "renderRow()", "Invalid Lesson/Section Details");
  return null;
}

const keyOf = ({ type, id }: SyllabusRow) => `${type}/${id}`;

const { SECTION_HEIGHT, LESSON_HEIGHT } = syllabusHeights;
const layoutOf = (rows: ArrayLike<SyllabusRow> | null | undefined, index: number) => ({
  length: rows?.[index]?.type === SyllabusListDataType.SECTION_DATA ? SECTION_HEIGHT : LESSON_HEIGHT,
  offset: rows?.[index]?.itemOffset ?? 0,
  index,
});

/** Lists the sections of the course and the lessons of the open section, with a search for lessons. */
export function CourseSyllabus({ openLesson }: CourseSyllabusProps) {
  const app = useAppStore();
  const { list, rows, ...syllabus } = useSyllabus();
  const column = useColumn("text");
  const { sections, lessons, openSection, currentLessonId } = syllabus;
  if (!sections || !lessons) return null;

  const draw = ({ type, id, idx }: SyllabusRow) => {
    if (type === SyllabusListDataType.SECTION_DATA) {
      const section = sections.sectionDetails[id];
      return section ? (
        <SectionRow
          section={section}
          place={idx}
          isOpen={id === openSection}
          onPress={() => syllabus.toggleSection(id)}
        />
      ) : (
        drawNothing()
      );
    }
    const lesson = lessons.lessonDetails[id];
    return lesson ? (
      <LessonRow lesson={lesson} isSelected={id === currentLessonId} openLesson={openLesson} />
    ) : (
      drawNothing()
    );
  };
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <LessonSearch
        hasFoundNothing={syllabus.hasFoundNothing}
        onSearch={syllabus.search}
        onEnd={syllabus.endSearch}
      />
      <FlatList
        // A new key resets the scroll offset when the course changes or search results appear.
        key={`${app.selectCurrentCourseId()}/${syllabus.isSearching}`}
        ref={list}
        data={rows}
        keyExtractor={keyOf}
        // With known row heights, the list can scroll to rows that it hasn't rendered yet.
        getItemLayout={syllabus.isSearching ? undefined : layoutOf}
        windowSize={5}
        contentContainerStyle={column}
        onLayout={syllabus.onLayout}
        onContentSizeChange={syllabus.onContentSizeChange}
        extraData={[currentLessonId, openSection]}
        renderItem={({ item }) => draw(item)}
      />
    </Layout>
  );
}
