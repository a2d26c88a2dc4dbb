/*
 * Shows a page with one row of chips for prices and, if there are tags, another for tags. It holds
 * no state: the parent passes the chosen values in and learns of a press through the callbacks.
 * Choosing a chip doesn't close the page; only the back button calls `closeModal`.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { PageScroll } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { Chip } from "./all-products/Chip";

export interface SearchFilterProps {
  filterPrice?: string;
  filterTag?: string;
  courseTags?: readonly string[];
  closeModal: () => void;
  addPriceFilter: (price: string) => void;
  addTagFilter: (tag: string) => void;
}

/**
 * Changes only the first character. An empty text stays empty, because `charAt(0)` then returns
 * "".
 */
const raised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

interface ChipsProps {
  heading: string;
  /** `value` identifies an option, and `label` is its text. */
  chips: readonly { value: string; label: string }[];
  /**
   * If undefined, no chip is marked, since it equals none of the values.
   */
  chosen?: string;
  onChoose: (value: string) => void;
}

/**
 * `value` is also the React key, so it must be unique within a row.
 */
const Chips = ({ heading, chips, chosen, onChoose }: ChipsProps) => (
  <View style={styles.section}>
    <Text category="h6" role="heading">
      {raised(heading)}
    </Text>
    <View style={styles.chips}>
      {chips.map(({ value, label }) => (
        <Chip key={value} label={label} isChosen={value === chosen} onPress={() => onChoose(value)} />
      ))}
    </View>
  </View>
);

/** Filters search results by price and by tag. */
export function SearchFilter(props: SearchFilterProps) {
  const { filterPrice, filterTag, courseTags = [], closeModal, addPriceFilter, addTagFilter } = props;
  const { t } = useTranslation("product");
  // The translated word itself is the value, so `filterPrice` must hold the same translation to
  // mark a chip. If `t("free")` gives "free", the value is "free" and the label "Free".
  const prices = [t("paid"), t("free")].map((value) => ({ value, label: raised(value) }));
  const tags = courseTags.map((value) => ({ value, label: value }));
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        title={t("common:search")}
        navigationIcon="back"
        navigationAction={closeModal}
        bottomShadow
      />
      <PageScroll column="form">
        <Chips heading={t("price")} chips={prices} chosen={filterPrice} onChoose={addPriceFilter} />
        {tags.length > 0 && (
          <Chips heading={t("label")} chips={tags} chosen={filterTag} onChoose={addTagFilter} />
        )}
      </PageScroll>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  section: { padding: 16, gap: 12 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
