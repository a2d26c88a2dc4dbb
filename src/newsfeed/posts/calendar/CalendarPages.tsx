import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { breakPoint } from "@/ui-mobile/action-bar";
import { PostContentTypes } from "@/ui-mobile/enums";
import { Loading } from "@/ui-mobile/loading";
import { ProfileCard } from "@/ui-mobile/product-cards";
import { profileCard, topNavBar } from "@/ui-mobile/sizes";
import type { DateSection } from "../../feeds/feedsHelper";
import { PostDetailsActionBar } from "../../post-details/actions/PostDetailsActionBar";
import { PostDetailsBody } from "../../post-details/PostDetailsBody";
import type { PostScreen } from "../../post-details/PostDetailsContent";
import { QuestionActionBar } from "../../post-details/question/QuestionActionBar";
import { QuestionAnswer } from "../../post-details/question/QuestionAnswer";
import { SwipeCardStack } from "./SwipeCardStack";

const SHOWN = 5;
/** Bar, tabs and some air. */
const AROUND = topNavBar.HEIGHT + 96;

export const getStackCardWidth = (width: number): number =>
  width <= breakPoint.MEDIUM_PHONE ? (width * 82) / 100 : profileCard.HALL_OF_FAME_WIDTH;

/** The newest posts of a day on a heap. */
export function CardStackPage({ day, callbacks }: { day: DateSection } & Pick<PostScreen, "callbacks">) {
  const { width, height } = useWindowDimensions();
  return (
    <SwipeCardStack
      itemHeight={Math.min(profileCard.HALL_OF_FAME_HEIGHT, height - AROUND)}
      data={day.data.slice(0, SHOWN)}
      keyOf={({ id }) => String(id)}
      onPress={(post) => callbacks.navigateToNewsfeedPostDetails(post.slugTitle)}
      renderItem={(post) => (
        <View style={{ width: getStackCardWidth(width) }} pointerEvents="none">
          <ProfileCard
            cardType="large-card"
            appearance="outline"
            width={getStackCardWidth(width)}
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
}

/** The newest post of a day in full, once the day is in view. */
export function DetailsPage({ day, isCurrent, data, callbacks }: DetailsPageProps) {
  const { width } = useWindowDimensions();
  const [isAnswered, setAnswered] = useState(false);
  const [post] = day.data;
  const { currentFeedDetails: details, currentFeedsPostContentType: kind } = data.feedsBundleData;
  const isThere =
    isCurrent && details?.feedSlugId === post.slugTitle && details.fetchStatus === fetchStatus.SUCCESS;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit of a day begins unanswered
  useEffect(() => setAnswered(false), [isCurrent]);
  if (!isThere)
    return (
      <View style={{ width, height: "50%" }}>
        <Loading size="medium" status="primary" />
      </View>
    );
  const screen = { data, callbacks };
  return (
    <View style={[styles.page, { width }]}>
      {kind === PostContentTypes.QUESTION_TYPE ? (
        <>
          <QuestionAnswer {...screen} onAnswer={() => setAnswered(true)} />
          <QuestionActionBar {...screen} isAnswered={isAnswered} />
        </>
      ) : (
        <>
          <PostDetailsBody {...screen} />
          <PostDetailsActionBar key={post.id} {...screen} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
