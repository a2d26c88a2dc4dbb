/*
 * Draws one row of the syllabus. The row carries only a lesson id and a flag, so the lesson is
 * looked up by that id in `currentCourseDetails`, and the section by the lesson's `sectionId`. A
 * press reports both ids to `onPressLesson`, except on the current lesson, whose row is disabled.
 */
import { Pressable } from "react-native";
import { WideCard } from "@/ui-mobile/product-cards";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { SyllabusListProps } from "./SyllabusList";
import type { SyllabusRow } from "./syllabusRows";

type SyllabusLessonProps = { row: SyllabusRow } & Pick<
  SyllabusListProps,
  "currentCourseDetails" | "currentLessonId" | "onPressLesson" | "authorName"
>;

/** A lesson in the player's list of lessons. The first lesson of a section has the section's title above it. */
export function SyllabusLesson(props: SyllabusLessonProps) {
  const { row, currentCourseDetails, currentLessonId, onPressLesson, authorName } = props;
  const { sx } = useTheme();
  const colors = useKittenTheme();
  const lesson = currentCourseDetails.lessons?.lessonDetails[row.id];
  // A section can list an id that has no entry in `lessonDetails`, and `lessons` itself can be
  // null. Nothing is rendered then, neither the card nor a section title.
  if (!lesson) return null;
  const section = currentCourseDetails.sections?.sectionDetails[lesson.sectionId];
  // Without a `currentLessonId`, no row matches, so no lesson is highlighted or disabled.
  const isCurrent = row.id === currentLessonId;
  const title = lesson.lessonTitle ?? "";
  return (
    <>
      {row.isFirstItem && (
        <Text category="label" style={sx({ marginHorizontal: 3, marginBottom: 1, marginTop: 3 })}>
          {section?.sectionTitle}
        </Text>
      )}
      <Pressable
        role="button"
        aria-current={isCurrent}
        disabled={isCurrent}
        onPress={() => onPressLesson?.(lesson.sectionId, row.id)}
      >
        <WideCard
          appearance="filled"
          cardSize="small"
          image={lesson.lessonThumbnailSrc}
          title={title}
          thumbnailTitle={title}
          description={authorName}
          defaultBackgroundImageColor={[colors["color-primary-200"], colors["color-primary-400"]]}
          thumbnailAspectRatio="1:1"
          containerStyle={{ borderRadius: 0 }}
          style={[{ borderRadius: 0 }, isCurrent && { backgroundColor: colors["background-basic-color-3"] }]}
        />
      </Pressable>
    </>
  );
}
