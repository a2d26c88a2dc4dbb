/*
 * Draws the newsfeed's home page and chooses between loading line, error page and list. Only a
 * first load takes over the page, since there are no posts to keep on screen yet; a later failure
 * leaves the list in place and shows a toast. The bar and the list share a ref, through which the
 * list passes its scroll events to the bar.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { KvoLogger } from "@/core/log";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { LoadingLine } from "@/ui-mobile/loading";
import { showToast } from "@/ui-mobile/overlay";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { fetchType } from "../feeds/constants";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { isLoading } from "../parts/ListEnd";
import { FeedsBar } from "./FeedsBar";
import { FeedsList } from "./FeedsList";

export function Feeds({ data, callbacks }: FeedsProps) {
  const { t } = useTranslation("newsfeed");
  const bar = useRef<TopNavBarHandle>(null);
  const {
    feedsAllPostFetchStatus: status,
    feedsAllPostFetchType: kind,
    feedsAllPostError: error,
  } = data.feedsBundleData;
  // `NO_LOAD` counts as a first load too, so a failure under it gets the error page and not a
  // toast.
  const isFirst = kind === fetchType.FIRST_LOAD || kind === fetchType.NO_LOAD;
  const hasFailed = status === fetchStatus.FAILED;
  const isUpdateLost = hasFailed && !isFirst;
  // Runs when the flag changes, not at each render, so a failure shows one toast. The next one
  // needs the status to leave `FAILED` first. The effect has to stay above the early return,
  // because hooks must run in the same order at each render.
  useEffect(() => {
    if (isUpdateLost) showToast(t("couldNotLoadMore"));
  }, [isUpdateLost, t]);
  KvoLogger.info("newsfeed: Homeboard", "render()", "Rendering - All Feeds component ");
  if (isFirst && isLoading(status)) return <LoadingLine />;
  return (
    <Layout level="4" style={styles.page}>
      <FeedsBar ref={bar} data={data} callbacks={callbacks} />
      {hasFailed && isFirst ? (
        <View style={styles.failure}>
          <ErrorComponent errorBody={error.errorMessage} refresh={() => callbacks.refreshAllFeeds(false)} />
        </View>
      ) : (
        <FeedsList topNavRef={bar} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { flex: 1, paddingTop: topNavBar.HEIGHT },
});
