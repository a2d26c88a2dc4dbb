/*
 * Lists the community posts that a signed-in learner has bookmarked. Ids, posts and load status
 * come from the newsfeed part of the store, and the list joins the ids with the posts. Before
 * drawing rows, it checks in turn for a failure, a running or expected request, and an empty
 * result. Removing a bookmark and reporting a visit both go back through the store.
 */
import type { NewsfeedPost } from "@/catalog";
import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { NewsfeedStates } from "@/newsfeed";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { KeptPage } from "./KeptPage";
import { KeptPostRow } from "./KeptPostRow";

/** The server's product type for bookmarked community posts. */
const COMMUNITY_POSTS = 3;

/**
 * Adds the community, whose slug is needed to open the post. Both may be missing.
 */
type KeptPost = NewsfeedPost & { community?: { slug?: string } | null };

function KeptPosts() {
  const { t } = useTranslation("newsfeed");
  const app = useAppStore();
  const {
    newsfeedBookmarks: kept,
    newsfeedBookmarkPosts: known,
    newsfeedNewFetchStatus: status,
    newsfeedState: step,
    newsfeedNewError: error,
  } = useStore(
    "selectNewsfeedBookmarks",
    "selectNewsfeedBookmarkPosts",
    "selectNewsfeedNewFetchStatus",
    "selectNewsfeedState",
    "selectNewsfeedNewError",
  );
  // Before the first answer both values can be 0, and 0 >= 0 would count as the last page. The
  // loading check must therefore come before the empty state.
  const { pageNumber = 0, totalMatchedPages = 0 } = kept.summary;
  const ask = (page: number) =>
    app.doFetchNewsfeedBookmarks(true, page, navigatorScreens.COMMUNITY_BOOKMARKS, null, COMMUNITY_POSTS);
  // The ids set the order of the rows, and an id without a known post is skipped. With the ids 7
  // and 9 and only post 9 known, there is one row.
  const posts = kept.bookmarkIds.map((id) => known[id] as KeptPost | undefined).filter((post) => !!post);
  // Failures replace the list only if there is nothing to show; loaded rows stay when a later page
  // fails. The retry starts again from page 1.
  if (!posts.length && status === fetchStatus.FAILED)
    return <ErrorComponent errorBody={error?.errorMessage} refresh={() => ask(1)} />;
  // In the step `FETCH_BOOKMARKS`, the request is about to start, unless `is_newsfeed_migrated` is off.
  const isDue =
    step === NewsfeedStates.FETCH_BOOKMARKS && isSwitchedOn(getCustomerConfig().is_newsfeed_migrated);
  if (!posts.length && (status === fetchStatus.IN_PROGRESS || isDue))
    return <Loading useThemeBackground size="medium" status="primary" />;
  // If the learner has removed all loaded bookmarks, the server may still have further pages. The empty state is
  // therefore shown only after the last page.
  if (!posts.length && pageNumber >= totalMatchedPages)
    return <EmptyComponent title={t("noBookmarks")} message={t("notBookmarkedPosts")} />;
  // If the bookmark is no longer in the store, its id is sent as 0.
  const tellVisit = (id: number) =>
    app.doSendBookmarkVisitedEvent({
      post_id: id,
      bookmark_id: kept.bookmarks[id]?.bookmarkId ?? 0,
      category_id: 0,
      product_type: COMMUNITY_POSTS,
    });
  // Can be reached without rows, for example on page 1 of 3 after all loaded bookmarks were
  // removed. The list then still gets the page numbers and `ask`, so further pages can be
  // requested.
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      keepsPlace
      pages={{ current: pageNumber, total: totalMatchedPages, ask }}
      renderItem={({ item }) => (
        <KeptPostRow
          post={item}
          communitySlug={item.community?.slug}
          mark="bookmark"
          onOpen={() => tellVisit(item.id)}
          onRemove={() => app.doDeleteNewsfeedBookmark(kept.bookmarks[item.id]?.bookmarkId ?? 0, item.id)}
        />
      )}
    />
  );
}

/**
 * The store is read in the inner component, which `KeptPage` mounts only for signed-in learners.
 */
export function CommunityBookmarks() {
  const { t } = useTranslation("newsfeed");
  return (
    <KeptPage title={t("bookmark_plural")}>
      <KeptPosts />
    </KeptPage>
  );
}
