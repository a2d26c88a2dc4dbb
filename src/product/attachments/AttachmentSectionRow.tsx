/*
 * Shows one section as a header that folds its lessons in and out. The header displays the
 * section's position, title and attachment count, and the open state decides whether the lesson
 * rows are rendered at all. The access data isn't used here but handed on to each lesson row.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { twoDigits } from "@/core/utils";
import type { Lessons, Section } from "@/courses";
import { Icon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { AttachmentLessonRow, type LessonAccess } from "./AttachmentLessonRow";

interface AttachmentSectionRowProps extends LessonAccess {
  sectionData: Section;
  /** The number of the section among the visible ones, starting at 1. */
  position: number;
  lessonDetails: Lessons["lessonDetails"];
}

export function AttachmentSectionRow(props: AttachmentSectionRowProps) {
  // Whatever remains in access is spread onto the lesson rows, so a new field in LessonAccess
  // reaches them without a change here.
  const { sectionData: section, position, lessonDetails, ...access } = props;
  // Each section starts closed and keeps its own state, so several can be open at once.
  const [isOpen, setOpen] = useState(false);
  // Details can be missing for an id, for example while the course isn't loaded. Such entries are
  // undefined here, and the filter below drops them together with lessons that have no
  // attachments.
  const lessons = section.lessonIds.map((id) => lessonDetails[id]);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={styles.row}
        onPress={() => setOpen((before) => !before)}
      >
        <Text category="s1" style={styles.number}>
          {twoDigits(position)}
        </Text>
        <View style={styles.middle}>
          <Text category="s1">{section.sectionTitle}</Text>
          <Text category="c1" appearance="hint">{`${section.attachmentCount} attachments`}</Text>
        </View>
        <Icon name={isOpen ? iconConstants.up : iconConstants.down} />
      </Pressable>
      {isOpen &&
        lessons
          .filter((lesson) => lesson?.attachmentUrls.length)
          .map((lesson) => <AttachmentLessonRow key={lesson.id} lessonData={lesson} {...access} />)}
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  number: { minWidth: 26 },
  middle: { flex: 1, gap: 4 },
});
