/*
 * Shows the posts of one type as large cards in a horizontal gallery, below the configured
 * widgets. The ids from the feed data set the order of the cards; nothing is sorted here.
 * `PostsTabGallery` does the scrolling and asks for further pages, while `GalleryCard` draws one
 * post in one of two designs. The page itself scrolls vertically, so widgets and cards can be
 * taller than the window together.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { CardBase } from "@/ui-mobile/cards";
import { postKind } from "@/ui-mobile/lesson-icons";
import { ProfileCard } from "@/ui-mobile/product-cards";
import { lessonThumbnail, topNavBar } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import { fetchType } from "../../feeds/constants";
import type { AllPostDetailedData } from "../../feeds/models";
import { HeaderWidgets } from "../../parts/HeaderWidgets";
import { isLoading } from "../../parts/ListEnd";
import { NoPostsOfType } from "../../parts/NoPosts";
import { type PostsListingProps, usePostScreen } from "../listing";
import { PostsTabGallery } from "./PostsTabGallery";

interface GalleryCardProps {
  post: AllPostDetailedData;
  /**
   * Chooses the design: a picture with a title if true, otherwise a card with the publication time
   * and a summary.
   */
  isCourse: boolean;
  onPress: () => unknown;
}

function GalleryCard({ post, isCourse, onPress }: GalleryCardProps) {
  // Both hooks are called before the branch on `isCourse`, although the first design doesn't use
  // the colours. Hooks after an early return would run in some renders and not in others.
  const { width } = useWindowDimensions();
  const colors = useKittenTheme();
  if (!isCourse)
    return (
      // Without this view, the card would be stretched to the height of the gallery.
      <View>
        <ProfileCard
          cardType="large-card"
          width={width * 0.65}
          imageSource={post.feedThumbnailImage}
          title={post.title}
          subtitle={post.publishedAtDisplayText}
          bodyText={post.feedSummary ?? ""}
          onPress={onPress}
        />
      </View>
    );
  // Takes at most 70 percent of the window and never more than the standard picture width. In a
  // window 400 wide the limit is 280, which fits into a slide of at least 300, the smallest share
  // being 0.75.
  const pictureWidth = Math.min(lessonThumbnail.IMAGE_WIDTH, width * 0.7);
  return (
    <CardBase onPress={onPress} containerStyle={{ width: pictureWidth }}>
      <Thumbnail
        source={post.feedThumbnailImage}
        title={post.title}
        width={pictureWidth}
        borderRadius="medium"
        bgColor={[colors["color-primary-100"], colors["color-primary-200"]]}
      />
      <Text category="h6" numberOfLines={1} style={styles.title}>
        {post.title}
      </Text>
    </CardBase>
  );
}

export function PostsGalleryList({ data, callbacks, postTypeId }: PostsListingProps) {
  const { header } = usePostScreen(postTypeId);
  const {
    currentPostTypeFeedsFetchStatus: status,
    currentPostTypeFeedsFetchType: kind,
    currentPostTypeFeedsPostIds: ids,
    feedsAllPostDetailedData: posts,
    feedsFeedsListDataForSelectedPostTypes: list,
    postTypesDetailsById,
    feedsCurrentSelectedCategoryId,
  } = data.feedsBundleData;
  // Depends on the kind of content that belongs to the post type, so all cards of one gallery have
  // the same design. An unknown type passes undefined to `postKind`.
  const isCourse = postKind(postTypesDetailsById[postTypeId]?.contentType).card.hasLargePicture;
  // The notice below requires that no load is running and that there are no ids. Ids whose posts
  // aren't in the store are left out of the gallery, but don't bring up the notice.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HeaderWidgets header={header} />
      {!isLoading(status) && !ids.length && (
        <NoPostsOfType isFiltered={Boolean(feedsCurrentSelectedCategoryId)} />
      )}
      <View style={styles.gallery}>
        <PostsTabGallery
          variant="postsGalleryList"
          data={ids.map((id) => posts[id]).filter(Boolean)}
          keyOf={({ id }) => String(id)}
          pages={{
            current: list?.currentPage ?? 0,
            total: list?.totalPages ?? 0,
            isLoading: isLoading(status) && kind !== fetchType.LOAD_MORE,
            // The gallery supplies the page number. `isLoading` above doesn't count the loading of
            // further pages, only other loads.
            ask: (page) => callbacks.fetchFeedsListForSelectedPostTypes(false, true, page),
          }}
          renderItem={(post) => (
            <GalleryCard
              post={post}
              isCourse={isCourse}
              onPress={() => callbacks.navigateToNewsfeedPostDetails(post.slugTitle || "")}
            />
          )}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Both growing styles matter when there is little content: the page fills the window and the
 * gallery takes the height that the widgets leave.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: topNavBar.HEIGHT },
  gallery: { flexGrow: 1 },
  title: { padding: 12 },
});
