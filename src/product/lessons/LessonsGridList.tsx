/*
 * Shows a section's lessons as a grid whose number of columns follows the available width.
 * `CourseFrame` supplies the course, from which the lessons and their opener are derived. Likes go
 * straight to the page's callbacks with the lesson's id.
 */
import { StyleSheet, View } from "react-native";
import { NewsfeedCourseDetailsLessonCard as LessonCard } from "@/catalog";
import { useAvailableWidth } from "@/ui-mobile/column";
import { ListView } from "@/ui-mobile/lists";
import { EmptyComponent } from "@/ui-mobile/states";
import { useTheme } from "@/ui-mobile/theme";
import { BelowBar, CourseFrame } from "../sections/CourseFrame";
import type { EmbeddedCourseProps } from "../sections/models";
import { lessonOpener } from "../sections/openLesson";
import { lessonsOf } from "../sections/syllabus";
import { sectionInView, titleOf } from "./sectionInView";

/**
 * Also the width of an empty cell, so both change together.
 */
const CARD_WIDTH = 152;
/** Horizontal space that is planned for each card in addition to its width. */
const AROUND = 28;

/** The lessons of one section as cards, with at least two cards in a row. */
export function LessonsGridList(props: EmbeddedCourseProps) {
  const { data, callbacks } = props;
  const { sx } = useTheme();
  // Each column needs 152 + 28 = 180. A width of 600 gives 3 columns, and 300 would give 1, which
  // is raised to 2. The width comes from a hook, so it is read here and not in the function passed
  // to `CourseFrame`.
  const numColumns = Math.max(2, Math.floor(useAvailableWidth() / (CARD_WIDTH + AROUND)));
  return (
    <CourseFrame data={data} callbacks={callbacks} title={titleOf(props)}>
      {(course, onScroll) => {
        const lessons = lessonsOf(course, sectionInView(props));
        const open = lessonOpener(course, callbacks);
        // An empty section shows the placeholder instead of the list, so `BelowBar` isn't rendered
        // either.
        if (!lessons.length) return <EmptyComponent />;
        return (
          <ListView
            data={lessons}
            numColumns={numColumns}
            keyExtractor={({ id }) => String(id)}
            onScroll={onScroll}
            showsVerticalScrollIndicator={false}
            columnWrapperStyle={styles.row}
            emptyCell={<View style={styles.free} />}
            ListHeaderComponent={<BelowBar />}
            renderItem={({ item }) => (
              <View style={sx({ marginBottom: 3 })}>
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

/**
 * `space-evenly` divides the space that the cells leave free. An empty cell is as wide as a card,
 * so it takes up the same room in a row as a lesson.
 */
const styles = StyleSheet.create({
  row: { justifyContent: "space-evenly" },
  free: { width: CARD_WIDTH },
});
