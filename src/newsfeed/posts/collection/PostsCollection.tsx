/*
 * Shows the posts of one type in a vertical list, either plain or divided into sections. Ids and
 * posts from the feed data are sorted first and then grouped; the screen configuration decides
 * which of the two results is rendered. The sorted posts also go to the header, which takes the
 * recent ones from them. Scrolling is passed on to the top bar, pulling down reloads the feed, and
 * further pages are requested by number. The notices for an empty list and for its end are derived
 * from the same fetch status.
 */
import { useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { NewsfeedCard } from "@/catalog";
import { useTranslation } from "@/i18n";
import { collectionVariants, ListCollections } from "@/ui-mobile/collections";
import { RailColumn, useRail } from "@/ui-mobile/column";
import { postKind } from "@/ui-mobile/lesson-icons";
import { generateBoxShadowStyleFromThemeObject, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { fetchType } from "../../feeds/constants";
import type { AllPostDetailedData } from "../../feeds/models";
import { isLoading, ListEnd } from "../../parts/ListEnd";
import { NoPostsOfType } from "../../parts/NoPosts";
import { type PostsListingProps, usePostScreen } from "../listing";
import { CollectionHeader, Label } from "./CollectionHeader";
import { orderPosts, sectionPosts } from "./collectionPosts";

interface PostCardProps extends Pick<PostsListingProps, "callbacks" | "postTypeId"> {
  post: AllPostDetailedData;
  contentType?: string;
}

/**
 * One card of the list. The kind of content decides on the line below the title: either the
 * author, or the time of publication. If the author is wanted but unknown, the line stays empty
 * instead of falling back to the time.
 */
function PostCard({ post, contentType, callbacks, postTypeId }: PostCardProps) {
  const { t } = useTranslation("newsfeed");
  const { theme } = useTheme();
  const colors = useKittenTheme();
  // The defaults apply when the screen configuration leaves these out, so
  // `config.cardContainerStyle` can be read without a check.
  const { cardSize = "medium", config = {} } = usePostScreen(postTypeId).content;
  const author = post.authorDetails?.authorName;
  return (
    <View style={useRail([styles.card, config.cardContainerStyle])}>
      <NewsfeedCard
        image={post.feedThumbnailImage}
        title={post.title}
        description={
          postKind(contentType).card.line === "author"
            ? author && t("byAuthor", { name: author })
            : t("publishedAt", { text: post.publishedAtDisplayText })
        }
        cardSize={cardSize}
        currentPostContentType={contentType}
        postTypeId={postTypeId}
        style={[
          generateBoxShadowStyleFromThemeObject(theme.depths.mediumComponent),
          {
            borderRadius: theme.radii.mediumComponent as number,
            backgroundColor: colors["background-basic-color-1"],
          },
        ]}
        onPress={() => callbacks.navigateToNewsfeedPostDetails(post.slugTitle || "")}
      />
    </View>
  );
}

/** The posts of a type in one list, grouped by day unless the school has configured a plain list. */
export function PostsCollection(props: PostsListingProps) {
  const { data, callbacks, postTypeId, topNavRef } = props;
  const {
    currentPostTypeFeedsFetchStatus: status,
    currentPostTypeFeedsFetchType: kind,
    currentPostTypeFeedsPostIds: ids,
    feedsAllPostDetailedData: posts,
    feedsFeedsListDataForSelectedPostTypes: list,
    postTypesDetailsById,
    feedsCurrentSelectedCategoryId,
  } = data.feedsBundleData;
  const { organism = collectionVariants.LIST, config = {} } = usePostScreen(postTypeId).content;
  // Every variant other than the plain list counts as sectioned, and it is rendered as a section
  // list below.
  const isSectioned = organism !== collectionVariants.LIST;
  const contentType = postTypesDetailsById[postTypeId]?.contentType;
  // Sectioned lists lose their pinned posts here, so `shown` can be empty while `ids` isn't. That
  // is why the notice for an empty list looks at `ids`: with nothing but pinned posts, it stays
  // hidden.
  const shown = useMemo(() => orderPosts(ids, posts, isSectioned), [ids, posts, isSectioned]);
  // An empty section key must become undefined, since only then does the default of `sectionPosts`
  // apply, which groups by day. Sections keep the order in which their first posts occur, so
  // sorted posts give the newest day first.
  const sections = useMemo(() => sectionPosts(shown, config.sectionKey || undefined), [shown, config]);
  // True during a pull to refresh. It drives the refresh indicator, and the end of the list is
  // told meanwhile that no load is running, so one request isn't reported in two places.
  const [isPulled, setPulled] = useState(false);
  // Without list data both are 0, which would pass as the last page. The check of `ids.length` in
  // the footer prevents an empty list from being marked as complete. Page 3 of 3 with posts is
  // complete.
  const { currentPage = 0, totalPages = 0 } = list ?? {};
  const refresh = async () => {
    // Set before the request and cleared after it has been awaited, so the indicator stays for the
    // whole reload.
    setPulled(true);
    await callbacks.fetchFeedsListForSelectedPostTypes(true, false);
    setPulled(false);
  };
  // Several columns get no limit from the text column. A missing `numColumns` becomes NaN, which
  // isn't greater than 1, so the list keeps the width for text.
  return (
    <RailColumn value={Number(config.numColumns) > 1 ? "none" : "text"}>
      <ListCollections<AllPostDetailedData>
        column="none"
        variant={isSectioned ? collectionVariants.SECTION_LIST : collectionVariants.LIST}
        renderData={isSectioned ? sections : shown}
        numColumns={config.numColumns}
        renderItemCallback={({ item }) => (
          <PostCard post={item} contentType={contentType} callbacks={callbacks} postTypeId={postTypeId} />
        )}
        renderSectionHeader={({ item }) => <Label>{String(item ?? "")}</Label>}
        ListHeaderComponent={
          <CollectionHeader
            data={data}
            callbacks={callbacks}
            postTypeId={postTypeId}
            contentType={contentType}
            isSectioned={isSectioned}
            posts={shown}
          />
        }
        ListEmptyComponent={
          isLoading(status) || ids.length || list?.sliderPostIds.length ? null : (
            <NoPostsOfType isFiltered={Boolean(feedsCurrentSelectedCategoryId)} />
          )
        }
        ListFooterComponent={
          <ListEnd
            status={status}
            kind={isPulled ? fetchType.NO_LOAD : kind}
            isComplete={ids.length > 0 && currentPage >= totalPages}
          />
        }
        pages={{
          current: currentPage,
          total: totalPages,
          isLoading: isLoading(status) && kind !== fetchType.LOAD_MORE,
          // In contrast to `refresh`, this passes the page to load. While such a further page is
          // loading, `isLoading` above stays false, because `LOAD_MORE` is excluded.
          ask: (page) => callbacks.fetchFeedsListForSelectedPostTypes(false, true, page),
        }}
        onRefresh={() => void refresh()}
        refreshing={isPulled}
        progressViewOffset={50}
        onScroll={(event) => topNavRef.current?.handleScroll(event)}
        showsHorizontalScrollIndicator={false}
      />
    </RailColumn>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 16, paddingVertical: 6 } });
