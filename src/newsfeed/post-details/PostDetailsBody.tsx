/*
 * Lays out the scrolling part of a post: cover, title with bookmark button, author and divider,
 * followed by whatever content is passed as children. `Article` and `Summary` are two such
 * contents, and both read the current post from the same feeds bundle as the frame around them.
 * Each part copes with missing data by showing nothing, so a post without an author or summary
 * just gets shorter.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PageScroll } from "@/ui-mobile/column";
import { Divider } from "@/ui-mobile/loading";
import { PostBookmark } from "@/ui-mobile/post-cards";
import { CoursePreviewThumbnail } from "@/ui-mobile/product-page";
import { lessonThumbnail, titleCard } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Thumbnail } from "@/ui-mobile/thumbnails";
import type { AllPostDetailedData } from "../feeds/models";
import { ArticleDetail } from "./ArticleDetail";
import type { PostScreen } from "./PostDetailsContent";

/**
 * A picture without a name isn't shown: the name is required, because it is also the title of the
 * thumbnail.
 */
function Author({ author }: { author: AllPostDetailedData["authorDetails"] }) {
  const colors = useKittenTheme();
  if (!author?.authorName) return null;
  return (
    <View style={styles.author}>
      <View style={{ width: titleCard.THUMBNAIL_SIZE }}>
        <Thumbnail
          source={author.authorImage}
          title={author.authorName}
          thumbnailDefaultTextCount={1}
          width={titleCard.THUMBNAIL_SIZE}
          ratio="1:1"
          borderRadius="circle"
          bgColor={[colors["color-primary-100"], colors["color-primary-200"]]}
        />
      </View>
      <Text category="p1" style={styles.name}>
        {author.authorName}
      </Text>
    </View>
  );
}

/**
 * A missing post or content becomes an empty string, for which `ArticleDetail` renders nothing.
 */
export const Article = ({ data }: PostScreen) => (
  <ArticleDetail publishedContent={data.feedsBundleData.currentFeedDetailedData?.publishedContent ?? ""} />
);

/**
 * The `?? {}` lets the destructuring work without a post; `feedSummary` is then undefined and null
 * is returned.
 */
export function Summary({ data }: PostScreen) {
  const { feedSummary } = data.feedsBundleData.currentFeedDetailedData ?? {};
  return feedSummary ? (
    <Text category="p1" style={styles.summary}>
      {feedSummary}
    </Text>
  ) : null;
}

/** The picture, title and author of a post, above its content. */
export function PostDetailsBody({ data, callbacks, children }: PostScreen & { children: ReactNode }) {
  const feeds = data.feedsBundleData;
  const { currentFeedDetailedData: post } = feeds;
  // Everything below needs the post's id and title. The children aren't rendered either while
  // there is no post.
  if (!post) return null;
  // The cover is keyed by the post's id, so a different post gets a new thumbnail component
  // instead of one that keeps the state of the previous post. The bookmark button looks the id up
  // in the map of bookmarked posts, where a missing entry counts as not bookmarked.
  return (
    <PageScroll style={styles.page}>
      <View style={styles.cover}>
        <CoursePreviewThumbnail
          key={post.id}
          width={lessonThumbnail.IMAGE_WIDTH}
          courseDetails={{
            courseTitle: post.title,
            courseImageUrl: post.feedThumbnailImage,
            coursePromoUrl: post.feedThumbnailVideo,
          }}
        />
      </View>
      <View style={styles.heading}>
        <Text category="h6" role="heading" style={styles.title}>
          {post.title}
        </Text>
        <PostBookmark
          isBookmarked={Boolean(feeds.feedsBookMarkedPosts[post.id])}
          onHandleBookmark={() => callbacks.updateBookmark(post.id)}
        />
      </View>
      <Author author={post.authorDetails} />
      <Divider variant="full-bleed" style={styles.divider} />
      {children}
    </PageScroll>
  );
}

/**
 * `flexShrink: 1` with `minWidth: 0` lets a long title or author name wrap within its row instead
 * of pushing its neighbour, such as the bookmark button, out of view.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { paddingHorizontal: 16, paddingVertical: 8, alignItems: "center" },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
  },
  title: { flexShrink: 1, minWidth: 0 },
  author: { flexDirection: "row", alignItems: "center", gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  name: { flexShrink: 1, minWidth: 0 },
  divider: { marginTop: 12, marginHorizontal: 16 },
  summary: { paddingHorizontal: 16, paddingVertical: 8 },
});
