/*
 * Shows the posts of the selected type, either as configured sections or as one long list, and
 * switches between the two in local state. The feeds state is turned into id lists under keys such
 * as `all:7`, and a section finds its list through its `entity`. Only ids travel down to the
 * cards, which read the post details from the same state themselves. The paging props are built in
 * one place and go to the long list and to sections that list all posts. All hooks run before the
 * early return for the loading and error pages.
 */
import { useMemo, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { toDate } from "@/core/utils";
import { builtKey, useTranslation } from "@/i18n";
import { VirtualizedView } from "@/ui-mobile/carousel";
import { Collections } from "@/ui-mobile/collections";
import { InColumn } from "@/ui-mobile/column";
import { Layout } from "@/ui-mobile/layout";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { Text } from "@/ui-mobile/text";
import { PageFrame, TopNavBar, type TopNavBarHandle } from "@/ui-mobile/top-nav-bar";
import { fetchType } from "../../feeds/constants";
import type { FeedsProps } from "../../feeds/FeedsAdapter";
import { isLoading, ListEnd } from "../../parts/ListEnd";
import { NoPostsOfType } from "../../parts/NoPosts";
import { type PostsContent, useHomeWithoutType, usePostScreen } from "../listing";
import { PostTypeFeedCard } from "./PostTypeFeedCard";

type Feeds = FeedsProps["data"]["feedsBundleData"];

/**
 * Length of the `recentlyAdded` list if the screen's config gives no number.
 */
const DEFAULT_COUNT = 5;

/**
 * `undefined` leaves the width of a grid card to the grid and its columns. Any organism other than
 * `list` and `gridList`, such as `hCollection`, gets 300. A width in the section's config takes
 * precedence over this result.
 */
export const getCardWidth = (organism = "list"): number | "100%" | undefined => {
  if (organism === "list") return "100%";
  return organism === "gridList" ? undefined : 300;
};

/**
 * Returns the ids of all posts and of the `count` newest posts. The newest post comes first, so that older
 * posts, which are loaded later, are added at the end.
 */
export function listsOf(feeds: Feeds, count?: number): Record<string, number[]> {
  // The type becomes part of both keys. For type 7 they are `all:7` and `recentlyAdded:7`, and the
  // template's `entity` must match one of them exactly, or the section stays empty.
  const { feedsAllPostDetailedData: posts, feedsCurrentPostTypeId: type } = feeds;
  const timeOf = (id: number) => toDate(posts[id].createdAt ?? 0).getTime();
  // Ids whose details aren't in the state are dropped here. This has to happen before sorting,
  // because `timeOf` reads `createdAt` from the post and would throw without one.
  const all = feeds.currentPostTypeFeedsPostIds.filter((id) => posts[id]);
  const newest = [...all].sort((one, other) => timeOf(other) - timeOf(one));
  // `??` replaces only a missing count, so a count of 0 gives an empty list. With 8 posts and no
  // count, the first list has 8 ids and the second has the 5 newest.
  return { [`all:${type}`]: newest, [`recentlyAdded:${type}`]: newest.slice(0, count ?? DEFAULT_COUNT) };
}

/**
 * A section with neither a title nor a "view all" button gets no header, so no empty row takes up
 * space. With the button alone, the heading stays as empty text, which keeps the button at the end
 * of the row.
 */
function SectionHeader({ config = {}, onViewAll }: Pick<PostsContent, "config"> & { onViewAll: () => void }) {
  const { t } = useTranslation("newsfeed");
  if (!config.title && !config.showViewAll) return null;
  return (
    <View style={styles.heading}>
      <Text category="h6" role="heading">
        {config.title ? t(builtKey(config.title)) : ""}
      </Text>
      {config.showViewAll && (
        <Pressable role="button" hitSlop={12} onPress={onViewAll}>
          <Text category="p2" status="primary">
            {t("viewAll")}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Builds the props that a list needs for loading further pages. Both results are spread into the
 * list together, so the footer and the page numbers come from the same state.
 */
function usePages({ callbacks, data }: Pick<FeedsProps, "data" | "callbacks">) {
  const feeds = data.feedsBundleData;
  // Before the first answer both numbers are 0, and 0 >= 0 makes the footer treat the list as
  // complete. With page 2 of 3 it is incomplete, with page 3 of 3 complete.
  const { currentPage = 0, totalPages = 0 } = feeds.feedsFeedsListDataForSelectedPostTypes ?? {};
  const { currentPostTypeFeedsFetchStatus: status, currentPostTypeFeedsFetchType: kind } = feeds;
  // Loading a further page isn't reported as `isLoading`. The footer receives the status and the
  // kind of the fetch, so it can tell the two cases apart.
  return {
    pages: {
      current: currentPage,
      total: totalPages,
      isLoading: isLoading(status) && kind !== fetchType.LOAD_MORE,
      ask: (page: number) => callbacks.fetchFeedsListForSelectedPostTypes(false, true, page),
    },
    ListFooterComponent: <ListEnd status={status} kind={kind} isComplete={currentPage >= totalPages} />,
  };
}

interface SectionsProps extends Pick<FeedsProps, "data" | "callbacks"> {
  content: readonly PostsContent[];
  lists: Record<string, number[]>;
  onViewAll: () => void;
}

/**
 * The rest parameter `screen` holds just `data` and `callbacks`, which is what `usePages` takes.
 */
function Sections({ content, lists, onViewAll, ...screen }: SectionsProps) {
  const feeds = screen.data.feedsBundleData;
  const paging = usePages(screen);
  // Looks at the ids of the whole type and not at the single lists. One message therefore replaces
  // all sections, while a single section without posts still shows its header.
  const isEmpty =
    !isLoading(feeds.currentPostTypeFeedsFetchStatus) && !feeds.currentPostTypeFeedsPostIds.length;
  if (isEmpty) return <NoPostsOfType isFiltered={Boolean(feeds.feedsCurrentSelectedCategoryId)} />;
  // Paging is added only to a `list` section whose `entity` contains "all". A `recentlyAdded`
  // section has a fixed length, so further pages wouldn't make it longer. Grids use 2 columns
  // unless the section configures another number.
  return content.map(({ organism = "list", entity = "", config }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: sections are identified by their position
    <View key={place} style={styles.section}>
      <SectionHeader config={config} onViewAll={onViewAll} />
      <Collections<number>
        variant={organism}
        data={lists[entity] ?? []}
        contentContainerStyle={styles.list}
        numColumns={organism === "gridList" ? (config?.numColumns ?? 2) : undefined}
        keyExtractor={String}
        {...(organism === "list" && entity.includes("all") ? paging : {})}
        renderItem={({ item }) => (
          <View
            style={[
              styles.card,
              organism === "hCollection" && styles.besideOthers,
              { width: (config?.width ?? getCardWidth(organism)) as number | "100%" | undefined },
            ]}
          >
            <PostTypeFeedCard postId={item} entity={entity} />
          </View>
        )}
      />
    </View>
  ));
}

/** The posts of a type in the lists that the school has configured, or all posts in one list. */
export function MultiListPostCollections({ callbacks }: FeedsProps) {
  const bar = useRef<TopNavBarHandle>(null);
  const data = usePlainState((state: FeedsProps) => state.data);
  const feeds = data.feedsBundleData;
  const { feedsCurrentPostTypeId: type, currentPostTypeFeedsFetchStatus: status } = feeds;
  const { screen } = usePostScreen(type);
  // Without a configured screen there are no sections to show, so the long list is the starting
  // point. The initial value counts on the first render only; afterwards "view all" and the back
  // button change it.
  const [isWhole, setWhole] = useState(!screen);
  // The screen's `numColumns` serves as the length of the `recentlyAdded` list here, not as a
  // number of columns.
  const lists = useMemo(() => listsOf(feeds, screen?.config?.numColumns), [feeds, screen]);
  const paging = usePages({ data, callbacks });
  useHomeWithoutType({ data, callbacks });
  // Loading counts as waiting only while there are no posts, so posts already on the screen stay
  // there during a further fetch. Without a type the page also waits, because `useHomeWithoutType`
  // is about to leave it.
  const isWaiting = !type || (isLoading(status) && !feeds.currentPostTypeFeedsPostIds.length);
  if (isWaiting || status === fetchStatus.FAILED)
    return (
      <PageFrame title={type ? callbacks.getPostTypeName(type) : ""} onBack={callbacks.navigateBack}>
        {isWaiting ? (
          <Loading size="medium" status="primary" />
        ) : (
          <ErrorComponent
            errorBody={feeds.currentPostTypeFeedsError.errorMessage}
            refresh={() => callbacks.fetchFeedsListForSelectedPostTypes(false, false)}
          />
        )}
      </PageFrame>
    );
  // From here on a type is set. The back button first returns from the long list to the sections
  // if a screen is configured, and otherwise leaves the page. Both variants report scrolling to
  // the bar through its ref and begin with an empty block as high as the bar.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        ref={bar}
        responsive
        alignment="center"
        title={callbacks.getPostTypeName(type)}
        navigationAction={() => (isWhole && screen ? setWhole(false) : callbacks.navigateBack())}
      />
      {isWhole ? (
        <ListView
          data={lists[`all:${type}`]}
          keyExtractor={String}
          ListHeaderComponent={<View style={styles.belowBar} />}
          onScroll={(event) => bar.current?.handleScroll(event)}
          {...paging}
          renderItem={({ item }) => (
            <View style={styles.wide}>
              <PostTypeFeedCard postId={item} />
            </View>
          )}
        />
      ) : (
        <VirtualizedView
          ListHeaderComponent={() => <View style={styles.belowBar} />}
          onScroll={(event) => bar.current?.handleScroll(event)}
        >
          <InColumn column="narrow">
            <Sections
              data={data}
              callbacks={callbacks}
              content={screen?.content ?? []}
              lists={lists}
              onViewAll={() => setWhole(true)}
            />
          </InColumn>
        </VirtualizedView>
      )}
    </Layout>
  );
}

/**
 * `belowBar` adds 8 to the height of the bar, so that the first card starts a little below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  belowBar: { height: topNavBar.HEIGHT + 8 },
  section: { marginBottom: 16 },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  list: { paddingHorizontal: 16 },
  card: { alignSelf: "center", paddingVertical: 8 },
  besideOthers: { paddingEnd: 16 },
  wide: { width: "94%", alignSelf: "center", paddingVertical: 8 },
});
