import { type RefObject, useCallback, useMemo, useState } from "react";
import { StyleSheet } from "react-native";
import type { ScreenWidgetHeader } from "@/catalog";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { ListCollections } from "@/ui-mobile/collections";
import { InColumn } from "@/ui-mobile/column";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { CardTypes, useEntityOf, useScreenOf } from "@/ui-mobile/theme";
import type { TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { fetchType } from "../feeds/constants";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import { HeaderWidgets } from "../parts/HeaderWidgets";
import { isLoading, ListEnd } from "../parts/ListEnd";
import { NoPosts, NoPostsOfType } from "../parts/NoPosts";
import { FeedsCard } from "./FeedsCard";

/** The widgets that the school shows above the newsfeed. They are as wide as the posts. */
function Header({ isPostsLoading }: { isPostsLoading: boolean }) {
  const header = useScreenOf("feeds").header as ScreenWidgetHeader | undefined;
  const isRows = useEntityOf("feed").component === CardTypes.threeLineListItem;
  return (
    <InColumn column={isRows ? "text" : "narrow"} style={styles.belowBar}>
      <HeaderWidgets header={header} isLoading={isPostsLoading} />
    </InColumn>
  );
}

/** Shown instead of posts if there are none, or if they have failed to load. */
function Nothing() {
  const { t } = useTranslation("newsfeed");
  const { feeds, callbacks } = usePlainState(({ data, callbacks }: FeedsProps) => ({
    feeds: data.feedsBundleData,
    callbacks,
  }));
  if (feeds.feedsAllPostFetchStatus === fetchStatus.FAILED)
    return (
      <ErrorComponent
        errorBody={feeds.feedsAllPostError.errorMessage}
        refresh={() => callbacks.refreshAllFeeds(true)}
      />
    );
  return feeds.feedsCurrentSelectedCategoryId ? (
    <NoPostsOfType isFiltered />
  ) : (
    <NoPosts title={t("nothingToExplore")} message={t("nothingToExploreDesc")} />
  );
}

/** Defined outside the component, because a new function at each render would re-render all cards. */
const drawCard = ({ item }: { item: number }) => <FeedsCard postId={item} />;

/** All posts except promos. */
export function FeedsList({ topNavRef }: { topNavRef: RefObject<TopNavBarHandle | null> }) {
  const { ids, category, status, kind, current, total, types, posts, callbacks } = usePlainState(
    ({ data: { feedsBundleData: feeds }, callbacks }: FeedsProps) => ({
      ids: feeds.feedsAllPostPostIds,
      category: feeds.feedsCurrentSelectedCategoryId,
      status: feeds.feedsAllPostFetchStatus,
      kind: feeds.feedsAllPostFetchType,
      current: feeds.feedsAllPostCurrentPage,
      total: feeds.feedsAllPostTotalPages,
      types: feeds.postTypesDetailsById,
      posts: feeds.feedsAllPostDetailedData,
      callbacks,
    }),
  );
  // `types` and `posts` are dependencies because the callback reads them from the store.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const shown = useMemo(
    () => callbacks.filterExcludePromoPostFromAllPosts(ids),
    [callbacks, ids, types, posts],
  );
  // Posts of another category are another list, whose scroll position doesn't depend on the posts shown before.
  const keyOf = useCallback((id: number) => `${category} ${id}`, [category]);
  const [isPulled, setPulled] = useState(false);
  const isRenewed = isLoading(status) && kind !== fetchType.LOAD_MORE;
  const refresh = async () => {
    setPulled(true);
    await callbacks.refreshAllFeeds(true);
    setPulled(false);
  };
  return (
    <ListCollections
      column="none"
      renderData={shown}
      renderItemCallback={drawCard}
      keyExtractor={keyOf}
      keepsPlace
      showsHorizontalScrollIndicator={false}
      ListHeaderComponent={<Header isPostsLoading={isRenewed} />}
      ListFooterComponent={
        <ListEnd
          status={status}
          kind={isPulled ? fetchType.NO_LOAD : kind}
          isComplete={shown.length > 0 && current >= total}
        />
      }
      ListEmptyComponent={isLoading(status) || current < total ? null : <Nothing />}
      pages={{ current, total, isLoading: isRenewed, ask: callbacks.fetchMoreAllFeeds }}
      onRefresh={() => void refresh()}
      refreshing={isPulled}
      progressViewOffset={50}
      onScroll={(event) => topNavRef.current?.handleScroll(event)}
    />
  );
}

const styles = StyleSheet.create({ belowBar: { paddingTop: topNavBar.HEIGHT } });
