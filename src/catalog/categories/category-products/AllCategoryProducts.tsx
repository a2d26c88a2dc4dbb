/*
 * Shows a category's products in one list under a bar that follows the scrolling. The ids come
 * from `categoryLists`, and `entityFilter` is handed on to the list, which also gets the products
 * by id. When the list is empty, a failure comes first and offers a retry, loading shows nothing,
 * and otherwise a text says that there is no content.
 */
import { useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { useScreenOf } from "@/ui-mobile/theme";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { GenericProductsList, type ScreenContentEntry } from "../../lists";
import type { CategoryPageProps } from "../CategoryCoursesFunction";
import { categoryLists } from "./categoryLists";

/** All products of one kind in a category. */
export function AllCategoryProducts({ data, callbacks, helpers }: CategoryPageProps) {
  const content = useScreenOf("allCategoryProducts").content as ScreenContentEntry[] | undefined;
  const { category, entityFilter, failure } = data;
  const { courses } = data.coursesData;
  // `isFreeShown` stays false here, so on iOS a free product is listed just if it has an
  // `inAppProductId`.
  const lists = useMemo(() => categoryLists(category?.products, courses), [category, courses]);
  const { t } = useTranslation("product");
  // Scroll events go straight to the bar through this ref, without state on this page that would
  // render the list again.
  const bar = useRef<TopNavBarHandle>(null);
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar ref={bar} title={data.name ?? ""} navigationAction={callbacks.navigateBack} />
      <GenericProductsList
        {...lists}
        content={content}
        entityFilter={entityFilter}
        courses={courses}
        findTestStatus={helpers.findTestStatus}
        calculateCourseCompletion={helpers.calculateCourseCompletion}
        isCourseExpired={helpers.isCourseExpired}
        onCoursePress={callbacks.navigateToCourse}
        onScroll={(event) => bar.current?.handleScroll(event)}
        HeaderComponent={<View style={styles.belowBar} />}
        EmptyComponent={
          failure ? (
            <ErrorComponent errorBody={failure.errorMessage} refresh={callbacks.onReFetchProducts} />
          ) : data.isLoading ? undefined : (
            <EmptyComponent title={t("noContent")} />
          )
        }
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, belowBar: { height: topNavBar.HEIGHT } });
