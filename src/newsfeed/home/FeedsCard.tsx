/*
 * Draws one post of the newsfeed, given only its ID, and takes the rest from the page's state. The
 * theme's `feed` entity decides the form: a compact row, or a card with buttons for like, comment,
 * share and bookmark. In both forms a tap opens the post by its slug.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { NewsfeedBaseCard } from "@/catalog";
import { isSwitchedOn } from "@/core/config";
import { InColumn } from "@/ui-mobile/column";
import { TitleCard } from "@/ui-mobile/post-cards";
import { useCoverGround } from "@/ui-mobile/product-cards";
import { usePlainState } from "@/ui-mobile/templates";
import { CardTypes, useEntityOf, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import type { FeedsProps } from "../feeds/FeedsAdapter";

/**
 * Defined once, so pinned cards get the same array at each render.
 */
const pinned = [{ title: "Pin", iconName: iconConstants.pinned }];

/** Card for a post in the newsfeed. It re-renders only when its own post changes. */
export function FeedsCard({ postId }: { postId: number }) {
  const { component } = useEntityOf("feed");
  const colors = useKittenTheme();
  const ground = useCoverGround();
  // The theme's `customStyles` are optional, and so is `feedCard` within them; the card then gets
  // undefined.
  const { customStyles } = useTheme().theme as { customStyles?: { feedCard?: object } };
  // Picks just this post's values out of the whole state. Adding a whole table here, such as all
  // posts, would tie each card to changes in the others. If the post is missing, its type is
  // looked up under ID 0.
  const { post, type, isBookmarked, like, config, callbacks } = usePlainState(
    ({ data: { feedsBundleData: feeds, customerConfigData }, callbacks }: FeedsProps) => ({
      post: feeds.feedsAllPostDetailedData[postId],
      type: feeds.postTypesDetailsById[feeds.feedsAllPostDetailedData[postId]?.postTypeId ?? 0],
      isBookmarked: Boolean(feeds.feedsBookMarkedPosts[postId]),
      like: feeds.feedsUserLikedPosts[postId],
      config: customerConfigData,
      callbacks,
    }),
  );
  // The list may hold an ID whose post isn't in the store; nothing is drawn then. This check
  // stands after all hooks, which must run at each render.
  if (!post) return null;
  const open = () => callbacks.navigateToNewsfeedPostDetails(post.slugTitle);
  // The summary isn't necessarily a string. Anything else is left out rather than passed on as a
  // description.
  const summary = typeof post.feedSummary === "string" ? post.feedSummary : undefined;
  // The row has no buttons, so likes, bookmarks and the pin are shown only on the card below.
  if (component === CardTypes.threeLineListItem)
    return (
      <InColumn>
        <View style={styles.row}>
          <NewsfeedBaseCard
            cardType={CardTypes.threeLineListItem}
            title={post.title}
            description={summary}
            image={post.feedThumbnailImage}
            postTypeIconName={type?.icon}
            postTypeIconColor={colors["text-basic-color"]}
            postTypeImgSrc={type?.image}
            onPress={open}
          />
        </View>
      </InColumn>
    );
  // For a liked post whose like has ID 7, `updateLike` gets `true` and 7; for one that isn't
  // liked, `false` and 0. If the callback is missing, the handler returns `false`. The like and
  // comment buttons depend on the school's switches.
  return (
    <TitleCard
      headerAsCategoryThumbnail
      postType={type}
      menuList={post.isPinnedPost ? pinned : undefined}
      cardImage={post.feedThumbnailImage}
      defaultBackgroundImageColor={ground}
      bodyTitle={post.title}
      bodyDescription={summary}
      customStyles={customStyles?.feedCard}
      showLike={isSwitchedOn(config.is_like_enabled)}
      showComment={isSwitchedOn(config.discussion_enabled_for_posts)}
      isLiked={Boolean(like)}
      isBookmarked={isBookmarked}
      onHandleCard={open}
      onHandleLike={() => callbacks.updateLike?.(postId, Boolean(like), like?.id ?? 0) ?? false}
      onHandleComment={() => callbacks.goToNewsFeedComments(postId, post.slugTitle)}
      onHandleShare={() => callbacks.sharePost(post)}
      onHandleBookmark={() => callbacks.updateBookmark(postId)}
    />
  );
}

// `NewsfeedBaseCard` has no space before its picture, so this padding adds it.
const styles = StyleSheet.create({ row: { paddingStart: 16 } });
