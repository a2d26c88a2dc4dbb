import { useEffect, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { useStore } from "@/core/store";
import { topNavBar } from "@/ui-mobile/sizes";

/**
 * State for pull to refresh on a main screen. The indicator stays until the request for products has succeeded or
 * failed.
 */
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
