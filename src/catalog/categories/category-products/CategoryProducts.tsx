import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { navigatorScreens } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { navigate } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent } from "@/ui-mobile/states";
import { useScreenOf } from "@/ui-mobile/theme";
import { GenericProductsList, type ScreenContentEntry } from "../../lists";
import { CategoryHeader } from "./CategoryHeader";
import { categoryLists } from "./categoryLists";
import type { CategoryPageProps } from "./useCategoryData";

/** The other kinds have no list here; subscription schools sell no bundles. */
function useShownLists({ category, products, isSubscriptionMode }: CategoryPageProps["data"]) {
  return useMemo(() => {
    const lists = categoryLists(category?.products, products.courses);
    return { ...lists, batchIds: [], bundleIds: isSubscriptionMode ? [] : lists.bundleIds };
  }, [category, products, isSubscriptionMode]);
}

/** A category with the first products of each kind. */
export function CategoryProducts({ data, callbacks, helpers }: CategoryPageProps) {
  const { t } = useTranslation("product");
  const content = useScreenOf("categoryProducts").content as ScreenContentEntry[] | undefined;
  const lists = useShownLists(data);
  const { category, categoryId } = data;
  const viewAll = (entityFilter: string) =>
    navigate(navigatorScreens.CATEGORIES, {
      navigationId: Date.now(),
      categoryId,
      entityFilter,
      sectionFilterKey: "",
      sectionFilterValue: "",
    });
  if (data.isLoading) return <Loading useThemeBackground size="small" />;
  return (
    <Layout level="4" style={styles.page}>
      <GenericProductsList
        {...lists}
        content={content}
        courses={data.products.courses}
        findTestStatus={helpers.findTestStatus}
        calculateCourseCompletion={helpers.calculateCourseCompletion}
        isCourseExpired={helpers.isCourseExpired}
        onCoursePress={callbacks.navigateToCourse}
        onViewAll={viewAll}
        handleEmptyComponentOutsideList={false}
        HeaderComponent={
          <CategoryHeader
            name={category?.categoryName ?? ""}
            description={category?.seoDescription}
            navigateBack={callbacks.navigateBack}
          />
        }
        EmptyComponent={
          <EmptyComponent
            title={category?.categoryName ?? t("categoryNotAvailable")}
            message={t("unavailableProductsCategory")}
          />
        }
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
