/*
 * Builds what stands above the list of posts of one type: configured widgets, then live, pinned
 * and recent posts in horizontal rails. `CollectionHeader` decides which blocks appear from the
 * kind of content, the sectioning of the list and the screen configuration. Live and pinned posts
 * are looked up by id in the shared feed data, while recent posts are cut from the sorted list
 * that the caller passes in. A tap on a card in these rails opens the details of its post by slug.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { assets } from "@/assets";
import { NewsfeedCard } from "@/catalog";
import { useTranslation } from "@/i18n";
import { useRail } from "@/ui-mobile/column";
import { postKind } from "@/ui-mobile/lesson-icons";
import { TitleCard } from "@/ui-mobile/post-cards";
import { CoverCard } from "@/ui-mobile/product-cards";
import { moderateScale, topNavBar } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import type { AllPostDetailedData } from "../../feeds/models";
import { HeaderWidgets } from "../../parts/HeaderWidgets";
import { type PostsListingProps, usePostScreen } from "../listing";

/**
 * Number of live posts in the rail. The button for viewing all of them appears from the fifth post
 * on.
 */
const SHOWN_LIVE = 4;
/**
 * Width before `moderateScale` adapts it to the screen, as with `CARD_WIDTH`.
 */
const COVER_WIDTH = 206;
const CARD_WIDTH = 328;

/**
 * A heading aligned with the rail column. The posts list uses it for its section headers too.
 * `useRail` is a hook, so it has to stay directly in the body of the component and must not become
 * conditional.
 */
export const Label = ({ children }: { children: ReactNode }) => (
  <View style={useRail()}>
    <Text category="label" role="heading" style={styles.label}>
      {children}
    </Text>
  </View>
);

const Rail = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={useRail(styles.rail)}>
    {children}
  </ScrollView>
);

type HeaderProps = Pick<PostsListingProps, "data" | "callbacks" | "postTypeId">;

/**
 * Takes its arguments in three steps: the props once for a block, then the post for a card, and at
 * last the press itself. The result of the second step can therefore be passed directly as
 * `onPress`. A post without a slug is opened with an empty string.
 */
const openerOf =
  ({ callbacks }: HeaderProps) =>
  (post: AllPostDetailedData) =>
  () =>
    callbacks.navigateToNewsfeedPostDetails(post.slugTitle || "");

function LivePosts(props: HeaderProps) {
  const { t } = useTranslation("newsfeed");
  const { feedsFeedsListDataForSelectedPostTypes: list, feedsAllPostDetailedData: posts } =
    props.data.feedsBundleData;
  // An id whose post isn't in the store is dropped. With ids 7, 8 and 9 and no post 8, two cards
  // remain, and the limit for the button counts those two.
  const live = (list?.sliderPostIds ?? []).map((id) => posts[id]).filter(Boolean);
  // Called before the early return below, because React requires the same hooks in the same order
  // on every render.
  const row = useRail(styles.row);
  if (!live.length) return null;
  const openerFor = openerOf(props);
  return (
    <View>
      <View style={row}>
        <Text category="label" role="heading" style={styles.label}>
          {t("liveNow")}
        </Text>
        {live.length > SHOWN_LIVE && (
          <Button
            appearance="ghost"
            size="small"
            onPress={() => props.callbacks.navigateToVideoViewAll(props.postTypeId)}
          >
            {t("ViewAll")}
          </Button>
        )}
      </View>
      <Rail>
        {live.slice(0, SHOWN_LIVE).map((post) => (
          <CoverCard
            key={post.id}
            coverImgSrc={post.feedThumbnailImage ?? assets.images.featuregraphics}
            title={post.title}
            width={moderateScale(COVER_WIDTH)}
            borderRadius="medium"
            onPress={openerFor(post)}
          />
        ))}
      </Rail>
    </View>
  );
}

function PinnedPosts(props: HeaderProps & { contentType?: string }) {
  const { t } = useTranslation("newsfeed");
  const { theme } = useTheme();
  const { feedsFeedsListDataForSelectedPostTypes: list, feedsAllPostDetailedData: posts } =
    props.data.feedsBundleData;
  // An id in the pinned list isn't enough: the post must be loaded and also carry the pinned flag.
  // A sectioned list leaves out posts by that same flag, so a pinned post doesn't appear twice.
  const pinned = (list?.pinnedPostIds ?? []).map((id) => posts[id]).filter((post) => post?.isPinnedPost);
  if (!pinned.length) return null;
  const openerFor = openerOf(props);
  // The cast only satisfies the compiler; nothing checks at run time that the theme has this
  // width.
  const { pinnedCardWidth: width } = theme.sizes as Record<string, number>;
  return (
    <View>
      <Label>{t("pinnedPosts")}</Label>
      <Rail>
        {pinned.map((post) => (
          <View key={post.id} style={{ width }}>
            <NewsfeedCard
              image={post.feedThumbnailImage}
              title={post.title}
              description={t("publishedAt", { text: post.publishedAtDisplayText })}
              cardSize="small"
              currentPostContentType={props.contentType}
              postTypeId={props.postTypeId}
              onPress={openerFor(post)}
            />
          </View>
        ))}
      </Rail>
    </View>
  );
}

/**
 * Expects posts that are already sorted and cut to the wanted number, and shows them in the given
 * order.
 */
function RecentPosts({ newest, ...props }: HeaderProps & { newest: readonly AllPostDetailedData[] }) {
  const { t } = useTranslation("newsfeed");
  const openerFor = openerOf(props);
  return (
    <View>
      <Label>{t("recentlyAdded")}</Label>
      <Rail>
        {newest.map((post) => (
          <View key={post.id} style={{ width: moderateScale(CARD_WIDTH) }}>
            <TitleCard
              isElevated
              showHeader={false}
              showActionbar={false}
              cardImage={post.feedThumbnailImage}
              bodyTitle={post.title}
              onHandleCard={openerFor(post)}
            />
          </View>
        ))}
      </Rail>
    </View>
  );
}

interface CollectionHeaderProps extends HeaderProps {
  contentType?: string;
  isSectioned: boolean;
  /**
   * Must be sorted from newest to oldest, because the recent posts are simply taken from the
   * start. In a sectioned list, pinned posts are already left out.
   */
  posts: readonly AllPostDetailedData[];
}

/** Shows widgets and the live, pinned and recent posts above the list of all posts of a type. */
export function CollectionHeader({ contentType, isSectioned, posts, ...props }: CollectionHeaderProps) {
  const { t } = useTranslation("newsfeed");
  const { header } = usePostScreen(props.postTypeId);
  // Decided by the kind of content, not by whether live posts exist. `LivePosts` itself renders
  // nothing when it finds none.
  const isVideo = postKind(contentType).hasLivePosts;
  const { currentPostTypeFeedsPostIds: ids } = props.data.feedsBundleData;
  // The presence of this setting turns the block on. A number of 3 shows the first three posts,
  // and a missing number shows five.
  const recent = header.list?.recentlyAdded as { numberOfRecentlyAdded?: number } | undefined;
  return (
    <View style={styles.belowBar}>
      <HeaderWidgets header={header} />
      {isVideo && <LivePosts {...props} />}
      {isVideo && ids.length > 0 && <Label>{t("latestVideos")}</Label>}
      {isSectioned && <PinnedPosts {...props} contentType={contentType} />}
      {recent && <RecentPosts {...props} newest={posts.slice(0, recent.numberOfRecentlyAdded ?? 5)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  belowBar: { paddingTop: topNavBar.HEIGHT },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  rail: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  label: { paddingHorizontal: 16, paddingVertical: 8, textTransform: "uppercase" },
});
