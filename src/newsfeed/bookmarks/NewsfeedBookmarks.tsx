/*
 * Shows the learner's bookmarked posts, with a sign-in prompt, an error, a spinner or an empty
 * message when there is no list to show. `NewsfeedBookmarks` picks between the prompt, the error
 * and the list, and `BookmarkList` handles the rest. Both read the `feedsData` bundle and change
 * nothing themselves: loading pages, removing bookmarks and navigating go through `callbacks`.
 */
import { StyleSheet } from "react-native";
import { fetchStatus } from "@/core/constants";
import { getTimeFromNow } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent, SignInFirst } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { FeedsProps } from "../feeds/FeedsAdapter";
import type { AllPostDetailedData } from "../feeds/models";
import { NoPosts } from "../parts/NoPosts";
import { PostRow } from "../parts/PostRow";

function BookmarkList({ data, callbacks }: Pick<FeedsProps, "data" | "callbacks">) {
  const { t } = useTranslation("newsfeed");
  const feeds = data.feedsBundleData;
  const { feedsBookmarksFetchStatus: status, feedsBookMarksData: bookmarks } = feeds;
  // With page 1 of 3 and no posts left, the list is still rendered once the fetch has settled, so
  // that it can ask for page 2. With page 3 of 3, the empty message appears.
  const { pageNumber, totalMatchedPages } = bookmarks.bookMarksSummary;
  // The data of a newly bookmarked post is in `feedsAllPostDetailedData`, but possibly not yet in
  // `feedsBookMarkedPostDetails`.
  const posts = bookmarks.bookMarkIds
    .map((id) => feeds.feedsAllPostDetailedData[id] ?? feeds.feedsBookMarkedPostDetails[id])
    .filter(Boolean);
  // IDLE counts as unsettled, so the spinner and not the empty message shows before the first
  // fetch starts. A failure counts as settled, which keeps the rows on screen if a later fetch
  // fails.
  const isSettled = status !== fetchStatus.IDLE && status !== fetchStatus.IN_PROGRESS;
  // If the learner has removed all loaded bookmarks, there may still be further pages to load.
  if (!posts.length && (!isSettled || pageNumber >= totalMatchedPages))
    return isSettled ? (
      <NoPosts title={t("noBookmarks")} message={t("notBookmarkedPosts")} />
    ) : (
      <Loading useThemeBackground size="medium" status="primary" />
    );
  // The post's page is opened by slug, while the event carries ids. The bookmark's id is 0 if
  // `bookMarkedPosts` has no entry for the post.
  const open = (post: AllPostDetailedData) => {
    callbacks.navigateToNewsfeedPostDetails(post.slugTitle);
    callbacks.doSendBookmarkVisitedEvent({
      post_id: post.id,
      bookmark_id: bookmarks.bookMarkedPosts[post.id]?.id ?? 0,
      category_id: 0,
      product_type: 2,
    });
  };
  // `isLoading` is limited to a `pageNumber` of at most 1, so a fetch that runs at page 2 or later
  // isn't reported to the list as loading.
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      keepsPlace
      pages={{
        current: pageNumber,
        total: totalMatchedPages,
        isLoading: !isSettled && pageNumber <= 1,
        ask: callbacks.onLoadMoreFeedsBookmarks,
      }}
      renderItem={({ item }) => (
        <PostRow
          title={item.title}
          image={item.feedThumbnailImage}
          typeName={feeds.postTypesDetailsById[item.postTypeId ?? 0]?.name}
          age={item.publishedAt ? getTimeFromNow(item.publishedAt) : ""}
          mark="bookmark"
          onPress={() => open(item)}
          onRemove={() => callbacks.removeBookmark(item.id)}
        />
      )}
    />
  );
}

export function NewsfeedBookmarks({ data, callbacks }: FeedsProps) {
  const { t } = useTranslation("newsfeed");
  const { feedsBookmarksFetchStatus: status, feedsBookMarksData: bookmarks } = data.feedsBundleData;
  // A newly bookmarked post is added to `bookMarkIds` even before the bookmarks have been fetched. The number of pages
  // shows whether they have been fetched.
  const isLoaded = bookmarks.bookMarkIds.length > 0 && bookmarks.bookMarksSummary.totalMatchedPages > 0;
  // An error replaces the list only if nothing has been fetched. One newly added id with 0 pages
  // still counts as not loaded, so a failure then shows the error, and its retry asks for page 1.
  const hasFailed = status === fetchStatus.FAILED && !isLoaded;
  const { sharedIsUserLoggedIn: isSignedIn } = data.schoolAndUserData;
  // The sign-in check comes before the error, so a signed-out learner gets the prompt whatever the
  // fetch status is. The top bar stays outside the choice and offers the way back in each case.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("bookmark_plural")} navigationAction={callbacks.navigateBack} />
      {!isSignedIn ? (
        <SignInFirst onPress={callbacks.navigateToSignIn} />
      ) : hasFailed ? (
        <ErrorComponent
          errorBody={bookmarks.error?.errorMessage}
          refresh={() => callbacks.onLoadMoreFeedsBookmarks(1)}
        />
      ) : (
        <BookmarkList data={data} callbacks={callbacks} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
