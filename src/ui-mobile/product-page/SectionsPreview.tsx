/*
 * Lists the first sections of a course as pressable rows with their counts of lessons, tests and
 * free lessons. The order comes from `sectionIds`, and each row's content is looked up in
 * `sectionDetails` by that id. Rows and the button below them lead to the same `goToPlayer`
 * callback and differ only in the arguments they give it.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { COURSE_MIN_SECTION_COUNT } from "@/core/enums";
import { capitaliseText } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";

/**
 * `lessonIds` counts tests as well as lessons, so `totalTestCount` is a part of its length and not
 * an addition to it.
 */
interface PreviewedSection {
  sectionTitle: string;
  lessonIds: number[];
  totalTestCount: number;
  freeLessonCount: number;
}

export interface SectionsPreviewProps<Section extends PreviewedSection> {
  data: { courseSections?: { sectionIds: number[]; sectionDetails: Record<number, Section> } | null };
  callbacks: {
    /**
     * A row calls this with null, its section's id and the section. The button for the remaining
     * sections passes no arguments, so an implementation must handle both forms.
     */
    goToPlayer: (lessonId?: number | null, sectionId?: number | null, section?: Section | null) => void;
  };
}

function SectionRow({ section, onPress }: { section: PreviewedSection; onPress: () => void }) {
  const { t } = useTranslation("common");
  const { lessonIds, totalTestCount: tests, freeLessonCount: free } = section;
  // With 10 ids and 3 tests, the row shows 7 lessons. With 3 ids and 3 tests the result is 0, and
  // the lesson count is left out.
  const lessons = lessonIds.length - tests;
  return (
    <Pressable role="button" style={feedbackOf} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text category="s1">{section.sectionTitle}</Text>
          <View style={styles.counts}>
            {lessons > 0 && (
              <Text category="c1" appearance="hint">
                {`${lessons} ${capitaliseText(t("lesson_plural"))}`}
              </Text>
            )}
            {tests > 0 && <Text category="c1" appearance="hint">{`${tests} ${t("mockTest_plural")}`}</Text>}
            {free > 0 && (
              <Text category="c1" status="success">
                {`${free} ${t(free === 1 ? "trial" : "trial_plural")}`}
              </Text>
            )}
          </View>
        </View>
        <Icon name={iconConstants.arrowRight} />
      </View>
      <Divider variant="full-bleed" />
    </Pressable>
  );
}

/** The first sections of a course, with a button that opens all of them. */
export function SectionsPreview<Section extends PreviewedSection>(props: SectionsPreviewProps<Section>) {
  const { t } = useTranslation("product");
  // Null or undefined `courseSections` gives an empty list, so neither rows nor the button are
  // drawn.
  const { sectionIds = [], sectionDetails = {} } = props.data.courseSections ?? {};
  const { goToPlayer } = props.callbacks;
  return (
    <View>
      {sectionIds.slice(0, COURSE_MIN_SECTION_COUNT).map((id) => {
        // Each id that is shown needs an entry in `sectionDetails`, because `SectionRow` reads the
        // section's fields without checking that it exists.
        const section = sectionDetails[id];
        return <SectionRow key={id} section={section} onPress={() => goToPlayer(null, id, section)} />;
      })}
      {sectionIds.length > COURSE_MIN_SECTION_COUNT && (
        <Pressable role="link" style={styles.more} onPress={() => goToPlayer()}>
          <Text category="s2" status="primary">
            {t("viewMore")}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  counts: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  more: { paddingVertical: 12, alignSelf: "flex-start" },
});
