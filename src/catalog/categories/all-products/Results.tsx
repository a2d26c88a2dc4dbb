/*
 * Sums up a search in a heading, which quotes the search text if there is one, and a row of labels
 * that scrolls sideways.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { modeTexts } from "./FilterSheet";
import type { ProductFilters } from "./useProductFilters";

/** The search text and the selected filters, above the products that match them. */
export function Results({ filters }: { filters: ProductFilters }) {
  const { t } = useTranslation("product");
  const { text, tags, paymentModes } = filters;
  // Tags come first, in the order of selection, then the price filters as translated words: the
  // tag "maths" and the mode `FREE` give "maths" and the text for `free`. The cast is needed
  // because `modeTexts` has keys for two modes, while the filters are typed with the whole enum.
  const labels = [...tags, ...paymentModes.map((mode) => t(modeTexts[mode as keyof typeof modeTexts]))];
  return (
    <View style={styles.block}>
      <Text category="h6" role="heading">
        {text ? t("searchResults", { value: text }) : t("searchResult")}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.labels}>
        {labels.map((label, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a tag can have the same text as a price filter
          <Layout key={`${place}/${label}`} level="1" style={styles.label}>
            <Text category="c1">{label}</Text>
          </Layout>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, paddingVertical: 12, gap: 8 },
  labels: { gap: 8 },
  label: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 12 },
});
