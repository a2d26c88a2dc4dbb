import { StyleSheet } from "react-native";
import { fetchStatus, likeContentTypes } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { useTranslation } from "@/i18n";
import { PostRow } from "@/newsfeed";
import { Layout } from "@/ui-mobile/controls";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent, SignInFirst } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { communityNavigation } from "../parts/communityNavigation";
import { kindIcons, useKindName } from "./useKindName";

const { COMMUNITY } = likeContentTypes;

function LikedPosts() {
  const { t } = useTranslation("community");
  const app = useAppStore();
  const nameOf = useKindName();
  const {
    userLikedContentsData: liked,
    userLikesFetchStatus: status,
    userLikesError: error,
  } = useStore("selectUserLikedContentsData", "selectUserLikesFetchStatus", "selectUserLikesError");
  const ask = (page: number) => app.doFetchUserLikes(page, COMMUNITY);
  if (!liked)
    return status === fetchStatus.FAILED ? (
      <ErrorComponent errorBody={error?.errorMessage} refresh={() => ask(1)} />
    ) : (
      <Loading useThemeBackground size="medium" status="primary" />
    );
  const { likedContents: posts, summary } = liked;
  if (!posts.length && summary.pageNumber >= summary.totalMatchedPages)
    return <EmptyComponent title={t("noLikes")} message=" " />;
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      pages={{ current: summary.pageNumber, total: summary.totalMatchedPages, ask }}
      renderItem={({ item }) => (
        <PostRow
          title={item.title}
          image={item.featuredImage}
          typeName={nameOf(item.postTypeId)}
          typeIcon={kindIcons[item.postTypeId ?? 0]}
          age=""
          mark="like"
          iconColor="color-primary-500"
          onPress={() =>
            communityNavigation.navigateToCommunityPostDetails(item.communitySlug ?? "", item.id, {
              hideNextAndPrev: true,
            })
          }
          onRemove={() => app.doRemoveLike(item.likeId, item.id, COMMUNITY)}
        />
      )}
    />
  );
}

/** Posts of communities that the learner likes. */
export function CommunityLikes() {
  const { t } = useTranslation("newsfeed");
  const { sharedIsUserLoggedIn: isSignedIn } = useStore("selectSharedIsUserLoggedIn");
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("viewLikes")} navigationAction={communityNavigation.navigateBack} />
      {isSignedIn ? <LikedPosts /> : <SignInFirst onPress={communityNavigation.navigateToSignIn} />}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
