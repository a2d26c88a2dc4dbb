import { memo, useEffect } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { breakPoint } from "@/ui-mobile/action-bar";
import { Loading } from "@/ui-mobile/loading";
import { ProfileCard } from "@/ui-mobile/product-cards";
import { profileCard, topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import type { DateSection } from "../../feeds/feedsHelper";
import { PostContent, type PostScreen } from "../../post-details/PostDetailsContent";
import { SwipeCardStack } from "./SwipeCardStack";

const SHOWN = 5;
/** Total height of the top bar, the tabs and the margins. */
const AROUND = topNavBar.HEIGHT + 96;

export const getStackCardWidth = (width: number): number =>
  width <= breakPoint.MEDIUM_PHONE ? (width * 82) / 100 : profileCard.HALL_OF_FAME_WIDTH;

/** The newest posts of a day as a stack of cards. */
export function CardStackPage({ day, callbacks }: { day: DateSection } & Pick<PostScreen, "callbacks">) {
  const { width, height } = useWindowDimensions();
  const itemHeight = Math.min(profileCard.HALL_OF_FAME_HEIGHT, height - AROUND);
  // In landscape, cards are low, and the picture of a wide card would leave no room for its text.
  const cardWidth = Math.min(getStackCardWidth(width), itemHeight);
  return (
    <SwipeCardStack
      itemHeight={itemHeight}
      data={day.data.slice(0, SHOWN)}
      keyOf={({ id }) => String(id)}
      onPress={(post) => callbacks.navigateToNewsfeedPostDetails(post.slugTitle)}
      renderItem={(post) => (
        // All cards have the same size, so that the current card hides the text of the cards behind it.
        <View style={{ width: cardWidth, height: itemHeight }} pointerEvents="none">
          <ProfileCard
            cardType="large-card"
            appearance="outline"
            width={cardWidth}
            imageSource={post.feedThumbnailImage}
            styleOptions={{ mediaAspectRatio: "16:9" }}
            title={post.title}
            bodyText={post.feedSummary ?? ""}
            noOfLinesBodyText={9}
          />
        </View>
      )}
    />
  );
}

interface DetailsPageProps extends PostScreen {
  day: DateSection;
  isCurrent: boolean;
  /** Makes a post the current post in the store, and loads it if necessary. */
  onDue: (slug: string) => void;
}

const isOf = ({ data }: PostScreen, slug: string) => {
  const { currentFeedDetails: details } = data.feedsBundleData;
  return details?.feedSlugId === slug && details.fetchStatus !== fetchStatus.IDLE;
};

/** The store holds one post at a time. While it holds another one, this component keeps its content. */
const WholePost = memo(
  (screen: PostScreen & { slug: string }) => {
    const { currentFeedsPostFetchStatus: status, currentFeedsPostError: error } = screen.data.feedsBundleData;
    if (status === fetchStatus.FAILED)
      return (
        <ErrorComponent
          errorBody={error?.errorMessage}
          refresh={() => screen.callbacks.refreshCurrentFeedDetails(screen.slug)}
        />
      );
    return status === fetchStatus.SUCCESS && isOf(screen, screen.slug) ? (
      <PostContent data={screen.data} callbacks={screen.callbacks} />
    ) : (
      <Waiting />
    );
  },
  (_, next) => !isOf(next, next.slug),
);

const Waiting = () => (
  <View style={styles.waiting}>
    <Loading size="medium" status="primary" />
  </View>
);

/** Shows the newest post of a day in full when the day comes into view. */
export function DetailsPage({ day, isCurrent, onDue, ...screen }: DetailsPageProps) {
  const { width } = useWindowDimensions();
  const slug = day.data[0].slugTitle;
  const isDue = isCurrent && !isOf(screen, slug);
  // biome-ignore lint/correctness/useExhaustiveDependencies: called once each time the post is needed
  useEffect(() => {
    if (isDue) onDue(slug);
  }, [isDue, slug]);
  return (
    <View style={[styles.page, { width }]}>
      {isCurrent ? <WholePost key={slug} slug={slug} {...screen} /> : <Waiting />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, waiting: { height: "50%" } });
