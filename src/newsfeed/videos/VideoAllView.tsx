/*
 * Shows the live videos of a post type as a list of wide cards, with pages for loading, failure
 * and an empty result. The outer component decides which of these applies and renders the list
 * only if there is at least one video. The list relies on that when it is pulled down to refresh.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { assets } from "@/assets";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { Layout } from "@/ui-mobile/layout";
import { ListView } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { WideCard } from "@/ui-mobile/product-cards";
import { ErrorComponent } from "@/ui-mobile/states";
import { generateBoxShadowStyleFromThemeObject, useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { PageFrame, TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { NewsfeedProps } from "../newsfeed-data/Newsfeed";
import { NoPostsOfType } from "../parts/NoPosts";

type ListProps = Pick<NewsfeedProps, "data" | "callbacks">;

function LiveVideos({ data, callbacks }: ListProps) {
  const { theme } = useTheme();
  const colors = useKittenTheme();
  // Tracks the learner's own pull, separately from the fetch flag in the state. Either of them
  // shows the refresh indicator.
  const [isPulled, setPulled] = useState(false);
  const { newsfeedPosts, isFetchAllPostInProgress } = data.newsfeedData;
  // The ids give the order, and the record gives the posts.
  const posts = newsfeedPosts.sliderPostIds.map((id) => newsfeedPosts.sliderPosts[id]);
  const refresh = async () => {
    setPulled(true);
    // The post type is taken from the first video, so the list must not be empty here.
    // `VideoAllView` ensures this by checking the count first.
    await callbacks.feeds.onHandleLoadMore(undefined, posts[0].postTypeId);
    setPulled(false);
  };
  const card = {
    borderRadius: theme.radii.mediumComponent as number,
    backgroundColor: colors["background-basic-color-1"],
    ...generateBoxShadowStyleFromThemeObject(theme.depths.mediumComponent),
  };
  // The author's name comes from `allPosts` if the post is there, then from the slider post, and
  // is otherwise empty. `||` for the image means that an empty string also leads to the default
  // picture, not just a missing value.
  return (
    <ListView
      data={posts}
      keyExtractor={({ id }) => String(id)}
      refreshing={isPulled || isFetchAllPostInProgress}
      onRefresh={() => void refresh()}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <WideCard
            cardSize="medium"
            title={item.title}
            description={newsfeedPosts.allPosts[item.id]?.authorName ?? item.authorName ?? ""}
            image={item.featuredImage || (assets.images.featuregraphics as string)}
            style={card}
            onPress={() => callbacks.feeds.goToNewsfeedPostDetails(item.slug)}
          />
        </View>
      )}
    />
  );
}

/** Page with all live videos of a post type. */
export function VideoAllView({ data, callbacks }: NewsfeedProps) {
  const { t } = useTranslation("newsfeed");
  const { newsfeedPosts, newsfeedError } = data.newsfeedData;
  const { length: count } = newsfeedPosts.sliderPostIds;
  const { newsfeedFetchStatus: status } = data;
  // A fetch that runs while videos are already present doesn't count as loading. The list
  // therefore stays mounted during a refresh and keeps its `isPulled` state.
  const isLoading = status === fetchStatus.IN_PROGRESS && !count;
  if (isLoading || status === fetchStatus.FAILED)
    return (
      <PageFrame onBack={callbacks.feeds.goBack}>
        {isLoading ? (
          <Loading size="medium" status="primary" />
        ) : (
          <ErrorComponent
            errorBody={newsfeedError?.errorMessage}
            refresh={() => callbacks.onErrorRefresh()}
          />
        )}
      </PageFrame>
    );
  // Reached with or without videos. The count goes into the title as well, so the translation can
  // depend on it. `isFiltered` is fixed to `false`, because this page passes no category.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        responsive
        alignment="center"
        title={t("allLiveNow", { count })}
        navigationAction={callbacks.feeds.goBack}
      />
      {count ? <LiveVideos data={data} callbacks={callbacks} /> : <NoPostsOfType isFiltered={false} />}
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { paddingHorizontal: 16, paddingVertical: 6 },
});
