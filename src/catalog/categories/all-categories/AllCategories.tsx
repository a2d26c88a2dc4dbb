/*
 * Shows the categories of one content type below a top bar. The list gets the data, and
 * `NoCategories` fills its place when there is nothing to list, choosing its content by the fetch
 * status of that content type.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import type { CategoryContentTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { AllCategories as CategoriesData, WidgetCategory } from "../../models/categories";
import { ViewAllCategoryList } from "./ViewAllCategoryList";

export interface AllCategoriesProps {
  data: { categoriesData: CategoriesData; contentType: CategoryContentTypes };
  callbacks: {
    navigateBack: () => unknown;
    onPress: (category: WidgetCategory) => void;
    onRefetch: () => unknown;
  };
}

function NoCategories({ data, callbacks }: AllCategoriesProps) {
  const { t } = useTranslation("product");
  // The entry may not exist before the first request. The status is then undefined, which falls
  // through to the loading state below.
  const status = data.categoriesData[data.contentType]?.fetchStatus;
  if (status === fetchStatus.FAILED) return <ErrorComponent refresh={callbacks.onRefetch} />;
  return status === fetchStatus.SUCCESS ? <EmptyComponent title={t("noContent")} /> : <Loading />;
}

export function AllCategories(props: AllCategoriesProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("product");
  // The list scrolls, not the bar, so scroll events are handed to the bar through this ref. `?.`
  // skips them while no bar is mounted.
  const bar = useRef<TopNavBarHandle>(null);
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar ref={bar} title={t("allCategories")} navigationAction={callbacks.navigateBack} />
      <ViewAllCategoryList
        {...data}
        onPress={callbacks.onPress}
        onScroll={(event) => bar.current?.handleScroll(event)}
        ListHeaderComponent={<View style={styles.belowBar} />}
        ListEmptyComponent={<NoCategories {...props} />}
      />
    </Layout>
  );
}

/**
 * The spacer scrolls with the list as its header and keeps the first card clear of the bar, with 8
 * units to spare.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, belowBar: { height: topNavBar.HEIGHT + 8 } });
