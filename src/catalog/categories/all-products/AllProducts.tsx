/*
 * Shows the product list with its filters, or a loading page while no products are known.
 * `useProductFilters` holds what the page's parts share: the button opens the sheet, the header
 * toggles the category, the sheet and the results work on the same object, and the list draws the
 * resulting `filters.lists`. Failure and emptiness are both shown in the list's empty place.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { useScreenOf } from "@/ui-mobile/theme";
import { PageFrame, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { ScreenHeader } from "../../home/ScreenHeader";
import { GenericProductsList, type ScreenContentEntry, useHeaderText } from "../../lists";
import type { ScreenWidgetHeader } from "../../widgets/models";
import type { AllCoursesProps } from "../AllCoursesFunction";
import { FilterButton } from "./FilterButton";
import { FilterSheet } from "./FilterSheet";
import { Results } from "./Results";
import { useProductFilters } from "./useProductFilters";

/**
 * An idle status counts as waiting too, so the page doesn't show "no content" before the first
 * request has started.
 */
const waiting: FetchStatus[] = [fetchStatus.IDLE, fetchStatus.IN_PROGRESS];

/** All products of one kind, with filters. */
export function AllProducts({ data, callbacks, helpers }: AllCoursesProps) {
  const { products, entityFilter, sectionFilterValue, headerText } = data;
  const { t } = useTranslation("product");
  // Both members are optional, so a screen configuration without them must keep working below.
  const { content, header } = useScreenOf("allProducts") as {
    content?: ScreenContentEntry[];
    header?: ScreenWidgetHeader;
  };
  // The route's filter is used only if the screen has configured content. With `content` undefined
  // or empty, the hook gets undefined instead.
  const filters = useProductFilters(products, content?.length ? entityFilter : undefined);
  const title = useHeaderText(headerText);
  const bar = useRef<TopNavBarHandle>(null);
  // Products from an earlier response stay usable: with 12 known ids, neither a refetch nor a
  // failure replaces the list.
  const isKnown = products.allProductIds.length > 0;
  const hasFailed = data.productsFetchStatus === fetchStatus.FAILED && !isKnown;
  // This early return must stay below the hooks above, because React needs the same hooks in the
  // same order on each render. The title uses `||`, so an empty section name also falls back to
  // the header text.
  if (!isKnown && waiting.includes(data.productsFetchStatus))
    return (
      <PageFrame title={sectionFilterValue || title} onBack={callbacks.navigateBack}>
        <Loading size="small" />
      </PageFrame>
    );
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        // If the page shows only one section of a list, the section's name is the title.
        title={sectionFilterValue || title}
        navigationIcon="back"
        navigationAction={callbacks.navigateBack}
        accessoryRight={<FilterButton hasDot={filters.isAnyChosen} onPress={filters.open} />}
      />
      <GenericProductsList
        {...filters.lists}
        content={content}
        courses={products.courses}
        findTestStatus={helpers.findTestStatus}
        calculateCourseCompletion={helpers.calculateCourseCompletion}
        isCourseExpired={helpers.isCourseExpired}
        onCoursePress={callbacks.navigateToCourse}
        onScroll={(event) => bar.current?.handleScroll(event)}
        HeaderComponent={
          <View style={styles.belowBar}>
            <ScreenHeader
              header={header}
              onUIStateChange={filters.toggleCategory}
              currentCategoryId={filters.category?.id}
            />
            {filters.isAnyChosen && <Results filters={filters} />}
          </View>
        }
        EmptyComponent={
          hasFailed ? (
            <ErrorComponent
              errorBody={data.productsError?.errorMessage}
              refresh={callbacks.onReFetchProducts}
            />
          ) : (
            <EmptyComponent title={t("noContent")} />
          )
        }
      />
      <FilterSheet filters={filters} tags={helpers.getProductTags(products.courseTags, filters.kind)} />
    </Layout>
  );
}

/**
 * The padding is inside the list's header, so it scrolls away with the content while the header
 * starts below the bar.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, belowBar: { paddingTop: topNavBar.HEIGHT } });
