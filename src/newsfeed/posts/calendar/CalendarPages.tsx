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
/** Bar, tabs and some air. */
const AROUND = topNavBar.HEIGHT + 96;

export const getStackCardWidth = (width: number): number =>
  width <= breakPoint.MEDIUM_PHONE ? (width * 82) / 100 : profileCard.HALL_OF_FAME_WIDTH;

/** The newest posts of a day on a heap. */
export function CardStackPage({ day, callbacks }: { day: DateSection } & Pick<PostScreen, "callbacks">) {
  const { width, height } = useWindowDimensions();
  const itemHeight = Math.min(profileCard.HALL_OF_FAME_HEIGHT, height - AROUND);
  // Sideways there would be room for the picture alone.
  const cardWidth = Math.min(getStackCardWidth(width), itemHeight);
  return (
    <SwipeCardStack
      itemHeight={itemHeight}
      data={day.data.slice(0, SHOWN)}
      keyOf={({ id }) => String(id)}
      onPress={(post) => callbacks.navigateToNewsfeedPostDetails(post.slugTitle)}
      renderItem={(post) => (
        // Below the card in front only edges of equal cards peep out, no pieces of their words.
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
  /** Makes a post the one that the store speaks of, and fetches what is missing. */
  onDue: (slug: string) => void;
}

const isOf = ({ data }: PostScreen, slug: string) => {
  const { currentFeedDetails: details } = data.feedsBundleData;
  return details?.feedSlugId === slug && details.fetchStatus !== fetchStatus.IDLE;
};

/** What was drawn last stays while the store speaks of no post, as when the learner has just come back. */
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

/** The newest post of a day in full, once the day is in view. */
export function DetailsPage({ day, isCurrent, onDue, ...screen }: DetailsPageProps) {
  const { width } = useWindowDimensions();
  const slug = day.data[0].slugTitle;
  const isDue = isCurrent && !isOf(screen, slug);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once each time that the post is due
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
