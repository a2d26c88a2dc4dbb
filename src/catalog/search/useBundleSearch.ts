import { useEffect, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { CourseType, SearchType, SearchTypes } from "@/core/enums";
import type { CourseDetails, ProductSummary } from "@/courses";
import { findMembers } from "./findMembers";
import type { SearchProps } from "./SearchAdapter";

type Members = CourseDetails["bundleCourses"];

/** Searches a bundle. The app itself finds products by their titles, and the server finds lessons. */
export function useBundleSearch(members: Members | undefined, { searchData, searchCallbacks }: SearchProps) {
  const [text, setText] = useState("");
  const [localHits, setLocalHits] = useState<ProductSummary[]>([]);
  const [tab, setTab] = useState<SearchType>(SearchType.PRODUCT);
  const [term, setTerm] = useState("");
  const ids = members?.allBundleCoursesIds ?? [];

  const findProducts = () => setLocalHits(findMembers(members, text));
  const findLessons = (wanted: string) => {
    if (searchData.isGlobalSearchEnabled && ids.length)
      void searchCallbacks.onLoadMore(1, wanted, SearchTypes.LESSONS, CourseType.INVALID, ids);
  };
  const clear = () => {
    setText("");
    setLocalHits([]);
    setTerm("");
  };
  // Other screens may have cleared the results before the learner came back.
  const isForgotten = Boolean(term) && searchData.globalSearchFetchStatus === fetchStatus.IDLE;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only repeats the search if its results were cleared
  useEffect(() => {
    if (isForgotten) findLessons(term);
  }, [isForgotten]);

  return {
    text,
    setText,
    term,
    localHits,
    tab,
    setTab,
    clear,
    submit: () => {
      findProducts();
      setTerm(text);
      if (text) findLessons(text);
      else setTab(SearchType.PRODUCT);
    },
    leave: () => (term ? findProducts() : clear()),
  };
}
