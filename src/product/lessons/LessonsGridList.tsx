import { StyleSheet, View } from "react-native";
import { NewsfeedCourseDetailsLessonCard as LessonCard } from "@/catalog";
import { Collections } from "@/ui-mobile/collections";
import { useRoomWidth } from "@/ui-mobile/column";
import { EmptyComponent } from "@/ui-mobile/states";
import { useTheme } from "@/ui-mobile/theme";
import { BelowBar, CourseFrame } from "../sections/CourseFrame";
import type { EmbeddedCourseProps } from "../sections/models";
import { lessonOpener } from "../sections/openLesson";
import { lessonsOf } from "../sections/syllabus";
import { sectionInView, titleOf } from "./sectionInView";

/** Of a card, and of the free room around it. */
const CELL_WIDTH = 180;

/** The lessons of one section as cards, two side by side on a phone. */
export function LessonsGridList(props: EmbeddedCourseProps) {
  const { data, callbacks } = props;
  const { sx } = useTheme();
  const numColumns = Math.max(2, Math.floor(useRoomWidth() / CELL_WIDTH));
  return (
    <CourseFrame data={data} callbacks={callbacks} title={titleOf(props)}>
      {(course, onScroll) => {
        const lessons = lessonsOf(course, sectionInView(props));
        const open = lessonOpener(course, callbacks);
        if (!lessons.length) return <EmptyComponent />;
        return (
          <Collections
            variant="gridList"
            data={lessons}
            numColumns={numColumns}
            keyExtractor={({ id }) => String(id)}
            onScroll={onScroll}
            columnWrapperStyle={styles.row}
            ListHeaderComponent={<BelowBar />}
            renderItem={({ item }) => (
              <View style={[styles.cell, sx({ marginBottom: 3 })]}>
                <LessonCard
                  lessonDetails={item}
                  courseAuthor={data.authorData ?? undefined}
                  showLikeButton={course.isLessonLikesEnabled}
                  likeLesson={() => callbacks.likeLesson(item.id)}
                  unlikeLesson={() => callbacks.unlikeLesson(item.id, item.likeId ?? 0)}
                  navigateToEmbedLessonPlayer={() => open(item)}
                />
              </View>
            )}
          />
        );
      }}
    </CourseFrame>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: "center", gap: 8 },
  cell: { alignItems: "center" },
});
