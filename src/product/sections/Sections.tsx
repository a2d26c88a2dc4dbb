/*
 * Lists the sections of an embedded course as cards with a title and a lesson count. `CourseFrame`
 * adds the navigation bar and calls the render function only with a loaded course, so the list
 * needs no case for a missing one. `useAdmission` runs outside the frame, on every render, and can
 * send the learner to another page.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import type { Section } from "@/courses";
import { CardBase } from "@/ui-mobile/cards";
import { Collections } from "@/ui-mobile/collections";
import { Icon } from "@/ui-mobile/icons";
import { Badge } from "@/ui-mobile/pricing";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { BelowBar, CourseFrame } from "./CourseFrame";
import type { SectionsProps } from "./models";
import { sectionsOf } from "./syllabus";
import { useAdmission } from "./useAdmission";

/**
 * The badge counts the ids listed in the section and doesn't look the lessons up.
 */
function SectionCard({ section, onPress }: { section: Section; onPress: () => void }) {
  const { sx } = useTheme();
  return (
    <CardBase onPress={onPress} containerStyle={{ marginHorizontal: 4, marginBottom: 3 }}>
      <View style={styles.row}>
        <Text category="s1" numberOfLines={2} style={styles.title}>
          {section.sectionTitle}
        </Text>
        <View style={sx({ marginHorizontal: 2 })}>
          <Badge size="tiny" category="label" value={section.lessonIds.length} />
        </View>
        <Icon name={iconConstants.right} />
      </View>
    </CardBase>
  );
}

/** The sections of a course that is embedded in a newsfeed post. Pressing a section opens the list of its lessons. */
export function Sections({ data, callbacks }: SectionsProps) {
  // The hook decides whether the learner has to leave, and this function only chooses where to. A
  // free course leads to the checkout, any other to its details page. `SectionsMultiList` chooses
  // differently.
  useAdmission(data, ({ isFree, courseId, courseSeoTitle, courseType }) =>
    isFree
      ? callbacks.goToCheckout({ courseId })
      : callbacks.goToCourseDetails(courseSeoTitle, courseId, undefined, undefined, courseType),
  );
  return (
    <CourseFrame data={data} callbacks={callbacks} title={data.courseData.courseDetails?.courseTitle ?? ""}>
      {(course, onScroll) => (
        <Collections
          variant="list"
          data={sectionsOf(course)}
          keyExtractor={({ id }) => String(id)}
          onScroll={onScroll}
          ListHeaderComponent={<BelowBar />}
          renderItem={({ item }) => (
            <SectionCard
              section={item}
              onPress={() => callbacks.goToCourseDetailsLessons(course.courseId, item.id)}
            />
          )}
        />
      )}
    </CourseFrame>
  );
}

/**
 * With `flex: 1` the title takes the width that the badge and the arrow leave over, so a long
 * title wraps and doesn't push them out of the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
});
