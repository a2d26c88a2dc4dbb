/*
 * Lists the ids in `coursesData.legacyProducts` below a bar with a back action. They are passed on
 * under the `enrolled…` keys, because the learner already has these products, and no offered
 * products are passed. Scroll events from the list go to the bar through a ref.
 */
import { useRef } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { EmptyComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { HomeProps } from "../HomeFunction";
import { ProductsBody } from "../ProductsBody";

/** Products that the learner bought under an earlier pricing model of the school. */
export function LegacyProducts({ callbacks }: HomeProps) {
  const { t } = useTranslation("product");
  // The ref is null until the bar is mounted, so the scroll handler below calls it with `?.`.
  const bar = useRef<TopNavBarHandle>(null);
  const ids = usePlainState(({ data }: HomeProps) => data.coursesData.legacyProducts);
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        title={t("earlierPurchased")}
        navigationAction={callbacks.navigateBack}
        accessoryRightList={[]}
      />
      <ProductsBody
        screen="legacyProducts"
        lists={{
          enrolledCourseIds: ids.courseIds,
          enrolledMockTestIds: ids.mockTestIds,
          enrolledTestSeriesIds: ids.testSeriesIds,
          enrolledBundleIds: ids.bundleIds,
        }}
        empty={<EmptyComponent title={t("noContent")} />}
        onScroll={(event) => bar.current?.handleScroll(event)}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
