import { StyleSheet } from "react-native";
import { fetchStatus, likeContentTypes } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/controls";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent, SignInFirst } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { PostRow } from "../parts/PostRow";
import type { UserLikesProps } from "./UserLikesAdapter";

export type NewsfeedLikesProps = NewsfeedProps & UserLikesProps;

function LikedPosts({ data, callbacks, userLikesData, userLikesCallbacks }: NewsfeedLikesProps) {
  const { t } = useTranslation("newsfeed");
  const { likedContentsData: liked, userLikesFetchStatus, userLikesError } = userLikesData;
  const { newsfeedPostTypesById: types } = data.newsfeedData;
  const ask = (page: number) => userLikesCallbacks.fetchUserLikes(likeContentTypes.NEWSFEED, page);
  if (!liked)
    return userLikesFetchStatus === fetchStatus.FAILED ? (
      <ErrorComponent errorBody={userLikesError?.errorMessage} refresh={() => ask(1)} />
    ) : (
      <Loading useThemeBackground size="medium" status="primary" />
    );
  const { likedContents: posts, summary } = liked;
  // The last row of a page was taken off while others are still to come.
  const isComplete = summary.pageNumber >= summary.totalMatchedPages;
  if (!posts.length && isComplete) return <EmptyComponent title={t("noFeeds")} message=" " />;
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      pages={{ current: summary.pageNumber, total: summary.totalMatchedPages, ask }}
      renderItem={({ item }) => (
        <PostRow
          title={item.title}
          image={item.featuredImage}
          typeName={types[item.postTypeId]?.typeName}
          typeIcon={types[item.postTypeId]?.iconName}
          age=""
          mark="like"
          onPress={() => callbacks.feeds.goToNewsfeedPostDetails(item.slug)}
          onRemove={() => userLikesCallbacks.onHandleLike(item.id, true, item.likeId)}
        />
      )}
    />
  );
}

/** Posts that the learner likes. */
export function NewsfeedLikes(props: NewsfeedLikesProps) {
  const { t } = useTranslation("newsfeed");
  const { feeds } = props.callbacks;
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar title={t("viewLikes")} navigationAction={feeds.goBack} />
      {props.data.newsfeedData.sharedIsUserLoggedIn ? (
        <LikedPosts {...props} />
      ) : (
        <SignInFirst onPress={feeds.navigateToSignIn} />
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
