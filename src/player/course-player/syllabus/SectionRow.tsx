/*
 * Draws the header of a section in the syllabus list, with its number, title, counts and an
 * optional download button. It holds no state: the parent decides whether the section is open and
 * toggles it through `onPress`. The lessons of an open section aren't drawn here, since they are
 * separate rows of the same list.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { syllabusHeights } from "@/core/enums";
import type { Section } from "@/courses";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { LessonDownloader } from "../downloads/LessonDownloader";
import { useMayDownload } from "../downloads/useMayDownload";

interface SectionRowProps {
  section: Section;
  /** Index of the section, starting at 0. */
  place: number;
  /**
   * Only reported to assistive technology through `aria-expanded`. The row looks the same whether
   * open or closed.
   */
  isOpen: boolean;
  onPress: () => void;
}

export function SectionRow({ section, place, isOpen, onPress }: SectionRowProps) {
  const colors = useKittenTheme();
  const { t } = useTranslation("player");
  const mayDownload = useMayDownload(section);
  // Tests are included in `lessonIds`, so they are subtracted to avoid counting them twice. A
  // section with 5 ids and 2 tests shows 3 lessons and 2 tests.
  const lessonCount = section.lessonIds.length - section.totalTestCount;
  // A count of 0 yields `false`, which the filter removes. A section that has only tests therefore
  // shows just the number of tests.
  const counts = [
    lessonCount > 0 && t("lessonCount", { count: lessonCount }),
    section.totalTestCount > 0 && t("testCount", { count: section.totalTestCount }),
  ].filter(Boolean);
  // The download button stands beside the pressable area, so starting a download doesn't open or
  // close the section. The visible number starts at 1 and has at least two digits: place 0 shows
  // "01" and place 11 shows "12".
  return (
    <View
      style={[
        styles.row,
        {
          borderTopColor: colors["border-basic-color-3"],
          // Sets the section apart from its lessons, which have the background of the screen.
          backgroundColor: colors["background-basic-color-1"],
        },
      ]}
    >
      <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.section}>
        <Text category="s1" appearance="hint" style={styles.number}>
          {String(place + 1).padStart(2, "0")}
        </Text>
        <View style={styles.texts}>
          <Text category="p1" numberOfLines={1}>
            {section.sectionTitle}
          </Text>
          <View style={styles.counts}>
            {counts.map((text) => (
              <Text key={String(text)} category="s2" appearance="hint">
                {text}
              </Text>
            ))}
            {section.freeLessonCount > 0 && (
              <Text category="s2" status="success">
                {t("freeLessonCount", { count: section.freeLessonCount })}
              </Text>
            )}
          </View>
        </View>
      </Pressable>
      {mayDownload && (
        <LessonDownloader
          sectionId={section.id}
          lessonId={0}
          lessonVersion={0}
          title={section.sectionTitle}
        />
      )}
    </View>
  );
}

/**
 * The list and `constructSyllabusData` both rely on `SECTION_HEIGHT`, so a row of another height
 * would put the rows after it at wrong offsets. The counts stay on one line for the same reason.
 */
const styles = StyleSheet.create({
  row: {
    height: syllabusHeights.SECTION_HEIGHT,
    borderTopWidth: 1,
    flexDirection: "row",
    alignItems: "center",
    paddingRight: 8,
  },
  section: { flex: 1, height: "100%", flexDirection: "row", alignItems: "center", paddingLeft: 16, gap: 8 },
  // The number and the gap after it are as wide as the icon of a lesson, so that all titles are aligned.
  number: { minWidth: 24 },
  texts: { flex: 1, gap: 4 },
  counts: { flexDirection: "row", gap: 12 },
});
