/*
 * Connects a page to the lesson search in the store. `SearchAdapter` wraps a page component, reads
 * the selectors and actions in `searchNames`, and passes them on as `searchData`,
 * `searchCallbacks` and `searchHelpers`. Searches run through `onLoadMore` into the store, and the
 * results return as new `searchData` on a later render. Opening a hit and building its web link
 * share `targetOf`, so both describe the same lesson.
 */
import { type ComponentType, useMemo } from "react";
import { type CourseType, SearchTypes } from "@/core/enums";
import { useStore } from "@/core/store";
import { webRoutesAs } from "@/navigation";
import {
  type LessonTarget,
  navigateToGlobalSearch,
  navigateToLessonPlayer,
} from "../products/sharedNavigation";
import {
  isLessonSearch,
  type PageParts,
  type SearchData,
  type SearchStore,
  SearchUtils,
  searchNames,
  toLessonTarget,
} from "./SearchUtils";

/**
 * The values go by position, and the order is shared by `navigateToCourse` and
 * `getNavigationLink`. The fourth is accepted but not read.
 */
type OfHit = [
  courseId: number,
  lessonId: number,
  searchType: SearchTypes | string | undefined,
  unused: unknown,
  sectionId: number,
  isBundleSearch?: boolean,
];

export interface SearchCallbacks {
  /** Fetches a page of search results. Resolves after the server has responded. */
  onLoadMore(
    page: number,
    text: string,
    searchType?: SearchTypes,
    productType?: CourseType,
    productIds?: readonly number[],
  ): Promise<void>;
  /** Opens a lesson from the search results. */
  navigateToCourse(...hit: OfHit): void;
  goToGlobalSearch(search: string, searchType: SearchTypes): void;
  onSearchRedirectPageOnMount(courseId: number): Promise<void>;
  goToLessonPlayer(target: LessonTarget, isReplacing?: boolean): void;
}

export interface SearchProps<Parts extends PageParts = PageParts> {
  searchData: SearchData<Parts>;
  searchCallbacks: SearchCallbacks;
  searchHelpers: { getNavigationLink(...hit: OfHit): string };
}

const targetOf = (store: SearchStore, ...[courseId, lessonId, searchType, , sectionId, isBundle]: OfHit) =>
  toLessonTarget(store, { courseId, lessonId, searchType, sectionId, isBundleSearch: isBundle });

const callbacksOf = (store: SearchStore): SearchCallbacks => ({
  onLoadMore(page, text, searchType = SearchTypes.GLOBAL, productType, productIds) {
    // Bundle and lesson searches are limited to the current bundle, if there is one. Then the
    // caller's `productIds` are sent. With no current bundle, or for another search type, the ids
    // of all products in the store are sent instead and the caller's list is ignored.
    const isInBundle = searchType === SearchTypes.BUNDLE || searchType === SearchTypes.LESSONS;
    const bundleId = isInBundle ? store.currentBundleId : 0;
    return store.doFetchGlobalSearchResult(
      store.sharedIsUserLoggedIn,
      store.userSegmentId,
      text,
      searchType,
      page,
      bundleId,
      productType,
      bundleId ? productIds : store.allProductIds,
    );
  },
  navigateToCourse(...hit) {
    // A hit of any other search type is ignored without an error.
    if (isLessonSearch(hit[2])) navigateToLessonPlayer(targetOf(store, ...hit));
  },
  goToGlobalSearch(search, searchType) {
    // The event and the navigation get the same screen name, the one that was current before the
    // search page opens.
    const screen = store.navigationCurrentScreen;
    store.doSendNavChangeEvent("", screen, Date.now(), { search, searchType });
    navigateToGlobalSearch(search, screen, searchType);
  },
  onSearchRedirectPageOnMount: (courseId) => store.doGetBundleIdsForCourse(courseId),
  goToLessonPlayer: navigateToLessonPlayer,
});

/** URL path of a search result on the school's website. */
function getNavigationLink(store: SearchStore, hit: OfHit): string {
  // Inside a bundle the bundle's name comes first and the course's second. A course "botany" in a
  // bundle "science" gives "science" and "botany"; outside a bundle it gives "botany" and an empty
  // second name.
  const { bundleSeo, courseSeo, lessonId = 0, sectionId = 0 } = targetOf(store, ...hit);
  const names = bundleSeo
    ? { productSeo: bundleSeo, subProductSeo: courseSeo ?? "" }
    : { productSeo: courseSeo ?? "", subProductSeo: "" };
  return webRoutesAs.lessonPlayer({ ...names, lessonId, sectionId });
}

/** Adds the data and callbacks of the lesson search to a page. */
export function SearchAdapter<Props extends PageParts>(View: ComponentType<Props & SearchProps<Props>>) {
  const WithSearch = (props: Props) => {
    const store = useStore(...searchNames);
    // The callbacks keep their identity while the store object stays the same, so effects and
    // memos in the page can depend on them.
    const searchCallbacks = useMemo(() => callbacksOf(store), [store]);
    const { data, callbacks, helpers } = props;
    // Later props win: the page's own props override store values of the same name, and the three
    // search props override both.
    return (
      <View
        {...store}
        {...props}
        searchData={SearchUtils.constructData(store, { data, callbacks, helpers } as Props)}
        searchCallbacks={searchCallbacks}
        searchHelpers={{ getNavigationLink: (...hit) => getNavigationLink(store, hit) }}
      />
    );
  };
  return WithSearch;
}
