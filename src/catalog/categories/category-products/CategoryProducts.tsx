/*
 * Shows a category's header and its products by kind, with a way to open the full list of a kind.
 * `useShownLists` picks the ids, and `GenericProductsList` gets them together with the products
 * and the page's callbacks. The header belongs to the list, so it isn't part of the loading view,
 * which has a bar of its own.
 */
import { useMemo } from "react";
import { StyleSheet } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { useScreenOf } from "@/ui-mobile/theme";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { GenericProductsList, type ScreenContentEntry } from "../../lists";
import type { CategoryPageProps } from "../CategoryCoursesFunction";
import { CategoryHeader } from "./CategoryHeader";
import { categoryLists } from "./categoryLists";

/**
 * Batches are left out on this page, and bundles too in subscription mode. The overrides must come
 * after `...lists`, or the full lists would replace them. Passing `true` keeps free products on
 * iOS even without an `inAppProductId`.
 */
function useShownLists({
  category,
  coursesData: { courses },
  isSubscriptionMode,
}: CategoryPageProps["data"]) {
  return useMemo(() => {
    const lists = categoryLists(category?.products, courses, true);
    return { ...lists, batchIds: [], bundleIds: isSubscriptionMode ? [] : lists.bundleIds };
  }, [category, courses, isSubscriptionMode]);
}

/** A category with the first products of each kind. */
export function CategoryProducts({ data, callbacks, helpers }: CategoryPageProps) {
  const { t } = useTranslation("product");
  const content = useScreenOf("categoryProducts").content as ScreenContentEntry[] | undefined;
  const lists = useShownLists(data);
  const { category, categoryId, name, failure } = data;
  // Loading replaces the page just while `isKnown` is false, so a later fetch doesn't take away a
  // list that is already on screen. The return has to stay below the hooks, because React needs
  // them to run in the same order on each render.
  if (data.isLoading && !data.isKnown)
    return (
      <PageFrame title={t("categories")} onBack={callbacks.navigateBack}>
        <Loading size="small" />
      </PageFrame>
    );
  return (
    <Layout level="4" style={styles.page}>
      <GenericProductsList
        {...lists}
        content={content}
        courses={data.coursesData.courses}
        findTestStatus={helpers.findTestStatus}
        calculateCourseCompletion={helpers.calculateCourseCompletion}
        isCourseExpired={helpers.isCourseExpired}
        onCoursePress={callbacks.navigateToCourse}
        onViewAll={(entityFilter: string) => callbacks.navigateToViewAll(categoryId, entityFilter)}
        handleEmptyComponentOutsideList={false}
        HeaderComponent={
          <CategoryHeader
            name={name ?? ""}
            picture={data.picture}
            description={category?.seoDescription}
            navigateBack={callbacks.navigateBack}
          />
        }
        EmptyComponent={
          failure ? (
            <ErrorComponent errorBody={failure.errorMessage} refresh={callbacks.onReFetchProducts} />
          ) : (
            <EmptyComponent
              title={name ?? t("categoryNotAvailable")}
              message={t("unavailableProductsCategory")}
            />
          )
        }
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
