/*
 * Draws one gallery section as a titled region, with its specimens in cells that wrap into further
 * lines. Specimen names serve as React keys, so they must be unique within a section.
 */
import { createElement } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui-mobile/text";
import type { GallerySection, Specimen } from "./section";

/**
 * A component goes through `createElement` so that it owns its hooks and state; calling it here
 * would attach them to this view instead.
 */
function SpecimenView({ name, show, isWide }: Specimen) {
  return (
    <View style={isWide ? styles.wide : styles.cell}>
      <Text category="c1" appearance="hint">
        {name}
      </Text>
      <View style={styles.shown}>{typeof show === "function" ? createElement(show) : show}</View>
    </View>
  );
}

export const SectionView = ({ section: { title, specimens } }: { section: GallerySection }) => (
  <View role="region" aria-label={title} style={styles.section}>
    <Text category="h6" role="heading">
      {title}
    </Text>
    <View style={styles.specimens}>
      {specimens.map((specimen) => (
        <SpecimenView key={specimen.name} {...specimen} />
      ))}
    </View>
  </View>
);

/**
 * A cell is 328 wide, which is what a 360 wide window leaves between the page's margins of 16.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  specimens: { flexDirection: "row", flexWrap: "wrap", gap: 24 },
  cell: { gap: 8, width: 328, maxWidth: "100%" },
  shown: { gap: 12 },
  wide: { gap: 8, width: "100%" },
});
