import { useEffect, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { SearchType, SearchTypes } from "@/core/enums";
import type { AllCoursesProps } from "../categories/AllCoursesFunction";
import type { SearchProps } from "./SearchAdapter";

export type GlobalSearchProps = SearchProps<AllCoursesProps>;

/** What is searched for, and which of the results are in view. */
export function useProductSearch({ searchData, searchCallbacks }: GlobalSearchProps) {
  const { isGlobalSearchEnabled, navigationData, globalSearchFetchStatus: status } = searchData;
  const { allProductIds } = searchData.allCoursesScreenData.data.coursesData;
  /** As it was entered; only blanks search for nothing. */
  const [appliedText, setAppliedText] = useState("");
  const [tab, setTab] = useState<SearchType>(
    Number(navigationData.searchType) === SearchTypes.LESSONS ? SearchType.LESSON : SearchType.PRODUCT,
  );
  const shownTerm = appliedText.trim();

  const searchLessons = (text: string) => {
    if (text.trim() && isGlobalSearchEnabled && allProductIds.length)
      void searchCallbacks.onLoadMore(1, text, SearchTypes.LESSONS, undefined, allProductIds);
  };
  // Some screens clear the hits, and the way back from them leads here again.
  const isForgotten = Boolean(shownTerm) && status === fetchStatus.IDLE;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it was searched for already
  useEffect(() => {
    if (isForgotten) searchLessons(appliedText);
  }, [isForgotten]);

  return {
    shownTerm,
    appliedText,
    tab,
    hasTabs: Boolean(shownTerm && isGlobalSearchEnabled),
    apply: (text: string) => {
      setAppliedText(text);
      searchLessons(text);
    },
    select: (next: SearchType) => {
      setTab(next);
      searchLessons(appliedText);
    },
  };
}
export type ProductSearch = ReturnType<typeof useProductSearch>;
