/*
 * Lists the posts that the learner likes and loads further pages as needed. It reads the likes
 * from the store, while the caller supplies the row and the text for an empty list. The first page
 * has to be requested elsewhere: this component asks only for a retry or through the list's
 * paging.
 */
import type { ReactElement } from "react";
import { fetchStatus, type LikeContentType } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";

/**
 * Derived from the selector, so the rows' type follows the store's data.
 */
type Liked = NonNullable<StoreSelectors["selectUserLikedContentsData"]>["likedContents"][number];

interface LikedListProps {
  kind: LikeContentType;
  /** Shown if the list is empty. */
  nothing: string;
  drawRow: (post: Liked) => ReactElement;
}

/** The newsfeed or community posts that the learner likes. */
export function LikedList({ kind, nothing, drawRow }: LikedListProps) {
  const app = useAppStore();
  const {
    userLikedContentsData: liked,
    userLikesFetchStatus: status,
    userLikesError: error,
  } = useStore("selectUserLikedContentsData", "selectUserLikesFetchStatus", "selectUserLikesError");
  // Each page is requested with the same `kind`, so the pages of one list don't mix kinds.
  const ask = (page: number) => app.doFetchUserLikes(page, kind);
  // Without data, anything but a failure counts as loading, even if no request has started yet.
  // The retry starts again at page 1.
  if (!liked)
    return status === fetchStatus.FAILED ? (
      <ErrorComponent errorBody={error?.errorMessage} refresh={() => ask(1)} />
    ) : (
      <Loading useThemeBackground size="medium" status="primary" />
    );
  const { likedContents: posts, summary } = liked;
  // If the learner has removed all loaded likes, there may still be further pages to load.
  const isComplete = summary.pageNumber >= summary.totalMatchedPages;
  // With no posts left on page 1 of 3, the list is still drawn, so that its paging can ask for
  // page 2. The empty text appears only once the last page is reached.
  if (!posts.length && isComplete) return <EmptyComponent title={nothing} message=" " />;
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      pages={{ current: summary.pageNumber, total: summary.totalMatchedPages, ask }}
      renderItem={({ item }) => drawRow(item)}
    />
  );
}
