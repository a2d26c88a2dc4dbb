/*
 * Shows the category rows of the store page, or an error or a loader in their place. The rows are
 * derived from the category data and the loaded products, while the fetch status and the known
 * product ids decide which of the three appears. Refreshing goes through `useNews`, which is given
 * the callback that clears the cache.
 */
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { RefreshControl } from "@/platform/refresh";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent } from "@/ui-mobile/states";
import { useCommonConfigOf } from "@/ui-mobile/theme";
import type { ScrollEvent } from "@/ui-mobile/top-nav-bar";
import { useNews } from "../../main-screen/useNews";
import { StoreError } from "../StoreError";
import type { StoreProps } from "../StoreFunction";
import { CategoryProductsRow } from "./CategoryProductsRow";
import { type CategoryRow, categoryRows } from "./categoryRows";

export interface CategoryContentProps extends StoreProps {
  onScroll: (event: ScrollEvent) => void;
}

function Waiting() {
  const { contents } = useCommonConfigOf("loaderText");
  // The initializer runs once, so the message stays the same while the loader re-renders. With
  // three messages, a random value of 0.5 gives index 1.
  const [message] = useState(() =>
    Array.isArray(contents) ? contents[Math.floor(Math.random() * contents.length)] : undefined,
  );
  return <Loading useThemeBackground size="small" message={message} />;
}

const keyOf = ({ categoryId }: CategoryRow) => String(categoryId);
/**
 * Leaves space as high as the bar above the first row. It is defined outside the component because
 * a new function on each render would make React mount the header again.
 */
const BarSpace = () => <View style={styles.spacer} />;

/**
 * The categories with their first products. Products that have already loaded stay visible while they are fetched
 * again.
 */
export function MainContent({ data, callbacks, onScroll }: CategoryContentProps) {
  const { t } = useTranslation("product");
  const { productsFetchStatus: status, categoryData, coursesData } = data;
  const { courses } = coursesData;
  const rows = useMemo(() => categoryRows(categoryData, courses), [categoryData, courses]);
  const news = useNews(callbacks.onClearCache);
  const isKnown = coursesData.allProductIds.length > 0;
  // These returns must stay below the hooks, which have to run in the same order on every render.
  // If a fetch succeeds without any ids, neither return applies, and the list shows its empty
  // state when there are no rows.
  if (!isKnown && status === fetchStatus.FAILED) return <StoreError />;
  if (!isKnown && status !== fetchStatus.SUCCESS) return <Waiting />;
  return (
    <ListView
      column="none"
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => <CategoryProductsRow row={item} courses={courses} callbacks={callbacks} />}
      ListHeaderComponent={BarSpace}
      ListEmptyComponent={<EmptyComponent title={t("noProductsToShow")} />}
      onScroll={onScroll}
      refreshControl={<RefreshControl {...news} />}
    />
  );
}

const styles = StyleSheet.create({ spacer: { height: topNavBar.HEIGHT } });
