/*
 * Shows the store's search page, with either a product list or a lesson list below one shared
 * header. `useProductSearch` holds the applied search and the chosen tab, and `GlobalSearchScreen`
 * uses them to pick `Products` or `Lessons`. Products are matched on the device by
 * `searchProducts` from courses that are already loaded, while lesson hits arrive through
 * `searchData`. Both lists receive the same header, scroll handler and keyboard setting, so the
 * search box and the top bar work alike on either tab.
 */
import { useMemo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { CourseType, SearchType, SearchTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { useScreenOf } from "@/ui-mobile/theme";
import { TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import type { AllCoursesProps } from "../categories/AllCoursesFunction";
import { GenericProductsList, type GenericProductsListProps } from "../lists/GenericProductsList";
import type { ScreenContentEntry } from "../lists/models";
import { GlobalSearchList } from "./GlobalSearchList";
import { searchProducts } from "./productIds";
import { SearchHeader } from "./SearchHeader";
import { type GlobalSearchProps, type ProductSearch, useProductSearch } from "./useProductSearch";

/** Space at the end of the list, so that the last card can be scrolled above the keyboard. */
const room = <View style={{ height: 250 }} />;

/**
 * Chooses what an empty product list says. Loaded products or a successful fetch mean that there
 * is nothing to show, so this is tested first and wins over a later failure. Of the remaining
 * cases, a failure offers a new fetch and any other status shows the spinner.
 */
function NoProducts({ data, callbacks }: AllCoursesProps) {
  const { t } = useTranslation("product");
  const { productsFetchStatus: status, productsError, coursesData } = data;
  if (coursesData.allProductIds.length || status === fetchStatus.SUCCESS)
    return <EmptyComponent title={t("noContent")} />;
  if (status !== fetchStatus.FAILED) return <Loading status="primary" size="medium" />;
  return <ErrorComponent errorBody={productsError?.errorMessage} refresh={callbacks.onReFetchProducts} />;
}

type OfList = Pick<GenericProductsListProps, "HeaderComponent" | "onScroll" | "keyboardShouldPersistTaps">;

function Products({ search, page, ...list }: OfList & { search: ProductSearch; page: AllCoursesProps }) {
  const { content } = useScreenOf("globalSearch");
  const { data, callbacks, helpers } = page;
  const { courses, enrolledCourses, unEnrolledCourses, allProductIds } = data.coursesData;
  // The three collections are listed one by one as dependencies, because the object passed to
  // `searchProducts` is new on each render and would defeat the memo.
  const ids = useMemo(
    () => searchProducts({ courses, enrolledCourses, unEnrolledCourses }, search.shownTerm),
    [courses, enrolledCourses, unEnrolledCourses, search.shownTerm],
  );
  // `showEmptyComponent` is true if no term is shown and no product is loaded. During a search it
  // stays false, even if no product matches. `content` is passed on if it is an array, and is
  // otherwise left undefined.
  return (
    <GenericProductsList
      {...list}
      {...ids}
      findTestStatus={helpers.findTestStatus}
      calculateCourseCompletion={helpers.calculateCourseCompletion}
      isCourseExpired={helpers.isCourseExpired}
      content={Array.isArray(content) ? (content as ScreenContentEntry[]) : undefined}
      courses={courses}
      onCoursePress={callbacks.navigateToCourse}
      showEmptyComponent={!search.shownTerm && !allProductIds.length}
      EmptyComponent={<NoProducts {...page} />}
      onlyParentListFooterForSpace={room}
      handleEmptyComponentOutsideList={false}
    />
  );
}

function Lessons({
  text,
  searchData,
  searchCallbacks,
  ...list
}: OfList & GlobalSearchProps & { text: string }) {
  const { t } = useTranslation("common");
  const { data, callbacks } = searchData.allCoursesScreenData;
  const { globalSearchFetchStatus: status, error } = searchData;
  // If only a further page has failed, the results that are already loaded stay visible.
  const hasResults = searchData.search === text && searchData.hitsData.length > 0;
  // Hits of another search do not count as results. If "botany" fails while the hits of "algebra"
  // are still stored, the texts differ, so the error is shown instead of the old hits. If page 2
  // of "botany" fails, the texts match and page 1 stays.
  const hasFailed = status === fetchStatus.FAILED && !hasResults;
  // With further pages, the empty list would request the next one.
  const noHits = { hitsData: [], summary: { ...searchData.summary, totalMatchedPages: 0 } };
  // On a failure the emptied data makes the list show its `EmptyComponent`, which is then the
  // error with a button that goes back. The status stays failed, so `ListEnd` adds neither a
  // spinner nor a "no results" text below it.
  return (
    <GlobalSearchList
      {...list}
      searchData={hasFailed ? { ...searchData, ...noHits } : searchData}
      searchCallbacks={searchCallbacks}
      searchType={SearchTypes.LESSONS}
      currentFilter={CourseType.INVALID}
      allBundleCoursesIds={data.coursesData.allProductIds}
      EmptyComponent={
        hasFailed ? (
          <ErrorComponent
            errorBody={error ? error.errorMessage : undefined}
            primaryButtonAction={callbacks.navigateBack}
            primaryButtonText={t("goBack")}
          />
        ) : undefined
      }
    />
  );
}

/** Searches for products by title, and for lessons by their content. */
export function GlobalSearchScreen(props: GlobalSearchProps) {
  const page = props.searchData.allCoursesScreenData;
  const { t } = useTranslation("product");
  const search = useProductSearch(props);
  const bar = useRef<TopNavBarHandle>(null);
  // Kept in a ref on the screen, so typing does not render the whole page again and the text
  // outlives a change between the two lists.
  const typed = useRef("");
  const list: OfList = {
    HeaderComponent: <SearchHeader search={search} typed={typed} />,
    // The bar is moved through its handle instead of through state, so scrolling causes no render
    // of this screen. The handle is null until the bar is mounted, hence the optional call.
    onScroll: (event) => bar.current?.handleScroll(event),
    keyboardShouldPersistTaps: "handled",
  };
  // Both conditions are needed: a lesson tab that is still selected has no effect while the tabs
  // are hidden, and the products are shown.
  const showsLessons = search.hasTabs && search.tab === SearchType.LESSON;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar ref={bar} title={t("store")} navigationAction={page.callbacks.navigateBack} />
      {showsLessons ? (
        <Lessons text={search.appliedText} {...props} {...list} />
      ) : (
        <Products page={page} search={search} {...list} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
