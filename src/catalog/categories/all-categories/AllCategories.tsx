import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { ListView } from "@/ui-mobile/lists";
import { WideCard } from "@/ui-mobile/product-cards";
import { topNavBar } from "@/ui-mobile/sizes";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { Category } from "../../models/products";

export interface AllCategoriesProps {
  data: { categories: readonly Category[] };
  callbacks: { navigateBack: () => unknown; onPress: (category: Category) => void };
}

/** How much of each kind lies in a category; nothing for one without products. */
function useCounts({ products }: Category): string {
  const { t } = useTranslation("product");
  if (!products) return "";
  return t("products_with_count", {
    courseCount: products.courses.length,
    testCount: products.mocktests.length,
    testSeriesCount: products.testSeries.length,
    bundleCount: products.bundles.length,
  });
}

function CategoryCard({ category, onPress }: { category: Category; onPress: () => void }) {
  return (
    <WideCard
      title={category.categoryName}
      thumbnailTitle={category.categoryName.charAt(0)}
      description={useCounts(category)}
      containerStyle={{ marginHorizontal: 2, marginVertical: 1 }}
      onPress={onPress}
    />
  );
}

/** The school's categories in its own order. */
export function AllCategories({ data, callbacks }: AllCategoriesProps) {
  const { t } = useTranslation("product");
  const bar = useRef<TopNavBarHandle>(null);
  return (
    <Layout level="4" style={styles.page}>
      <ListView
        data={data.categories}
        keyExtractor={({ id }) => String(id)}
        onScroll={(event) => bar.current?.handleScroll(event)}
        ListHeaderComponent={<View style={styles.belowBar} />}
        renderItem={({ item }) => <CategoryCard category={item} onPress={() => callbacks.onPress(item)} />}
      />
      <TopNavBar ref={bar} title={t("allCategories")} navigationAction={callbacks.navigateBack} />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, belowBar: { height: topNavBar.HEIGHT + 8 } });
