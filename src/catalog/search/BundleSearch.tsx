/*
 * Shows the products of a bundle under a search field, and the search results once there is a
 * search term. `useBundleSearch` holds the text, the term and the selected tab. It finds products
 * among the bundle's members, while lessons come from the page's search data. Without a term, all
 * members are shown and the tabs are hidden.
 */
import type { ComponentProps } from "react";
import { View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { CourseType, SearchType, SearchTypes } from "@/core/enums";
import { twoDigits } from "@/core/utils";
import type { CourseDetails, ProductSummary } from "@/courses";
import { useTranslation } from "@/i18n";
import { Tab, TabBar } from "@/ui-mobile/fields";
import { Divider, Loading } from "@/ui-mobile/loading";
import { SectionHeaderWithSearch } from "@/ui-mobile/product-page";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { GlobalSearchList } from "./GlobalSearchList";
import { MemberList } from "./MemberList";
import type { SearchProps } from "./SearchAdapter";
import { useBundleSearch } from "./useBundleSearch";

/** Data and callbacks from the bundle's page. */
export interface BundleSearchProps {
  data: {
    courseData: { bundleDetails?: Pick<CourseDetails, "bundleCourses"> | null };
    searchData: SearchProps;
  };
  callbacks: {
    goBack: () => unknown;
    bundleCallbacks: {
      onHandleBundleButton: ComponentProps<typeof MemberList>["onOpen"];
    };
    errorCallbacks: { onHandleRefresh: () => unknown };
  };
  helper: { getproductSummariesToRender: (members?: CourseDetails["bundleCourses"]) => ProductSummary[] };
}

type Search = ReturnType<typeof useBundleSearch>;

/**
 * The order of the checks matters: hits are shown whatever the status is, so a list stays visible
 * during a further search or after a failed one. Only without hits do the error, the empty message
 * or the loading sign appear.
 */
function Lessons({ search, ids, found }: { search: Search; ids: readonly number[]; found: SearchProps }) {
  const { t } = useTranslation("product");
  const { searchData, searchCallbacks } = found;
  const { globalSearchFetchStatus: status } = searchData;
  if (searchData.hitsData.length)
    return (
      <GlobalSearchList
        searchData={searchData}
        searchCallbacks={searchCallbacks}
        searchType={SearchTypes.LESSONS}
        currentFilter={CourseType.INVALID}
        allBundleCoursesIds={ids}
        isBundleSearch
        onPressItem={search.clear}
      />
    );
  if (status === fetchStatus.FAILED) {
    const { error } = searchData;
    return <ErrorComponent errorBody={error ? error.errorMessage : undefined} refresh={search.submit} />;
  }
  // A bundle without courses has no lessons to wait for, so it shows the empty message at once
  // instead of loading without end.
  return !ids.length || status === fetchStatus.SUCCESS ? (
    <EmptyComponent title={t("noContent")} />
  ) : (
    <Loading status="primary" size="medium" />
  );
}

/**
 * Must have the same order as the `Tab` elements below, because the tab bar knows only indexes: 0
 * is products, 1 is lessons.
 */
const tabs = [SearchType.PRODUCT, SearchType.LESSON];

/** The products of a bundle, with a search in their titles and lessons. */
export function BundleSearch({ data, callbacks, helper }: BundleSearchProps) {
  const { t } = useTranslation("product");
  const members = data.courseData.bundleDetails?.bundleCourses;
  // Stands before the early return, since React requires the same hooks in each render. `members`
  // can therefore be undefined here.
  const search = useBundleSearch(members, data.searchData);
  const { text, term, tab, localHits } = search;
  if (!data.courseData.bundleDetails)
    return (
      <ErrorComponent
        refresh={callbacks.errorCallbacks.onHandleRefresh}
        secondaryButtonAction={callbacks.goBack}
      />
    );
  // The lesson tab shows the total of all matches, which can exceed the number of hits loaded so
  // far. The product tab counts the local hits.
  const { totalMatchedRecords } = data.searchData.searchData.summary;
  return (
    <View>
      <SectionHeaderWithSearch
        title={t("content")}
        placeholder={t("searchBundle")}
        returnKeyType="search"
        value={text}
        onChangeText={search.setText}
        onSubmitEditing={search.submit}
        onBlur={search.leave}
        onCloseIconPress={search.clear}
      />
      {term ? (
        <>
          <TabBar selectedIndex={tabs.indexOf(tab)} onSelect={(index) => search.setTab(tabs[index])}>
            <Tab title={`PRODUCTS (${twoDigits(localHits.length)})`} />
            <Tab title={`LESSON (${twoDigits(totalMatchedRecords)})`} />
          </TabBar>
          <Divider variant="full-bleed" />
        </>
      ) : null}
      {term && tab === SearchType.LESSON ? (
        <Lessons search={search} ids={members?.allBundleCoursesIds ?? []} found={data.searchData} />
      ) : (
        <MemberList
          members={term ? localHits : helper.getproductSummariesToRender(members)}
          onOpen={callbacks.bundleCallbacks.onHandleBundleButton}
        />
      )}
    </View>
  );
}
