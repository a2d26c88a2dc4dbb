/*
 * Shows the learner's liked newsfeed posts, or a prompt to sign in for visitors. `NewsfeedLikes`
 * draws the frame and checks the login state in `newsfeedData`, and `LikedPosts` with its list is
 * mounted only for signed-in learners. Removing a row calls the callbacks of `UserLikesAdapter`,
 * while the other actions use those of `Newsfeed`, so the page needs both wrappers.
 */
import { StyleSheet } from "react-native";
import { likeContentTypes } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { SignInFirst } from "@/ui-mobile/states";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { PostRow } from "../parts/PostRow";
import { LikedList } from "./LikedList";
import type { UserLikesProps } from "./UserLikesAdapter";

export type NewsfeedLikesProps = NewsfeedProps & UserLikesProps;

/**
 * `onRemove` passes `true` as the current state of the like, which makes `onHandleLike` remove it.
 * For a post without a `likeId`, that callback sends nothing and resolves to false.
 */
function LikedPosts({ data, callbacks, userLikesCallbacks }: NewsfeedLikesProps) {
  const { t } = useTranslation("newsfeed");
  // A post whose type isn't in this map gets a row without a type name.
  const { newsfeedPostTypesById: types } = data.newsfeedData;
  return (
    <LikedList
      kind={likeContentTypes.NEWSFEED}
      nothing={t("noFeeds")}
      drawRow={(post) => (
        <PostRow
          title={post.title}
          image={post.featuredImage}
          typeName={types[post.postTypeId]?.typeName}
          age=""
          mark="like"
          onPress={() => callbacks.feeds.goToNewsfeedPostDetails(post.slug)}
          onRemove={() => userLikesCallbacks.onHandleLike(post.id, true, post.likeId)}
        />
      )}
    />
  );
}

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
