/*
 * Draws one post as a cover card, a wide card or a title card, depending on the card type
 * configured for the list's `entity`. The card gets only an id and reads the post, its like and
 * its bookmark from the feeds state. Presses go back through the callbacks of the same state.
 */
import { isSwitchedOn } from "@/core/config";
import { TitleCard } from "@/ui-mobile/post-cards";
import { CoverCard, WideCard } from "@/ui-mobile/product-cards";
import { usePlainState } from "@/ui-mobile/templates";
import { CardTypes, useEntityOf } from "@/ui-mobile/theme";
import type { FeedsProps } from "../../feeds/FeedsAdapter";

const COVER_WIDTH = 180;

/** Card for a post. The school's template configures the type of card for each list. */
export function PostTypeFeedCard({ postId, entity = "" }: { postId: number; entity?: string }) {
  const { component } = useEntityOf(entity);
  const { post, like, isBookmarked, config, callbacks } = usePlainState(
    ({ data: { feedsBundleData: feeds, customerConfigData }, callbacks }: FeedsProps) => ({
      post: feeds.feedsAllPostDetailedData[postId],
      like: feeds.feedsUserLikedPosts[postId],
      isBookmarked: Boolean(feeds.feedsBookMarkedPosts[postId]),
      config: customerConfigData,
      callbacks,
    }),
  );
  // The state may hold no details for an id. The card then takes up no content instead of failing
  // on the destructuring below.
  if (!post) return null;
  const { title, feedThumbnailImage: image, slugTitle } = post;
  // The details page is opened by slug, whereas likes, bookmarks and comments use the id.
  const open = () => callbacks.navigateToNewsfeedPostDetails(slugTitle);
  // Cover and wide cards need a title. A post without one falls through to the title card,
  // whatever type is configured.
  if (component === CardTypes.coverCard && title)
    return (
      <CoverCard
        coverImgSrc={image}
        subtitle={title}
        width={COVER_WIDTH}
        borderRadius="medium"
        onPress={open}
      />
    );
  if (component === CardTypes.wideCard && title)
    return <WideCard title={title} thumbnailTitle={title} image={image} onPress={open} />;
  // The like callback receives the current state, not the desired one, and the id of the existing
  // like, or 0 if there is none. `updateLike` is optional, and without it the handler returns
  // `false`.
  return (
    <TitleCard
      isElevated
      showHeader={false}
      cardImage={image}
      bodyTitle={title}
      showLike={isSwitchedOn(config.is_like_enabled)}
      showComment={isSwitchedOn(config.discussion_enabled_for_posts)}
      likeCount={String(post.totalLikedCount)}
      isLiked={Boolean(like)}
      isBookmarked={isBookmarked}
      onHandleCard={open}
      onHandleLike={() => callbacks.updateLike?.(postId, Boolean(like), like?.id ?? 0) ?? false}
      onHandleComment={() => callbacks.goToNewsFeedComments(postId, slugTitle)}
      onHandleShare={() => callbacks.sharePost(post)}
      onHandleBookmark={() => callbacks.updateBookmark(postId)}
    />
  );
}
