import { useEffect, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { SearchType, SearchTypes } from "@/core/enums";
import type { AllCoursesProps } from "../categories/AllCoursesFunction";
import type { SearchProps } from "./SearchAdapter";

export type GlobalSearchProps = SearchProps<AllCoursesProps>;

/** The state of the search page: the search text, and the selected tab of the results. */
export function useProductSearch({ searchData, searchCallbacks }: GlobalSearchProps) {
  const { isGlobalSearchEnabled, navigationData, globalSearchFetchStatus: status } = searchData;
  const { allProductIds } = searchData.allCoursesScreenData.data.coursesData;
  /** The text as the learner has entered it. If it only contains spaces, nothing is searched. */
  const [appliedText, setAppliedText] = useState("");
  const [tab, setTab] = useState<SearchType>(
    Number(navigationData.searchType) === SearchTypes.LESSONS ? SearchType.LESSON : SearchType.PRODUCT,
  );
  const shownTerm = appliedText.trim();

  const searchLessons = (text: string) => {
    if (text.trim() && isGlobalSearchEnabled && allProductIds.length)
      void searchCallbacks.onLoadMore(1, text, SearchTypes.LESSONS, undefined, allProductIds);
  };
  // Other screens may have cleared the results before the learner came back.
  const isForgotten = Boolean(shownTerm) && status === fetchStatus.IDLE;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only repeats the search if its results were cleared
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
