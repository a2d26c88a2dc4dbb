/*
 * Draws lesson hits as a paged list and turns taps and scrolling into calls to the search
 * callbacks. `GlobalSearchList` gives the hits and page numbers to `ListCollections`, which
 * requests a further page through `pages.ask`; the new hits come back through `searchData`. A tap
 * on a `HitRow` runs `open`, which navigates and then tells the parent. `ListEnd` reads the same
 * `searchData` to choose between a spinner, a message and nothing. No state is kept here, so what
 * is shown follows from the props.
 */
import { useCallback } from "react";
import { Text as Part, StyleSheet, View } from "react-native";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type CourseType, ListItemTypes, SearchTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { ListCollections, type ListCollectionsProps } from "@/ui-mobile/collections";
import { ListItems, type ListSlot } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent } from "@/ui-mobile/states";
import { Text } from "@/ui-mobile/text";
import { bulletCharacter, useKittenTheme } from "@/ui-mobile/theme";
import type { Hit, Hits } from "../models/search";
import { durationOfHit, kindOfHit } from "./hitTexts";
import type { SearchCallbacks } from "./SearchAdapter";

export interface GlobalSearchListProps
  extends Pick<ListCollectionsProps<Hit>, "onScroll" | "keyboardShouldPersistTaps"> {
  /**
   * `search` has to be the text that produced these hits, because it is sent again with the
   * request for the next page.
   */
  searchData: Hits & { globalSearchFetchStatus: FetchStatus; search: string };
  searchCallbacks: Pick<SearchCallbacks, "onLoadMore" | "navigateToCourse">;
  /** The list shows results only if this is `SearchTypes.LESSONS`. For other types, it is empty. */
  searchType?: SearchTypes;
  currentFilter?: CourseType;
  allBundleCoursesIds?: readonly number[];
  isBundleSearch?: boolean;
  /** Called after the learner has opened a result. */
  onPressItem?: () => unknown;
  HeaderComponent?: ListSlot;
  EmptyComponent?: ListSlot;
}

function HitRow({ hit, onPress }: { hit: Hit; onPress: (hit: Hit) => void }) {
  const { t } = useTranslation("product");
  const color = useKittenTheme()["color-basic-600"];
  const { name, icon } = kindOfHit(hit);
  // The filter drops an empty duration, so a lesson without one shows its kind alone, with no
  // bullet left at the end.
  const details = [t(name), durationOfHit(hit)].filter(Boolean).join(` ${bulletCharacter} `);
  return (
    <ListItems
      listItemType={ListItemTypes.THREE_LINE}
      supportedVisualType="icon"
      supportedVisualSource={icon}
      supportedVisualStyleColor={color}
      numberOfLines={2}
      primaryText={
        <>
          <Part style={styles.capitalised}>{hit.title}</Part>
          {hit.productTitle ? ` | ${hit.productTitle}` : ""}
        </>
      }
      secondaryText={<Part style={styles.capitalised}>{details}</Part>}
      dividerOptions={{ variant: "full-bleed" }}
      onPress={() => onPress(hit)}
    />
  );
}

/** Shown below the results, or in their place. `ListView` itself shows that a further page is loading. */
function ListEnd({ searchData }: Pick<GlobalSearchListProps, "searchData">) {
  const { globalSearchFetchStatus: status, hitsData, summary } = searchData;
  const { t } = useTranslation("product");
  // An empty result is read by its status. After a success there were no matches. After a failure
  // nothing is drawn here, which leaves the message to the list's `EmptyComponent`. Any other
  // status shows the spinner, even before a request has started.
  if (!hitsData.length && status === fetchStatus.SUCCESS)
    return <EmptyComponent title={t("noResultsFound")} />;
  if (!hitsData.length)
    return status === fetchStatus.FAILED ? null : <Loading status="primary" size="medium" />;
  // On page 2 of 3 nothing is shown, and on page 3 of 3 the closing text appears.
  return summary.pageNumber >= summary.totalMatchedPages ? (
    <View style={styles.end}>
      <Text category="s1">{t("newsfeed:caughtUp")}</Text>
    </View>
  ) : null;
}

/** The lessons that match a search. Further pages load while the learner scrolls. */
export function GlobalSearchList(props: GlobalSearchListProps) {
  const { searchData, searchCallbacks, searchType = SearchTypes.PRODUCTS, onPressItem } = props;
  const { hitsData, summary, search, globalSearchFetchStatus: status } = searchData;
  const { currentFilter, allBundleCoursesIds, isBundleSearch = false } = props;
  const open = useCallback(
    (hit: Hit) => {
      // The arguments go by position. The empty string fills a slot that the callback ignores, and
      // leaving it out would shift the section id into the wrong place.
      searchCallbacks.navigateToCourse(
        hit.productId,
        hit.lessonId,
        searchType,
        "",
        hit.sectionId,
        isBundleSearch,
      );
      onPressItem?.();
    },
    [searchCallbacks, searchType, isBundleSearch, onPressItem],
  );
  // Changes together with `open`, so the list gets a new row renderer when the search type or a
  // callback changes and keeps the old one otherwise.
  const drawHit = useCallback(({ item }: { item: Hit }) => <HitRow hit={item} onPress={open} />, [open]);
  return (
    <ListCollections<Hit>
      renderData={searchType === SearchTypes.LESSONS ? hitsData : []}
      renderItemCallback={drawHit}
      // The same lesson can be in the results twice.
      keyExtractor={(_, index) => String(index)}
      pages={{
        current: summary.pageNumber,
        total: summary.totalMatchedPages,
        isLoading: status === fetchStatus.IN_PROGRESS,
        // The text comes from the current results, not from the search box. `setSearchResult`
        // appends a page if its keyword equals the stored one, so newly typed text here would
        // replace the loaded hits instead of extending them.
        ask: (page) =>
          searchCallbacks.onLoadMore(page, search, searchType, currentFilter, allBundleCoursesIds),
      }}
      onScroll={props.onScroll}
      keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
      ListHeaderComponent={props.HeaderComponent}
      ListEmptyComponent={props.EmptyComponent}
      ListFooterComponent={<ListEnd searchData={searchData} />}
      handleEmptyComponentOutsideList={false}
    />
  );
}

const styles = StyleSheet.create({
  capitalised: { textTransform: "capitalize" },
  end: { alignItems: "center", paddingVertical: 24 },
});
