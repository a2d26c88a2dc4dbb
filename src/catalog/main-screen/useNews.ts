import { useEffect, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { topNavBar } from "@/ui-mobile/sizes";

/** For a main screen that is pulled down to ask for news: the sign stays until the products have come, or have not. */
export function useNews(ask: () => unknown) {
  const { productsFetchStatus: status } = useStore("selectProductsFetchStatus");
  const [refreshing, setRefreshing] = useState(false);
  const isOver = status === fetchStatus.SUCCESS || status === fetchStatus.FAILED;
  useEffect(() => {
    if (isOver) setRefreshing(false);
  }, [isOver]);
  const onRefresh = () => {
    setRefreshing(true);
    void ask();
  };
  return { refreshing, onRefresh, progressViewOffset: topNavBar.HEIGHT };
}
