import { StyleSheet } from "react-native";
import type { NewsfeedPost } from "@/catalog";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { NewsfeedStates, PostRow } from "@/newsfeed";
import { Layout } from "@/ui-mobile/controls";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent, SignInFirst } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { communityNavigation } from "../parts/communityNavigation";
import { kindIcons, useKindName } from "./useKindName";

/** The platform's number for posts of communities among what learners keep. */
const COMMUNITY_POSTS = 3;

type KeptPost = NewsfeedPost & { community?: { slug?: string } | null };

function KeptPosts() {
  const { t } = useTranslation("newsfeed");
  const app = useAppStore();
  const nameOf = useKindName();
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
  const { pageNumber = 0, totalMatchedPages = 0 } = kept.summary;
  const ask = (page: number) =>
    app.doFetchNewsfeedBookmarks(true, page, navigatorScreens.COMMUNITY_BOOKMARKS, null, COMMUNITY_POSTS);
  const posts = kept.bookmarkIds.map((id) => known[id] as KeptPost | undefined).filter((post) => !!post);
  if (!posts.length && status === fetchStatus.FAILED)
    return <ErrorComponent errorBody={error?.errorMessage} refresh={() => ask(1)} />;
  // The status is idle before the request and after it; the step tells which.
  if (!posts.length && (status === fetchStatus.IN_PROGRESS || step === NewsfeedStates.FETCH_BOOKMARKS))
    return <Loading useThemeBackground size="medium" status="primary" />;
  if (!posts.length) return <EmptyComponent title={t("noBookmarks")} message={t("notBookmarkedPosts")} />;
  const open = ({ id, community }: KeptPost) => {
    communityNavigation.navigateToCommunityPostDetails(community?.slug ?? "", id, { hideNextAndPrev: true });
    app.doSendBookmarkVisitedEvent({
      post_id: id,
      bookmark_id: kept.bookmarks[id]?.bookmarkId ?? 0,
      category_id: 0,
      product_type: COMMUNITY_POSTS,
    });
  };
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      pages={{ current: pageNumber, total: totalMatchedPages, ask }}
      renderItem={({ item }) => (
        <PostRow
          title={item.title}
          image={item.featuredImage}
          typeName={nameOf(item.postTypeId)}
          typeIcon={kindIcons[item.postTypeId ?? 0]}
          age=""
          mark="bookmark"
          iconColor="color-primary-500"
          onPress={() => open(item)}
          onRemove={() => app.doDeleteNewsfeedBookmark(kept.bookmarks[item.id]?.bookmarkId ?? 0, item.id)}
        />
      )}
    />
  );
}

/** Posts of communities that the learner keeps. */
export function CommunityBookmarks() {
  const { t } = useTranslation("newsfeed");
  const { sharedIsUserLoggedIn: isSignedIn } = useStore("selectSharedIsUserLoggedIn");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("bookmark_plural")} navigationAction={communityNavigation.navigateBack} />
      {isSignedIn ? <KeptPosts /> : <SignInFirst onPress={communityNavigation.navigateToSignIn} />}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
