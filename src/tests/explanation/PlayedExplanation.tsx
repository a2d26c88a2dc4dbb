/*
 * Plays the slides of an answer's explanation in the embedded player and places the written
 * explanation below when there is room. The window's shape decides the layout, so turning the
 * phone switches between a framed player with text and a player that fills the screen.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useTranslation } from "@/i18n";
import { EmbeddedPlayer } from "@/player";
import { Layout } from "@/ui-mobile/controls";
import { CourseType } from "@/ui-mobile/enums";
import { hostPlayer } from "../hosting";
import { DescriptiveAnswerExplanation } from "./DescriptiveAnswerExplanation";
import type { AnswerExplanationDetails } from "./details";
import type { AnswerExplanationProps } from "./models";

interface PlayedExplanationProps extends AnswerExplanationProps {
  detail: AnswerExplanationDetails;
}

/** Slides and, while the phone is held upright, the words below them. */
export function PlayedExplanation({ detail, data, callbacks }: PlayedExplanationProps) {
  const { t } = useTranslation("testPlayer");
  const { width, height } = useWindowDimensions();
  const { answerExplanation: text, testPlayerLessonId } = detail;
  // A window of 800 by 400 drops the text, while a square one keeps it. An empty text counts as
  // none, so the player then fills the screen in either position.
  const shownText = width > height ? undefined : text;
  return (
    <Layout level="4" style={styles.fill}>
      <View style={shownText ? styles.film : styles.fill}>
        <EmbeddedPlayer
          {...hostPlayer()}
          isMockTest
          shouldSendTAVOWatchTimeAnalytics
          title={t("AnswerExplanation")}
          sourceQuestionId={data.explanationCurrentQuestionId}
          sourceLessonId={testPlayerLessonId}
          sourceProductType={testPlayerLessonId ? CourseType.TEST_SERIES : CourseType.TEST}
          LessonSlideData={detail.answerExplanationSlideData}
          contentSignedUrl={detail.contentSignedUrl}
          mocktestId={data.explanationParentProductId}
          isFreeProduct={data.explanationIsFreeProduct}
          navigateBack={callbacks.onGoBackCalled}
        />
      </View>
      {shownText ? <DescriptiveAnswerExplanation text={shownText} /> : null}
    </Layout>
  );
}

/**
 * `film` takes its height from its width: 360 wide gives 202.5 high.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, film: { width: "100%", aspectRatio: 16 / 9 } });
