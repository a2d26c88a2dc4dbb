/*
 * Draws one pressable row for a section of a test series: its number, its title, a line of counts
 * and an arrow. The row holds no state. The parent tells through `isOpen` whether the section is
 * open, and a press only calls `onSectionSelected`, so the arrow turns when the parent renders the
 * row again with the new value.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { syllabusHeights } from "@/core/enums";
import { capitaliseText, twoDigits } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import type { SeriesSection } from "./models";

interface SeriesSectionCardProps {
  section: SeriesSection;
  /** Position in the series, starting at 0. */
  index: number;
  counts: { totlaTest: number; completeTest: number; freeTest: number };
  isOpen: boolean;
  onSectionSelected: () => void;
}

/** Header of a section in a test series, with the learner's progress in the section. */
export function SeriesSectionCard(props: SeriesSectionCardProps) {
  const { section, index, counts, isOpen, onSectionSelected } = props;
  const { t } = useTranslation("product");
  const borderBottomColor = useKittenTheme()["border-basic-color-3"];
  // With a total of 8, 3 done and 2 free, the line reads "3 of 8 completed" and "2 Free". A total
  // of 0 gives the `noTests` text instead of "0 of 0 completed". The free part needs the
  // comparison `free > 0`, because a bare 0 would be rendered as text outside a `Text`, which
  // React Native rejects.
  const { totlaTest: total, completeTest: done, freeTest: free } = counts;
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      style={(state) => [styles.row, { borderBottomColor }, feedbackOf(state)]}
      onPress={onSectionSelected}
    >
      <Text category="s1">{`${twoDigits(index + 1)}.`}</Text>
      <View style={styles.texts}>
        <Text category="s1" numberOfLines={2} style={styles.title}>
          {section.sectionTitle}
        </Text>
        <View style={styles.line}>
          <Text category="c1" appearance="hint">
            {total ? `${done} of ${total} completed` : t("noTests")}
          </Text>
          {free > 0 && (
            <Text category="c1" status="success">
              {`${free} ${capitaliseText(t("free"))}`}
            </Text>
          )}
        </View>
      </View>
      <Icon name={isOpen ? iconConstants.up : iconConstants.down} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: syllabusHeights.SECTION_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, gap: 4 },
  // Keeps the title next to the section's number. By default, a text in a right-to-left script would be
  // aligned to the right.
  title: { textAlign: "left" },
  line: { flexDirection: "row", gap: 12 },
});
